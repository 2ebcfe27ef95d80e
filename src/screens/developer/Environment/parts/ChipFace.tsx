/*
 * Draws a label on a coloured, rounded ground, taking background and text colour as one pair from
 * debugColors. It handles no presses; whatever wraps it does that.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { debugColors } from './debugColors';

interface ChipFaceProps {
  label: string;
  color: keyof typeof debugColors;
}

/** What is seen of a chip: the place to press around it is larger. */
export const ChipFace = ({ label, color }: ChipFaceProps) => (
  <ZANDText style={[styles.chip, debugColors[color]]}>{label}</ZANDText>
);

const { cornerRadius, spacing, typography } = theme;

/**
 * On iOS a text's background keeps its square corners unless overflow is hidden.
 */
const styles = StyleSheet.create({
  chip: {
    borderRadius: cornerRadius.md,
    fontSize: typography.fontSizes.subtitle,
    overflow: 'hidden',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    textAlign: 'center',
  },
});
