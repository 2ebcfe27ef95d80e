import { StyleSheet } from 'react-native';

import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** One text, in which links stand where editors have put them. */
export function BrandDescription({ html }: { html: string }) {
  const renderHtmlText = useRenderHtmlText();
  const text = html.replace(/<\/p>\s*$/i, ''); // the end of a paragraph is a line break, which the last one doesn't need
  return (
    <ZANDText style={styles.text}>
      {renderHtmlText(text, styles.text, styles.link, undefined, undefined, true)}
    </ZANDText>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  text: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link },
});
