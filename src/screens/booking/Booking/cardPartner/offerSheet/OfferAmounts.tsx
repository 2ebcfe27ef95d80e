/*
 * Lays out the sums of a stay as rows of label and value: the full price, the credit in bold and,
 * under a divider, the remaining cost. The amounts arrive as finished text, so nothing is
 * calculated here; an empty remaining cost drops the last row together with its divider.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface OfferAmountsProps {
  /**
   * The credit as a bare number in text, such as "200"; the translated text is built around it.
   */
  promoAmt: string;
  totalReservationCostFormatted: string;
  /** Empty where there is nothing to reckon with. */
  costAfterStatementFormatted: string;
}

const TEXTS = 'book.barclaysApplyInstantly';

/** The stay's price, the card's credit, and what is left. */
export function OfferAmounts(props: OfferAmountsProps) {
  const { t } = useLocale();
  // `promoAmt` is renamed because the translation's placeholder is called `amount`.
  const { promoAmt: amount, totalReservationCostFormatted, costAfterStatementFormatted } = props;
  return (
    <View style={styles.rows}>
      <AmountRow label={t(`${TEXTS}.totalReservationCost`)} value={totalReservationCostFormatted} />
      <AmountRow
        isStrong
        label={t(`${TEXTS}.cardStatementCredit`)}
        value={t(`${TEXTS}.cardStatementCreditAmount`, { amount })}
      />
      {costAfterStatementFormatted !== '' && (
        <>
          <ZANDDivider />
          <AmountRow isQuiet label={t(`${TEXTS}.costAfterStatement`)} value={costAfterStatementFormatted} />
        </>
      )}
    </View>
  );
}

interface AmountRowProps {
  label: string;
  value: string;
  isStrong?: boolean;
  /**
   * Mutes the value only; the label keeps its color.
   */
  isQuiet?: boolean;
}

/**
 * `accessible` joins label and value into one element, so a screen reader reads a sum together
 * with its meaning.
 */
function AmountRow({ label, value, isStrong, isQuiet }: AmountRowProps) {
  // A flag that is left out puts a falsy entry into the list, which React Native skips.
  const text = [styles.text, isStrong && styles.strong];
  return (
    <View accessible style={styles.row}>
      <ZANDText style={[text, styles.label]}>{label}</ZANDText>
      <ZANDText style={[text, isQuiet && styles.quiet]}>{value}</ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * Only the label may shrink, so a long one wraps and leaves the value its room.
 */
const styles = StyleSheet.create({
  rows: { gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.md, justifyContent: 'space-between' },
  text: {
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.xl,
  },
  label: { flexShrink: 1 },
  strong: typography.fonts.semiBold.normal,
  quiet: { color: color.foreground.default.secondary },
});
