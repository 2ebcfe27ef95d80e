import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** A line with its box or button at the end. */
export const QuestionRow = ({ text, children }: { text: string; children: ReactNode }) => (
  <View style={styles.row}>
    <ZANDText style={styles.text}>{text}</ZANDText>
    {children}
  </View>
);

const { color, spacing, typography } = theme;

/** The questions after the guest's details, each with a line under it. */
export const questionSection = {
  borderBottomColor: color.border.default.subtle,
  borderBottomWidth: StyleSheet.hairlineWidth,
  gap: spacing.sm,
  paddingBottom: spacing.base,
} as const;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.base, minHeight: 44 },
  text: {
    color: color.foreground.default.primary,
    flex: 1,
    ...typography.text.body,
  },
});
