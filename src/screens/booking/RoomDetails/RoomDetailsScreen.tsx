import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { getRoomLabel, getRoomsLeft } from '../shared/roomTexts';
import { AmenityList } from './AmenityList';
import { RoomDetailsPhotos } from './RoomDetailsPhotos';

/** One kind of room: its photos, what is in it and what the hotel offers. */
export function RoomDetailsScreen() {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.RoomDetails>>();
  const { roomName, roomDescription, images = [], isAccessible = false, numberOfUnits = 0 } = params;
  const roomsLeft = getRoomsLeft({ noOfUnits: numberOfUnits }, t);
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + spacing['3xl'] }} style={styles.screen} tabIndex={0}>
      {images.length > 0 && (
        <RoomDetailsPhotos images={images} isAccessible={isAccessible} roomName={roomName} roomsLeft={roomsLeft} />
      )}
      <View style={styles.texts}>
        <ZANDText
          accessibilityLabel={getRoomLabel({ roomName, accessible: isAccessible }, roomsLeft, t)}
          accessibilityRole="header"
          style={styles.name}
        >
          {roomName}
        </ZANDText>
        {roomDescription && <ZANDText style={styles.description}>{roomDescription}</ZANDText>}
        <AmenityList amenities={params.hotelAmenities} title={t('book.roomsAndRates.amenitiesTitle')} />
        <AmenityList
          amenities={params.accessibleAmenities}
          icon="wheelchair"
          title={t('book.roomsAndRates.accessibleAmenitiesTitle')}
        />
      </View>
    </ScrollView>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest, flex: 1 },
  texts: { ...formColumn, gap: spacing.base, paddingHorizontal: spacing.xl, paddingTop: spacing.xl },
  name: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 28,
  },
  description: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
    lineHeight: 22,
  },
});
