/*
 * Shows the dates of the stay and its number of nights in one summary field, and opens the
 * calendar on a press. The dates come from `useStayDates`, their wording and the count of nights
 * from `useDates`; nothing is stored or changed here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Screens } from '@/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { useDates } from '@/booking/dates/useDates';
import { useStayDates } from '@/booking/dates/useStayDates';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { SummaryField } from './SummaryField';

/** "Wed, Dec 17 - Thu, Dec 18 | 1 Night". */
export function DatesField() {
  const { t } = useLocale();
  const navigation = useNavigation();
  // The language is read from the store, so a change of it renders the dates anew.
  const { getFormattedDate, getDaysBetween } = useDates(useAppSelector(selectLanguage));
  const { startDate, endDate } = useStayDates();
  // Only exactly 1 takes the singular: 0 and 2 both use `nightsLabel`.
  const nights = getDaysBetween(startDate, endDate);
  // The value ends in `|` and the suffix begins with a blank. The two read as one line, yet the
  // nights keep their own style and test id.
  return (
    <SummaryField
      label={t('book.search.datesLabel')}
      onPress={() => navigation.navigate(Screens.Calendar)}
      testID={BookIds.datesLabel}
      value={`${getFormattedDate(startDate)} - ${getFormattedDate(endDate)} |`}
      valueSuffix={
        <ZANDText style={styles.nights} testID={BookIds.numberOfNightsLabel}>
          {` ${nights} ${t(nights === 1 ? 'book.search.nightLabel' : 'book.search.nightsLabel')}`}
        </ZANDText>
      }
    />
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  nights: {
    ...typography.text.label,
    color: color.foreground.default.primary,
  },
});
