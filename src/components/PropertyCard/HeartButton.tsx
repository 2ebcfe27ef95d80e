/*
 * Draws a heart in the top right corner of its parent and passes presses on to its owner. It keeps
 * no state: isFavorite decides both the fill and the label, so the drawing changes only when the
 * owner passes a new value.
 */
import { type LayoutChangeEvent, Pressable, StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { PropertyCardIds } from './PropertyCardIds';

interface HeartButtonProps {
  isFavorite: boolean;
  isDisabled: boolean;
  onPress: () => void;
  /**
   * Receives the frame including the padding, so a caller that reserves this area covers the free
   * space around the heart too.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Lies over the photos' corner. Its free space around the drawing belongs to the button, so that a thumb hits it. */
export function HeartButton({ isFavorite, isDisabled, onPress, onLayout }: HeartButtonProps) {
  // The label names what a press will do, not the present state: a favourite is offered for
  // removal.
  const { t } = useLocale();
  return (
    <Pressable
      accessibilityLabel={t(isFavorite ? 'book.search.removeFromFavorites' : 'book.search.addToFavorites')}
      accessibilityRole="button"
      disabled={isDisabled}
      onLayout={onLayout}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      testID={PropertyCardIds.wishlistIcon}
    >
      <ZANDIcons
        fill={isFavorite ? WHITE : color.container.default.tone20}
        height={22}
        icon="heart"
        stroke={WHITE}
        strokeWidth={1.4}
        width={25}
      />
    </Pressable>
  );
}

const { color, spacing } = theme;
const WHITE = color.container.default.lightest;

const styles = StyleSheet.create({
  button: { padding: spacing.base, position: 'absolute', right: 0, top: 0 },
  pressed: { opacity: 0.7 },
});
