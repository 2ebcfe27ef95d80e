/*
 * Draws a brand's name as an accessible heading, with its category beneath when there is one. An
 * absent or empty label leaves out the whole text element, so no gap remains under the name.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface BrandInfoHeaderProps {
  brandTitle: string;
  categoryLabel?: string;
}

export const BrandInfoHeader = ({ brandTitle, categoryLabel }: BrandInfoHeaderProps) => (
  <View style={{ gap: theme.spacing.sm }}>
    <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
      {brandTitle}
    </ZANDText>
    {categoryLabel ? <ZANDText style={[styles.text, styles.category]}>{categoryLabel}</ZANDText> : null}
  </View>
);

const { color, spacing, typography } = theme;

/**
 * `text` comes first in each style array, so `title` and `category` would win over it wherever
 * they set the same property.
 */
const styles = StyleSheet.create({
  text: { color: color.foreground.default.primary, textAlign: 'center' },
  title: { ...typography.fonts.light.normal, fontSize: typography.fontSizes.xxl, lineHeight: 32 },
  category: { ...typography.fonts.bold.normal, fontSize: typography.fontSizes.md, lineHeight: spacing.base },
});
