import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { useSelectedHotel } from '@/booking/property/content/useSelectedHotel';
import { useGetPropertyServlet } from '@/booking/property/useGetPropertyServlet';
import { OverlayHeader } from '@/components/overlays/OverlayHeader';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppDispatch } from '@/store/hooks';
import { clearPaymentMethodDisplay } from '@/store/slices/bookingSlice';

export const HERO_IMAGE_HEIGHT = 280;

/** The hotel's picture, and the way back. Who goes back chooses anew how to pay. */
export function BookingHero() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { images } = useGetPropertyServlet(useSelectedHotel());
  const goBack = () => {
    if (!navigation.isFocused()) return; // a second press, while the screen is leaving
    dispatch(clearPaymentMethodDisplay());
    navigation.goBack();
  };
  return (
    <View style={styles.box}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={fallbackImageSources.property}
        source={images[0]?.asset._dmS7Url ?? ''}
        style={styles.image}
        testID={BookingIds.heroImage}
      />
      <LinearGradient
        colors={['rgba(0,0,0,0.3)', 'transparent', 'rgba(0,0,0,0.5)']}
        locations={[0, 0.4, 1]}
        style={StyleSheet.absoluteFill}
      />
      <OverlayHeader backButtonTestID={BookingIds.backButton} onBackPress={goBack} testID={BookingIds.header} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: HERO_IMAGE_HEIGHT, width: '100%' },
  image: { height: '100%', width: '100%' },
});
