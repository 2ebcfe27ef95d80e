import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { BackButton } from '@/components/GlobalHeader/BackButton';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { getOffer } from '@/content/offers/journeyOffer';
import { useAJO } from '@/content/offers/useAJO';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { Screens } from '@/navigation/screens';

import { PersonalizedOfferCard } from './PersonalizedOfferCard';

const HERO_OFFER_SURFACE_ID = 'APP-offers-hero';
const surfaceIds = [HERO_OFFER_SURFACE_ID];

/** The one offer that the experience platform has chosen for this guest. Without one, all offers take its place. */
export function DealsOffersDetailsScreen() {
  const navigation = useNavigation();
  const isFocused = useSafeIsFocused();
  const { data, isLoading } = useAJO(surfaceIds);
  const offer = getOffer(data[HERO_OFFER_SURFACE_ID]);
  const hasNone = !offer && !isLoading;
  useEffect(() => {
    if (hasNone && isFocused) navigation.dispatch(StackActions.replace(Screens.DealsOffersScreen));
  }, [hasNone, isFocused, navigation]);
  return (
    <SafeAreaView style={styles.screen}>
      <FocusAwareStatusBar style="dark" />
      <View style={styles.header}>
        <BackButton />
      </View>
      {offer ? (
        <View style={styles.card}>
          <PersonalizedOfferCard data={offer} />
        </View>
      ) : (
        <View style={styles.waiting}>
          <LoadingSpinner style={styles.spinner} variant="light" />
        </View>
      )}
    </SafeAreaView>
  );
}

const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  header: { alignItems: 'flex-start', padding: spacing.base },
  card: {
    backgroundColor: color.background.default.lightest,
    borderTopLeftRadius: cornerRadius.lg,
    borderTopRightRadius: cornerRadius.lg,
    flex: 1,
  },
  waiting: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  spinner: { height: 32, width: 32 },
});
