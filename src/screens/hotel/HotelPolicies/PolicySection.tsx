import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface PolicySectionProps {
  title: string;
  testID: string;
  children: ReactNode;
}

export const PolicySection = ({ title, testID, children }: PolicySectionProps) => (
  <View style={styles.section} testID={testID}>
    <ZANDText accessibilityRole="header" style={styles.title}>
      {title}
    </ZANDText>
    {children}
  </View>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.sm, width: '100%' },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
});

export const policyText = {
  color: color.foreground.default.secondary,
  fontSize: typography.fontSizes.md,
  lineHeight: spacing.base,
} as const;
