/*
 * Shows the home page's offers under a title of their own and hands the caller's handlers on
 * untouched. It reads the cards only to decide whether the title is needed; `OffersSection` reads
 * them again through the same hook.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { SectionTitle } from '../confirmation/SectionTitle';
import { ConfirmationIds } from '../ConfirmationIds';
import { useGetHomeContentCards } from './homeContentCards';
import { type OfferHandlers, OffersSection } from './OffersSection';

/** What a guest may like for the trip. Without offers there is no title either. */
export function ConfirmationOffersSection(handlers: OfferHandlers) {
  const { t } = useLocale();
  // The list is also empty while the query has no data yet, so title and offers appear together.
  if (useGetHomeContentCards().length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle>{t('book.search.confirmation.offersForYourTrip')}</SectionTitle>
      <OffersSection
        {...handlers}
        itemTestIdPrefix={ConfirmationIds.confirmationOffers}
        testID={ConfirmationIds.confirmationOffers}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: theme.spacing['2xl'] } });
