/*
 * Renders a pressable promotion from editorial content: picture at the back, a tinted layer over
 * it, the title on top. The card is fixed at the first render, and its link opens through the
 * external link hook. The wording comes from the translations and not from the card.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useGetAboutZRContent } from '@/content/useGetAboutZRContent';
import { useLocale } from '@/content/useLocale';

import { ConfirmationIds } from '../ConfirmationIds';

/**
 * Leads to the paid subscription. Without a picture or a link from the editors there is no banner, nor when these come
 * late: it would push away what the guest is about to press.
 */
export function ConfirmationCorviaBanner() {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  // The content hook runs at each render, but useState keeps just the value of the first. Content
  // that is ready by then shows at once; later changes are ignored until the banner mounts anew.
  const [card] = useState(useGetAboutZRContent().data.becomeCorviaCard);
  const [picture, link] = [card?.image?._dynamicUrl, card?.primaryCta?.url];
  // Stands after the hooks, which must run in the same order at each render.
  if (!picture || !link) return null;
  const title = t('book.search.confirmation.corviaBanner.title');
  return (
    <View testID={ConfirmationIds.corviaPromoBanner}>
      <Pressable
        accessibilityHint={t('book.search.confirmation.corviaBanner.accessibilityHint')}
        accessibilityLabel={title}
        accessibilityRole="button"
        onPress={() => void openLink(link)}
        style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
      >
        <ZANDImage contentFit="cover" source={picture} style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.scrim]} testID={ConfirmationIds.corviaPromoBannerScrim} />
        <ZANDText style={styles.title}>{title}</ZANDText>
      </Pressable>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * At a width of 343 the ratio gives a height of 140. Below 294 it would fall under 120, where the
 * minimum height takes over. The hidden overflow clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  banner: {
    aspectRatio: 2.45,
    borderRadius: cornerRadius.lg,
    justifyContent: 'flex-end',
    minHeight: 120,
    overflow: 'hidden',
    padding: spacing.base,
    width: '100%',
  },
  pressed: { opacity: 0.85 },
  scrim: { backgroundColor: color.container.default.strongHovered, pointerEvents: 'none' },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primaryInverted,
    pointerEvents: 'none',
  },
});
