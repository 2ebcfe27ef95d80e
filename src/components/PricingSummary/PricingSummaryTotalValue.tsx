/*
 * Picks how a total is written from two flags and two ready-made strings, either of which may be
 * null. With isPointsAndCash and points it stacks two texts, joined into one label for screen
 * readers; otherwise it shows a single text, or nothing when there is none.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface PricingSummaryTotalValueProps {
  isPointsOnly: boolean;
  isPointsAndCash: boolean;
  pointsFormatted: string | null;
  /** In money. */
  formattedValue: string | null;
  variant?: 'regular' | 'big';
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** An amount in money, in points or in both. */
export function PricingSummaryTotalValue(props: PricingSummaryTotalValueProps) {
  const { isPointsOnly, isPointsAndCash, pointsFormatted, formattedValue, testID } = props;
  const { t } = useLocale();
  const style = [styles[props.variant ?? 'regular'], props.style];
  const points = pointsFormatted && `${pointsFormatted} ${t('book.search.points')}`;
  // The plus sign belongs to the stacked form alone, where points "12,000" and money "$45" give
  // "12,000" with its unit above "+ $45". The single text below takes formattedValue, so money on
  // its own has no plus.
  const money = formattedValue && `+ ${formattedValue}`;
  if (isPointsAndCash && points) {
    return (
      <View
        accessibilityLabel={money ? `${points} ${money}` : points}
        accessibilityRole="text"
        accessible
        style={styles.pair}
      >
        <ZANDText style={style} testID={testID}>
          {points}
        </ZANDText>
        {money && <ZANDText style={style}>{money}</ZANDText>}
      </View>
    );
  }
  // Money is the fallback: a total flagged as points, or as both, but without a points string ends
  // up here as plain formattedValue.
  const text = isPointsOnly && points ? points : formattedValue;
  return text ? (
    <ZANDText style={style} testID={testID}>
      {text}
    </ZANDText>
  ) : null;
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  pair: { alignItems: 'flex-end', gap: spacing.xxs },
  regular: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
    textAlign: 'right',
  },
  big: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'right',
  },
});
