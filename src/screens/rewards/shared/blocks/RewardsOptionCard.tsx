import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import { OptionCardBox } from './OptionCardBox';

const CARD_HEIGHT = 186;
const IMAGE_WIDTH = 140;
/** Leaves long words their room on small phones. */
const SMALL_IMAGE_WIDTH = 100;
const SMALL_SCREEN_WIDTH = 360;

interface RewardsOptionCardProps {
  title: string;
  description: string;
  ctaLabel: string;
  imageSource?: ZANDImageProps['source'];
  /** Without it there is no link. */
  onCtaPress?: () => void;
  /** Makes the whole card pressable. */
  onCardPress?: () => void;
  showCta?: boolean;
  imageWidth?: number;
  /** The picture fills the card's height, which is at least this one. */
  imageHeight?: number;
  /** Puts the texts closer together, in the middle of the card's height. */
  centerContent?: boolean;
  testID?: string;
}

/** A picture beside one way to earn or use points. */
export function RewardsOptionCard({
  title,
  description,
  ctaLabel,
  imageSource,
  onCtaPress,
  onCardPress,
  showCta = true,
  imageWidth: givenWidth,
  imageHeight,
  centerContent = false,
  testID,
}: RewardsOptionCardProps) {
  const namePart = (part: string) => testID && `${testID}-${part}`;
  const hasLink = showCta && onCtaPress !== undefined;
  const minHeight = imageHeight ?? CARD_HEIGHT;
  const isSmallScreen = useWindowDimensions().width < SMALL_SCREEN_WIDTH;
  const imageWidth = givenWidth ?? (isSmallScreen ? SMALL_IMAGE_WIDTH : IMAGE_WIDTH);
  return (
    <OptionCardBox
      label={hasLink ? undefined : [title, description].filter(Boolean).join('. ')}
      minHeight={minHeight}
      onPress={onCardPress}
      testID={testID}
    >
      <View aria-hidden style={[styles.picture, { width: imageWidth }]} testID={namePart('image-container')}>
        <ZANDImage
          contentFit="cover"
          fallbackSource={fallbackImageSources.property}
          source={imageSource}
          style={StyleSheet.absoluteFill}
          testID={namePart('image')}
        />
      </View>
      <View
        style={[styles.texts, centerContent && styles.centered, { marginLeft: imageWidth, minHeight }]}
        testID={namePart('content')}
      >
        <ZANDText style={[styles.title, !centerContent && styles.spaced]}>{title}</ZANDText>
        {description ? (
          <ZANDText style={[styles.description, !centerContent && styles.spaced]}>{description}</ZANDText>
        ) : null}
        {hasLink && (
          <ZANDTextLink
            accessibilityLabel={`${ctaLabel}, ${title}`}
            containerStyle={styles.link}
            label={ctaLabel}
            onPress={onCtaPress}
            testID={namePart('learn-more')}
          />
        )}
      </View>
    </OptionCardBox>
  );
}

const { color, spacing, typography } = theme;
/** Above and below the link, so that it is 44 points high for a finger and takes no more room than its text. */
const REACH = spacing.sm;

const styles = StyleSheet.create({
  picture: { bottom: 0, left: 0, position: 'absolute', top: 0 },
  texts: { padding: spacing.base },
  centered: { gap: spacing.xs, justifyContent: 'center', paddingVertical: spacing.sm },
  title: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
  },
  description: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
  },
  spaced: { marginBottom: spacing.sm },
  link: { alignSelf: 'flex-start', marginVertical: -REACH, minHeight: 44, paddingVertical: REACH + spacing.xs },
});
