/*
 * Draws a picture card with a shade and a title for carousels that let neighbouring slides peek
 * in. The width is settled first, from the caller's own value, the compact rule or the full-width
 * rule, in that order. The picture comes from the slide's asset, or from the film's key frame when
 * the asset has no address. An inset then shifts picture and shade together, except on a single
 * slide.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImageBackground } from '@/components/ZANDImage/ZANDImageBackground';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { clampToWindowWidth } from '@/content/images/clampImageWidth';

import { getPictureAddress } from './getPictureAddress';
import type { HeroCarouselItem } from './types';

export type PeekCardProps = {
  item: HeroCarouselItem;
  height: number;
  /** Of the carousel. */
  width: number;
  pageWidth: number;
  /**
   * A share of the window's width, used only for compact cards: 0.4 in a window 400 wide makes a
   * card of 160.
   */
  peekOffset: number;
  isSingle: boolean;
  /** More than two slides in sight: a low card. */
  isCompact: boolean;
  /**
   * Wins over both computed widths, but is ignored for a single slide. Zero counts as not given.
   */
  peekCardContainerWidth?: number;
};

/** A page of a peeking carousel that its caller doesn't draw itself: the picture with the slide's title. */
export function PeekCard({
  item,
  height,
  width,
  pageWidth,
  peekOffset,
  isSingle,
  isCompact,
  peekCardContainerWidth,
}: PeekCardProps) {
  const window = useWindowDimensions();
  // On wide screens a page is narrower than the rule for phones makes its card.
  const fullWidth = isSingle ? width : Math.min(width - 2 * theme.spacing['3xl'], pageWidth - theme.spacing.sm);
  // The compact rule measures the window, while the full-width rule measures the carousel and its
  // page, so the two differ where the carousel doesn't span the window.
  const cardWidth = (!isSingle && peekCardContainerWidth) || (isCompact ? window.width * peekOffset : fullWidth);
  // False for a single slide, which style arrays skip.
  const inset = !isSingle && styles.inset;
  return (
    <View style={[styles.card, { height: isCompact ? theme.spacing['8xl'] : height, width: cardWidth }]}>
      <ZANDImageBackground
        contentFit="cover"
        imageStyle={[styles.rounded, inset]}
        source={clampToWindowWidth(getPictureAddress(item.asset?._dmS7Url || item.videoKeyFrameImage?._dmS7Url))}
        style={styles.fill}
      >
        <View style={[styles.shade, inset]}>
          <ZANDText style={styles.title}>{item.title || item.altText}</ZANDText>
        </View>
      </ZANDImageBackground>
    </View>
  );
}

const { cornerRadius, letterSpacing, spacing, typography } = theme;

/**
 * In the shade's style array the inset must come after the shade, whose absolute fill sets left to
 * 0 and would otherwise undo it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: cornerRadius.md, overflow: 'hidden' },
  fill: { flex: 1 },
  rounded: { borderRadius: cornerRadius.md },
  inset: { left: spacing.base },
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    borderRadius: cornerRadius.md,
    justifyContent: 'flex-end',
    padding: spacing.md,
  },
  title: {
    ...typography.fonts.semiBold.normal,
    color: typography.color.white,
    fontSize: typography.fontSizes.base,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.lg,
  },
});
