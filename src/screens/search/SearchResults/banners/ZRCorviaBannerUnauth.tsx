import { Pressable, StyleSheet, View } from 'react-native';

import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { sanitizeRichText } from '@/components/richText/sanitizeHtml';
import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { type BannerLink, useBannerPress } from './useBannerPress';
import { ZRCorviaBannerIds } from './ZRCorviaBannerIds';

export interface UnauthBannerContent extends BannerLink {
  image: string;
  body: string;
}

/** The subscription's large banner for guests, among the hotels. */
export function ZRCorviaBannerUnauth({ content }: { content: UnauthBannerContent }) {
  const { title, image, body, ctaLabel, ctaUrl } = content;
  const press = useBannerPress(content);
  const renderHtmlText = useRenderHtmlText();
  const ids = ZRCorviaBannerIds;
  return (
    <Pressable
      accessibilityRole="link"
      disabled={!ctaUrl}
      onPress={press}
      style={styles.banner}
      testID={ids.zrCorviaBannerUnauth}
    >
      <ZANDImage
        contentFit="cover"
        fallbackSource={staticImages.zandoroRewardsCorviaPromoBg}
        source={image}
        style={styles.image}
        testID={ids.zrCorviaBannerUnauthImage}
      />
      <View style={styles.card} testID={ids.zrCorviaBannerUnauthCta}>
        <ZANDText style={styles.title} testID={ids.zrCorviaBannerUnauthTitle}>
          {title}
        </ZANDText>
        <ZANDText style={styles.body}>
          {renderHtmlText(
            sanitizeRichText(body),
            styles.body,
            styles.link,
            ids.zrCorviaBannerUnauthBody,
            undefined,
            true,
          )}
        </ZANDText>
        {Boolean(ctaLabel) && <ZANDText style={styles.action}>{ctaLabel}</ZANDText>}
      </View>
    </Pressable>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  banner: { backgroundColor: color.background.brand.primary, padding: spacing.md },
  image: { borderTopLeftRadius: cornerRadius.lg, borderTopRightRadius: cornerRadius.lg, height: 148, width: '100%' },
  card: {
    ...shadows.cardSubtle,
    backgroundColor: color.background.default.lightest,
    borderBottomLeftRadius: cornerRadius.lg,
    borderBottomRightRadius: cornerRadius.lg,
    gap: spacing.sm,
    padding: spacing.base,
  },
  title: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primary,
  },
  body: { color: color.foreground.default.secondary, ...typography.text.body },
  link: { color: color.foreground.brand.link, textDecorationLine: 'underline' },
  action: {
    ...typography.text.label,
    color: color.foreground.brand.link,
  },
});
