/*
 * Shows a section's title as a heading on a strip with rounded upper corners and a shadow. It
 * holds no state, and its two test ids are derived from the section's own.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface SectionContentCardHeaderProps {
  title: string;
  testID: string;
}

/** The strip of a section that stays in sight while the rest scrolls on. */
export const SectionContentCardHeader = ({ title, testID }: SectionContentCardHeaderProps) => (
  <View style={styles.strip} testID={`${testID}-header`}>
    <ZANDText accessibilityRole="header" style={styles.title} testID={`${testID}-title`}>
      {title}
    </ZANDText>
  </View>
);

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The strip has a minimum height and padding instead of a fixed height, so a title that wraps onto
 * a second line makes it taller and isn't cut off. The background must stay opaque, since content
 * scrolls past it.
 */
const styles = StyleSheet.create({
  strip: {
    ...shadows.navShadow,
    backgroundColor: color.background.default.lightest,
    borderTopLeftRadius: cornerRadius.lg,
    borderTopRightRadius: cornerRadius.lg,
    justifyContent: 'center',
    minHeight: spacing['6xl'],
    paddingVertical: spacing.base,
  },
  title: {
    ...formColumn,
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 26,
    paddingHorizontal: spacing.base,
  },
});
