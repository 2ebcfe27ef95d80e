/*
 * Draws the common shape of the card offers: a picture beside a title and an optional text, with
 * an optional tab on top. It holds no state and knows nothing of the offers; the callers bring
 * words, picture, frame size and press handler. The picture fills its frame absolutely, so the
 * frame alone sets the room it takes.
 */
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

type Part = 'badge' | 'image' | 'title' | 'text';

interface CardBannerProps {
  /** Stands out above the banner, as the tab of a folder does, and takes no room: it may come late. */
  badge?: string;
  source: ZANDImageProps['source'];
  /**
   * The number that React Native gives for a bundled image, not an address.
   */
  fallbackSource: number;
  /** The size of the picture, which is shown whole. */
  frame: StyleProp<ViewStyle>;
  title: string;
  /**
   * Empty or undefined leaves the line out. It is turned into a boolean before the test, as React
   * Native doesn't allow a bare string, not even an empty one, inside a View.
   */
  text?: string;
  onPress: () => void;
  /**
   * Screen readers read this for the whole banner in place of the texts inside it.
   */
  accessibilityLabel: string;
  testID?: string;
  /**
   * Ids for single parts; testID belongs to the pressable around them.
   */
  testIDs?: Partial<Record<Part, string>>;
}

/** A payment card on offer, pressable as a whole. */
export function CardBanner({ badge, title, text, testIDs, ...props }: CardBannerProps) {
  // The badge is compared with undefined, so an empty string would still draw a tab. Both the tab
  // and the squared corner below it hang on that same test and must change together.
  return (
    <Pressable
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole="button"
      onPress={props.onPress}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
      testID={props.testID}
    >
      {badge !== undefined && (
        <View style={styles.badge} testID={testIDs?.badge}>
          <ZANDText style={styles.badgeText}>{badge}</ZANDText>
        </View>
      )}
      <View style={[styles.card, badge !== undefined && styles.belowBadge]}>
        <View aria-hidden style={[styles.frame, props.frame]} testID={testIDs?.image}>
          <ZANDImage
            contentFit="contain"
            fallbackSource={props.fallbackSource}
            source={props.source}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <View style={styles.texts}>
          <ZANDText style={styles.title} testID={testIDs?.title}>
            {title}
          </ZANDText>
          {Boolean(text) && (
            <ZANDText style={styles.text} testID={testIDs?.text}>
              {text}
            </ZANDText>
          )}
        </View>
      </View>
    </Pressable>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The badge is positioned absolutely with its lower edge at the banner's upper edge (bottom:
 * '100%'), so nothing moves when it appears. belowBadge squares the upper left corner of the card,
 * where the tab meets it, and has to come after card in the style list to win. In text the note
 * style is spread last, so a colour in it would override the one before.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: spacing.md },
  pressed: { opacity: 0.7 },
  badge: {
    backgroundColor: color.background.brand.primary,
    borderTopLeftRadius: cornerRadius.md,
    borderTopRightRadius: cornerRadius.md,
    bottom: '100%',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    position: 'absolute',
  },
  badgeText: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.sm,
  },
  card: {
    ...shadows.sm,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.base,
    padding: spacing.base,
  },
  belowBadge: { borderTopLeftRadius: 0 },
  frame: { borderRadius: cornerRadius.sm, overflow: 'hidden' },
  texts: { flex: 1, gap: spacing.xs },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
  },
  text: { color: color.foreground.default.secondary, ...typography.text.note },
});
