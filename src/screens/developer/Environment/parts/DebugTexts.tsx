/*
 * Two text styles for the debug page, both thin wrappers that pass their props on to ZANDText. The
 * caller's style comes last in the array, so it overrides single values, such as a colour, and
 * leaves the rest standing.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText, type ZANDTextProps } from '@/components/ZANDText/ZANDText';

/** A row of a section. */
export const DebugText = ({ style, ...props }: ZANDTextProps) => <ZANDText {...props} style={[styles.text, style]} />;

/** Stands above what it names, in capitals. */
export const DebugLabel = ({ style, ...props }: ZANDTextProps) => <ZANDText {...props} style={[styles.label, style]} />;

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
  label: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.sm,
    letterSpacing: 1,
    marginTop: spacing.xs,
    textTransform: 'uppercase',
  },
});
