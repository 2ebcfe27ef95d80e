import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import type { RateWithPlan } from '@/store/types/selection';

import { InfoSection } from '../shared/pricing/InfoSection';
import { joinPolicies } from '../shared/pricing/joinPolicies';

/** What the rate asks of the guest, in the hotel's words. */
export function RatePolicies({ rate }: { rate: RateWithPlan }) {
  const { t } = useLocale();
  return (
    <View style={styles.sections}>
      <InfoSection content={rate.ratePlan?.ratePlanDescription} title={t('book.roomsAndRates.rateDetails')} />
      <InfoSection
        content={t('book.roomsAndRates.cancelDisclaimer')}
        title={t('book.roomsAndRates.cancelDisclaimerTitle')}
      />
      <InfoSection content={joinPolicies(rate)} title={t('book.roomsAndRates.reservationPolicies')} />
    </View>
  );
}

const styles = StyleSheet.create({ sections: { gap: theme.spacing.lg } });
