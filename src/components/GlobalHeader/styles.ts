import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, letterSpacing, spacing, typography } = theme;

export const iconColor = color.foreground.brand.primary;

const centered = { color: color.foreground.default.secondary, textAlign: 'center' } as const;
const small = { ...centered, fontSize: typography.fontSizes.subtitle, letterSpacing: letterSpacing['016'] };

export const styles = StyleSheet.create({
  header: { backgroundColor: color.background.default.lightest, paddingBottom: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 30, paddingHorizontal: spacing.md },
  left: { alignItems: 'flex-start', flex: 1 },
  middle: { alignItems: 'center', flex: 4 },
  right: { alignItems: 'flex-end', flex: 1 },
  /** Both sides, so that the title stays in the middle. */
  wide: { flex: 2.4 },
  title: { ...typography.fonts.regular.normal, ...centered, fontSize: typography.fontSizes.lg },
  titleAboveSubtitle: { ...typography.fonts.semiBold.normal, ...small },
  subtitle: { ...typography.fonts.regular.normal, ...small },
  buttonText: {
    ...typography.text.bodyStrong,
    color: iconColor,
  },
  atStart: { textAlign: 'left' },
  atEnd: { textAlign: 'right' },
});
