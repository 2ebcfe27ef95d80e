import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface HomeSectionProps {
  title?: string;
  testID?: string;
  children: ReactNode;
}

/** A part of the home page with the space above it, which parts without content must not have. */
export const HomeSection = ({ title, testID, children }: HomeSectionProps) => (
  <View style={styles.section} testID={testID}>
    {title && (
      <ZANDText accessibilityRole="header" style={homeSectionTitle}>
        {title}
      </ZANDText>
    )}
    {children}
  </View>
);

const { color, spacing, typography } = theme;

/** Also for the one title that a shared component draws. */
export const homeSectionTitle = {
  ...typography.text.headingLarge,
  color: color.foreground.default.primary,
};

const styles = StyleSheet.create({
  section: { gap: spacing.base, marginTop: spacing.xl },
});
