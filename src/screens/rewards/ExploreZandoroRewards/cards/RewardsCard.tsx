/*
 * Shows a picture with an optional title, description and link beneath it. The card arrives with
 * editors' and app's texts already merged, so an empty string here means that neither had one, and
 * that part is left out. Just the link can be pressed, not the picture or the texts.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import { EXPLORE_REWARDS_CAROUSEL_CARD_IMAGE_HEIGHT } from './sizes';
import type { ExploreRewardsCard } from './useRewardsCards';

interface RewardsCardProps {
  /**
   * The link needs both a label and a press handler. A card with an address but no label shows no
   * link, and neither does one with a label that leads nowhere. Screen readers hear the title
   * after the label, which tells apart links that have the same words.
   */
  card: ExploreRewardsCard;
  /** What stays of a picture that is higher than its place. */
  contentPosition?: ZANDImageProps['contentPosition'];
  /** Of the section. */
  testID: string;
}

/** A picture, what it stands for, and the way there. */
export const RewardsCard = ({ card, contentPosition, testID }: RewardsCardProps) => (
  <View testID={`${testID}-card-${card.id}`}>
    <ZANDImage
      contentFit="cover"
      contentPosition={contentPosition}
      fallbackSource={card.fallbackSource}
      source={card.imageSource}
      style={styles.picture}
      testID={`${testID}-image-${card.id}`}
    />
    {card.title ? <ZANDText style={styles.title}>{card.title}</ZANDText> : null}
    {card.description ? <ZANDText style={styles.description}>{card.description}</ZANDText> : null}
    {card.linkLabel && card.onLinkPress ? (
      <ZANDTextLink
        accessibilityLabel={`${card.linkLabel}, ${card.title}`}
        accessibilityRole="link"
        containerStyle={styles.link}
        label={card.linkLabel}
        onPress={card.onLinkPress}
        testID={`${testID}-learn-${card.id}`}
      />
    ) : null}
  </View>
);

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The picture has a fixed height and a background, so the texts below don't move while it loads.
 * Aligning the link to the start keeps its box from stretching across the card, and its least
 * height holds even for a single line of text.
 */
const styles = StyleSheet.create({
  picture: {
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.lg,
    height: EXPLORE_REWARDS_CAROUSEL_CARD_IMAGE_HEIGHT,
    marginBottom: spacing.base,
    overflow: 'hidden',
  },
  title: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
    marginBottom: spacing.xs,
  },
  description: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
  },
  link: { alignSelf: 'flex-start', minHeight: 44 },
});
