/*
 * A button that shows whether a hotel is a favourite and reverses that on a press. The wishlist
 * hook holds the state, looked up by hotel code; the component keeps none. A press reports the
 * wanted state to analytics first and then asks the hook for the change, and the button is
 * disabled while the hook says that one is under way.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { createHomeTakeAnotherLookFavoriteToggleEvent } from '../homeEvents';
import { HomeScreenIds } from '../HomeScreenIds';
import { HEART } from './cardSizes';
import type { TakeAnotherLookProperty } from './useHomeTakeAnotherLook';

interface TakeAnotherLookHeartProps {
  property: TakeAnotherLookProperty;
  /** The keyboard passes over the others, which may lie out of sight. */
  isCurrent: boolean;
}

export function TakeAnotherLookHeart({ property, isCurrent }: TakeAnotherLookHeartProps) {
  const { title, hotelCode, position } = property;
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { isFavorite, toggleFavorite, isMutating } = usePropertyWishlist();
  const isFilled = isFavorite(hotelCode);

  const press = () => {
    // An offer without any code has an empty hotelCode. Its press ends here, so neither the event
    // nor the toggle goes out.
    if (!hotelCode) return;
    // isFilled still holds the state from before the press, so its opposite is what the guest
    // wants: an empty heart sends true.
    dispatchEvent(createHomeTakeAnotherLookFavoriteToggleEvent(title, !isFilled));
    void toggleFavorite(hotelCode);
  };
  return (
    <Pressable
      accessibilityLabel={t(isFilled ? 'book.search.removeFromFavorites' : 'book.search.addToFavorites')}
      accessibilityRole="button"
      disabled={isMutating}
      onPress={press}
      style={({ pressed }) => [styles.heart, pressed && styles.pressed]}
      tabIndex={isCurrent ? 0 : -1}
      testID={`${HomeScreenIds.takeAnotherLook}-heart-${position}`}
    >
      <ZANDIcons
        fill={isFilled ? WHITE : 'transparent'}
        height={HEART.height}
        icon="heart"
        stroke={WHITE}
        strokeWidth={2}
        width={HEART.width}
      />
    </Pressable>
  );
}

/**
 * Declared below the component that uses it, which works because it is read only on rendering,
 * after the module has run.
 */
const WHITE = theme.color.foreground.default.primaryInverted;

/**
 * The padding of 16 around the 20 by 18 icon makes a target of 52 by 50, the same size as
 * HEART_AREA.
 */
const styles = StyleSheet.create({
  heart: { padding: HEART.padding, position: 'absolute', right: 0, top: 0 },
  pressed: { opacity: 0.7 },
});
