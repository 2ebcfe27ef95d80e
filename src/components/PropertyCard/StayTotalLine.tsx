/*
 * Writes the total of a stay as one line in which only the money is emphasised, wherever the
 * translation puts it.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import type { StayTotal } from './cardPrice';
import { PropertyCardIds } from './PropertyCardIds';

/** "Total $1,234.56 USD" or "Total 15,000 Pts + $1,234.56 USD". */
export function StayTotalLine({ total: { money, points } }: { total: StayTotal }) {
  const { t } = useLocale();
  // `cash` is deliberately not passed, so that its placeholder survives for the split below. With
  // 9,000 points the head is "Total 9,000 Pts + "; with an empty `points` it is "Total ". The tail
  // is whatever a language puts after the money.
  const text = points ? t('common.totalPointsAndCash', { points }) : `${t('common.total')} {{cash}}`;
  const [head, tail] = text.split('{{cash}}');
  return (
    <ZANDText style={styles.line} testID={PropertyCardIds.propertyCardTotalStayContainer}>
      {head}
      <ZANDText style={styles.money}>{money}</ZANDText>
      {tail}
    </ZANDText>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
    textAlign: 'right',
  },
  money: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
});
