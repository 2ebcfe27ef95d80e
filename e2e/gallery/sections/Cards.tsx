/*
 * Shows the cards for stays, hotels and promotions, with star ratings in between. The three
 * property cards differ in variant and texts but share one favourite state and one set of
 * handlers. All texts are made up and fixed, so the page looks the same at each run apart from the
 * hearts.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { PromoContentCard } from '@/components/PromoContentCard/PromoContentCard';
import { PropertyCardSmall } from '@/components/PropertyCardSmall/PropertyCardSmall';
import { StarRating } from '@/components/StarRating/StarRating';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources, staticImages } from '@/components/ZANDImage/staticImages';

import { State } from '../State';

/**
 * Stands in for actions that would leave the gallery.
 */
const ignore = () => undefined;

export function Cards() {
  // One state for all three property cards: a press on any heart turns all of them, and a reload
  // clears them.
  const [isFavorite, setIsFavorite] = useState(false);
  // Spread into each card before its own props, so a card could still override one of these.
  const common = {
    isFavorite,
    onPress: ignore,
    // The label names what the next press will do, not the present state: a filled heart says
    // "Remove from wishlist".
    onWishlistPress: () => setIsFavorite(!isFavorite),
    wishlistAccessibilityLabel: isFavorite ? 'Remove from wishlist' : 'Add to wishlist',
  };
  // The ratings are picked for their edges: 4.3 and 2.75 need a partly filled star, 0 has none
  // filled. The second promotion has no `onPress` and a copy too long for its fixed height, which
  // shows the cut.
  return (
    <>
      <State name="Upcoming stay">
        <PropertyCardSmall
          {...common}
          locationLines={['Calvenly Inn & Suites', 'San Mirela', 'Tavora']}
          nightsLabel="3 nights"
          partyDescription="2 adults, 1 child"
          sectionLabel="Your next stay"
          stayDates="Thu, Jan 14 – Sun, Jan 17"
          variant="upcoming"
        />
      </State>
      <State name="Hotel">
        <PropertyCardSmall
          {...common}
          badgeLabel="Pet friendly"
          location="18 Harbour Street, San Mirela"
          ratingLabel="4.6 (1,204)"
          title="Tressal San Mirela Harbour"
          variant="information"
        />
      </State>
      <State name="Past stay">
        <PropertyCardSmall
          {...common}
          onBookAgainPress={ignore}
          onFeedbackPress={ignore}
          propertyName="Heartvale Inn by the Old Bridge"
          stayDates="Aug 2 – Aug 9, 2026"
        />
      </State>
      <State name="Ratings" style={styles.row}>
        <StarRating rating={4.3} />
        <StarRating rating={2.75} size={20} />
        <StarRating rating={0} />
        <StarRating condensed rating={4.25} size={12} />
        <StarRating condensed invertedCondensed rating={4.8} size={12} />
      </State>
      <State name="Promotions" style={styles.column}>
        <PromoContentCard
          onPress={ignore}
          primaryCopy="Earn 30,000 bonus points"
          secondaryCopy="With the Zandoro card, after your first three purchases."
          source={fallbackImageSources.promo}
        />
        <PromoContentCard
          imageAlignment="right"
          primaryCopy="A card of a set height cuts its copy after two lines, however long it is and whatever it says"
          source={staticImages.rewardsBusiness}
          variant="fixed"
        />
      </State>
    </>
  );
}

/**
 * Ratings of different sizes are centred on one line and wrap where the screen is narrow.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.base },
  column: { gap: theme.spacing.md },
});
