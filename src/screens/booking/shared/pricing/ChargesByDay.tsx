/*
 * Renders a section of charges: a highlighted title, a block for each day with its date and its
 * charges, and a highlighted total. The days arrive already grouped and the total already written,
 * so nothing is added up here and the caller has to keep the two in step. The language from the
 * store shapes both the visible date and the one read aloud.
 */
import { StyleSheet, View } from 'react-native';

import type { TaxDateGroup } from '@/booking/pricing/groupTaxesByDate';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { DateUtils } from '@/content/dates/DateUtils';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { writeDay } from './nightPrice';

interface ChargesByDayProps {
  title: string;
  /**
   * A date may occur only once, as it is the key of its block. Within a day a code may repeat,
   * because the index is part of the row's key.
   */
  days: readonly TaxDateGroup[];
  totalLabel: string;
  total: string;
  currencyCode: string | undefined;
}

/** Fees or taxes, day by day, and what they come to. */
export function ChargesByDay({ title, days, totalLabel, total, currencyCode }: ChargesByDayProps) {
  const language = useAppSelector(selectLanguage);
  // Without days the title and the total go too. The check follows the hook because hooks must run
  // in the same order on every render.
  if (days.length === 0) return null;
  return (
    <View style={styles.section}>
      <PricingSummaryRow isHighlighted label={title} />
      {days.map(({ date, taxes }) => (
        <View key={date} style={styles.day}>
          <ZANDText accessibilityLabel={DateUtils.formatForAccessibility(date, language)} style={styles.date}>
            {writeDay(date, language)}
          </ZANDText>
          {taxes.map(({ code, name, amount }, index) => (
            <PricingSummaryRow
              key={`${code}-${index}`}
              label={name}
              value={formatBookingCurrency(Number(amount), currencyCode)}
            />
          ))}
        </View>
      ))}
      <PricingSummaryRow isHighlighted label={totalLabel} value={total} />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.md },
  day: { gap: spacing.xs },
  date: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
});
