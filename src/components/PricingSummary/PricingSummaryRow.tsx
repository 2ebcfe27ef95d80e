import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface PricingSummaryRowProps extends ViewProps {
  label: string;
  value?: string;
  /** Drawn in place of the value. */
  renderValue?: ReactNode;
  isHighlighted?: boolean;
  labelTestID?: string;
  valueTestID?: string;
}

/** What something costs. Screen readers hear both in one, unless the value is drawn by the caller alone. */
export function PricingSummaryRow({
  label,
  value,
  renderValue,
  isHighlighted = false,
  labelTestID,
  valueTestID,
  style,
  ...props
}: PricingSummaryRowProps) {
  const text = [styles.text, isHighlighted && styles.highlighted];
  const isDrawn = Boolean(renderValue) && !value;
  const spoken = { accessibilityLabel: value ? `${label}, ${value}` : label, accessibilityRole: 'text' } as const;
  return (
    <View accessible={!isDrawn} style={[styles.row, style]} {...(!isDrawn && spoken)} {...props}>
      <ZANDText style={[text, styles.label]} testID={labelTestID}>
        {label}
      </ZANDText>
      <View style={styles.value}>
        {renderValue ?? (
          <ZANDText style={[text, styles.toEnd]} testID={valueTestID}>
            {value}
          </ZANDText>
        )}
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: spacing.base, flexDirection: 'row', justifyContent: 'space-between' },
  text: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
  },
  highlighted: typography.fonts.semiBold.normal,
  // A long value leaves room for a date.
  label: { flex: 1, minWidth: '33%' },
  value: { alignItems: 'flex-end', flexShrink: 1 },
  toEnd: { textAlign: 'right' },
});
