/*
 * Names the special rate of the current search in a summary field and opens the screen for
 * choosing another on a press.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { useSearchChoices } from '@/booking/criteria/useSearchCriteria';
import { useLocale } from '@/content/useLocale';

import { useSpecialRateLabel } from '@/screens/search/shared/rateChoice/useSpecialRateLabel';
import { SummaryField } from './SummaryField';

/**
 * `useSearchChoices` supplies the rate and its coupon, `useSpecialRateLabel` makes the text of
 * them. Both are hooks, so no early return may come before them.
 */
export function SpecialRates() {
  const { t } = useLocale();
  const navigation = useNavigation();
  return (
    <SummaryField
      label={t('book.search.specialRatesLabel')}
      onPress={() => navigation.navigate(Screens.SpecialRates)}
      testID={BookIds.specialRatesLabel}
      value={useSpecialRateLabel(useSearchChoices())}
    />
  );
}
