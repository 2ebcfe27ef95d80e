/*
 * Shows a card as one pressable picture with no visible text, so the title is handed to screen
 * readers as the label. Without a link the card stays visible but is disabled.
 */
import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import { EXPLORE_REWARDS_CAROUSEL_COMPACT_IMAGE_HEIGHT } from './sizes';
import type { ExploreRewardsCard } from './useRewardsCards';

interface BrandCardProps {
  /**
   * Its id becomes part of the test id, so ids need to be unique within a section.
   */
  card: ExploreRewardsCard;
  /** Of the section. */
  testID: string;
}

/** A picture that says it all. */
export const BrandCard = ({ card, testID }: BrandCardProps) => (
  <Pressable
    accessibilityLabel={card.title}
    accessibilityRole="button"
    disabled={!card.onLinkPress}
    onPress={card.onLinkPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    testID={`${testID}-card-${card.id}`}
  >
    <ZANDImage
      contentFit="cover"
      fallbackSource={card.fallbackSource}
      source={card.imageSource}
      style={StyleSheet.absoluteFill}
    />
  </Pressable>
);

const { color, cornerRadius } = theme;

/**
 * The picture fills its parent absolutely and adds no height, so the card needs this fixed one,
 * without which it would collapse. Hiding the overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.lg,
    height: EXPLORE_REWARDS_CAROUSEL_COMPACT_IMAGE_HEIGHT,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
});
