import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { formColumn } from '@/components/FormScreen/formColumn';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { CreditCardPromoBanner } from '@/screens/member/shared/CreditCardPromoBanner';

import { BrandOffers } from './BrandOffers';
import { OffersCarousel } from './OffersCarousel';
import { OffersHero } from './hero/OffersHero';
import { SpecialOffers } from './SpecialOffers';
import { useDealsOffersScreen } from './useDealsOffersScreen';

/** All offers of the company, below what the member has registered for or an invitation to sign in. */
export function DealsOffersScreen() {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { offers, isLoading, hasFailed, retry, openOffer } = useDealsOffersScreen();
  const { heroCarouselOffers, specialOffers, brandOffers } = offers;
  return (
    <>
      <FocusAwareStatusBar style="light" />
      <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false} style={styles.screen}>
        <OffersHero />
        {heroCarouselOffers.length > 0 && <OffersCarousel offers={heroCarouselOffers} onPress={openOffer} />}
        <View style={[styles.sections, { paddingBottom: bottom + theme.spacing['2xl'] }]}>
          <CreditCardPromoBanner
            bottomText={t('dealsOffers.creditCardPromoBanner.bottomText')}
            topText={t('dealsOffers.creditCardPromoBanner.topText')}
          />
          {isLoading && <LoadingSpinner style={styles.spinner} variant="light" />}
          {hasFailed && <LoadTrouble onRetry={retry} title={t('dealsOffers.specialOffersHeading')} />}
          {specialOffers.length > 0 && <SpecialOffers offers={specialOffers} onPress={openOffer} />}
          {brandOffers.length > 0 && <BrandOffers offers={brandOffers} onPress={openOffer} />}
        </View>
      </ScrollView>
    </>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  sections: { ...formColumn, gap: spacing['2xl'], paddingHorizontal: spacing.base, paddingTop: spacing.lg },
  spinner: { alignSelf: 'center', height: 32, marginTop: spacing['2xl'], width: 32 },
});
