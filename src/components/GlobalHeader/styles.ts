import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, letterSpacing, spacing, typography } = theme;

export const iconColor = color.foreground.brand.primary;

const centered = { color: color.foreground.default.secondary, textAlign: 'center' } as const;
const small = { ...centered, fontSize: typography.fontSizes.subtitle, letterSpacing: letterSpacing['016'] };

/** A button with some air. */
const ICON_PLACE = 28;
const WORD_PLACE = 88;

export const styles = StyleSheet.create({
  header: { backgroundColor: color.background.default.lightest, paddingBottom: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 30, paddingHorizontal: spacing.md },
  /** What the title leaves free is shared evenly, so that it stands in the middle. */
  side: { flexBasis: ICON_PLACE, flexGrow: 1 },
  wide: { flexBasis: WORD_PLACE },
  /** Gives its place to a long title, all of it before the title is cut. */
  empty: { flexShrink: 1e6 },
  middle: { alignItems: 'center', flexShrink: 1 },
  atLeft: { alignItems: 'flex-start' },
  atRight: { alignItems: 'flex-end' },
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
