/*
 * Draws a card with an optional picture, a title, a description and one text link, and keeps no
 * state. The wording and the press handler come in as props, and a press on the link goes straight
 * to onCtaPress, so the parent decides what opens and what is recorded.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import { MemberLevelsIds } from './MemberLevelsIds';

interface StatusMatchCardProps {
  title: string;
  description: string;
  ctaLabel: string;
  onCtaPress: () => void;
  /**
   * Without a source the card has no picture at all: staticImages.statusMatch is only ZANDImage's
   * fallbackSource, so it plays no part unless a source was given.
   */
  imageSource?: ZANDImageProps['source'];
  /**
   * The link's own ID is this one with "-cta" added, so another value here changes both.
   */
  testID?: string;
}

/** Lets members bring their level from another programme. */
export const StatusMatchCard = ({
  title,
  description,
  ctaLabel,
  onCtaPress,
  imageSource,
  testID = MemberLevelsIds.statusMatchCard,
}: StatusMatchCardProps) => (
  <View style={styles.card} testID={testID}>
    {imageSource ? (
      <ZANDImage
        contentFit="cover"
        fallbackSource={staticImages.statusMatch}
        source={imageSource}
        style={styles.picture}
      />
    ) : null}
    <View style={styles.texts}>
      <ZANDText style={styles.title}>{title}</ZANDText>
      <ZANDText style={styles.description}>{description}</ZANDText>
      <ZANDTextLink containerStyle={styles.link} label={ctaLabel} onPress={onCtaPress} testID={`${testID}-cta`} />
    </View>
  </View>
);

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The shadow is spread first, so that the keys below it win over any of the same name. Hiding the
 * overflow cuts the full-width picture to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.cardSubtle,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    overflow: 'hidden',
  },
  picture: { height: 148, width: '100%' },
  texts: { gap: spacing.xs, paddingHorizontal: spacing.lg, paddingTop: spacing.base },
  title: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
  link: { alignSelf: 'flex-start', minHeight: 44 },
});
