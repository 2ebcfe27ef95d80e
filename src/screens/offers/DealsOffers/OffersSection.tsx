import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** Offers of one kind under their heading. */
export const OffersSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <ZANDText accessibilityRole="header" style={styles.title}>
      {title}
    </ZANDText>
    {children}
  </View>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.base },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
  },
});
