import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export const SectionTitle = ({ children, testID }: { children: string; testID?: string }) => (
  <ZANDText accessibilityRole="header" style={styles.title} testID={testID}>
    {children}
  </ZANDText>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  title: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    marginBottom: spacing.md,
  },
});
