/*
 * Draws one pressable card of the carousel, with a picture on top and one line of title and up to
 * two of description below. The whole card is a single button to screen readers: its label joins
 * title and description, and the picture is hidden from them. Without a description, both the
 * second text and its part of the label are left out.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface ContentCardProps {
  title: string;
  description?: string;
  imageUrl: string;
  onPress: () => void;
  testID: string;
}

/**
 * KeepExploringCard uses this width too, so that the last card of the row matches the places
 * before it.
 */
export const CARD_WIDTH = 290;

/** A picture with a name and a few words below it. */
export const ContentCard = ({ title, description, imageUrl, onPress, testID }: ContentCardProps) => (
  <Pressable
    accessibilityLabel={description ? `${title}. ${description}` : title}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    testID={testID}
  >
    <ZANDImage aria-hidden contentFit="cover" source={imageUrl} style={styles.image} />
    <View style={styles.texts}>
      <ZANDText numberOfLines={1} style={styles.title}>
        {title}
      </ZANDText>
      {description ? (
        <ZANDText numberOfLines={2} style={styles.description}>
          {description}
        </ZANDText>
      ) : null}
    </View>
  </Pressable>
);

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The hidden overflow cuts the picture to the card's rounded corners. The picture has a fixed
 * height, so cards differ in height only through their texts.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    overflow: 'hidden',
    width: CARD_WIDTH,
  },
  pressed: { opacity: 0.9 },
  image: { height: 148, width: '100%' },
  texts: { gap: spacing.sm, padding: spacing.base },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: 20,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.note },
});
