/*
 * Writes a day as the heading above its entries, in the order and language that the app is set to.
 * The language comes from the store, so the label is written anew when it changes. The year
 * appears only when it differs from the current one.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { isDayFirstLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** "Mar 05", and "Dec 28 2023" in another year. */
function writeDay(date: string, language: string): string {
  const day = isDayFirstLocale(language) ? 'dd LLL' : 'LLL dd';
  // Works on the text because the day is written "yyyy-MM-dd". During 2024, "2023-12-28" doesn't
  // start with "2024" and gets its year.
  const isThisYear = date.startsWith(DateUtils.getYear(new Date()));
  return DateUtils.formatDate(date, isThisYear ? day : `${day} yyyy`, language);
}

export function DateLabel({ date }: { date: string }) {
  const language = useAppSelector(selectLanguage);
  return (
    <ZANDText accessibilityRole="header" style={styles.day}>
      {writeDay(date, language)}
    </ZANDText>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  day: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
    paddingBottom: spacing.sm,
    paddingTop: spacing['2xl'],
  },
});
