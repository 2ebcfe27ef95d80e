/*
 * Lays out an image and its copy in a row inside one Pressable, which carries the label, the role
 * and the press for the whole card. The variant decides whether the card's height follows the text
 * or is fixed, and the alignment decides which side the image is on. The picture is hidden from
 * screen readers, so the label has to say everything.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export type PromoContentCardProps = {
  source?: ZANDImageProps['source'];
  fallbackSource?: ZANDImageProps['source'];
  primaryCopy: string;
  /**
   * An empty string counts as missing, both on the card and in the label. "Summer" and "Save 20%"
   * are read as "Summer. Save 20%", while "Summer" alone gets no trailing dot.
   */
  secondaryCopy?: string;
  imageAlignment?: 'left' | 'right';
  imageContentFit?: ZANDImageProps['contentFit'];
  /** "fluid" grows with its copy; "fixed" cuts each text after two lines. */
  variant?: 'fluid' | 'fixed';
  /**
   * Without it the card is disabled and has no button role, so it is a plain piece of content.
   */
  onPress?: () => void;
  /** Replaces the label made from the copy. */
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A picture beside one or two lines of copy, pressable as a whole. */
export function PromoContentCard({
  source,
  fallbackSource,
  primaryCopy,
  secondaryCopy,
  imageAlignment = 'left',
  imageContentFit = 'cover',
  variant = 'fluid',
  onPress,
  accessibilityLabel,
  testID,
  style,
}: PromoContentCardProps) {
  const isFluid = variant === 'fluid';
  // An undefined limit lets the texts wrap freely.
  const lines = isFluid ? undefined : 2;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel ?? [primaryCopy, secondaryCopy].filter(Boolean).join('. ')}
      accessibilityRole={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        !isFluid && styles.fixed,
        imageAlignment === 'right' && styles.reversed,
        pressed && styles.pressed,
        style,
      ]}
      testID={testID}
    >
      <View aria-hidden style={styles.picture}>
        <ZANDImage
          contentFit={imageContentFit}
          fallbackSource={fallbackSource}
          source={source}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.copy}>
        <ZANDText numberOfLines={lines} style={[styles.text, styles.primary]}>
          {primaryCopy}
        </ZANDText>
        {secondaryCopy ? (
          <ZANDText numberOfLines={lines} style={styles.text}>
            {secondaryCopy}
          </ZANDText>
        ) : null}
      </View>
    </Pressable>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The picture has no fixed height: it is stretched to the row's, so in a fluid card it grows with
 * the copy, and the absolutely filled image follows. Its minimum of 68 equals the height of a
 * fixed card. In the component the caller's style comes last and can override any of these card
 * styles.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'stretch',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  fixed: { height: 68 },
  reversed: { flexDirection: 'row-reverse' },
  pressed: { opacity: 0.85 },
  picture: { minHeight: 68, width: 109 },
  copy: {
    flex: 1,
    gap: spacing.xs,
    justifyContent: 'center',
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.sm,
  },
  text: { color: color.foreground.default.primary, ...typography.text.note },
  primary: typography.fonts.bold.normal,
});
