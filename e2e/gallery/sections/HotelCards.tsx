/*
 * Shows hotel cards built from real search results, each changed to bring out one situation:
 * another currency, no room, missing prices or missing photos. The hotels come from a hook, and
 * until two usable ones are there a loader is shown. A table then pairs each name with a property
 * and optional extra props, and LikedCard draws each entry with its own favourite state. The two
 * buttons on top write booking choices to the store that the cards share.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SearchResultProperty } from '@/booking/search/types';
import { ListViewLoader } from '@/components/PropertyCard/ListViewLoader';
import { PropertyCard } from '@/components/PropertyCard/PropertyCard';
import type { PropertyCardProps } from '@/components/PropertyCard/types';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { SpecialRateType } from '@/content/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectBookWithPoints, setBookWithPoints, setSpecialRateType } from '@/store/slices/bookingSlice';

import { State } from '../State';
import { useHotels } from '../useHotels';

/**
 * Leaves out what the table must not set: the property has its own column, and LikedCard supplies
 * both handlers.
 */
type Props = Omit<PropertyCardProps<SearchResultProperty>, 'property' | 'onPress' | 'onWishlistPress'>;

/**
 * Works on copies, because the same hotel object is used by several cards and a change in place
 * would show up in all of them. The && leaves a missing roomRates missing instead of turning it
 * into an object with just a display type.
 */
const withTotal = (property: SearchResultProperty): SearchResultProperty => ({
  ...property,
  roomRates: property.roomRates && { ...property.roomRates, priceDisplayType: 'CMA' },
  allRoomRates: property.allRoomRates.map((rate) => ({ ...rate, priceDisplayType: 'CMA' })),
});
/**
 * Replaces currency and average amount in roomRates alone; allRoomRates keeps its own values. The
 * amount is set, not converted.
 */
const inEuros = (property: SearchResultProperty): SearchResultProperty => ({
  ...property,
  roomRates: property.roomRates && { ...property.roomRates, currencyCode: 'EUR', averageAmountToDisplay: 1289 },
});

/** Cards of the local company's hotels, and what becomes of them when something is missing. */
export function HotelCards() {
  // With fewer than two hotels, first or second is undefined, which the check below catches.
  const [first, second, ...others] = useHotels('Orlando');
  const isWithPoints = useAppSelector(selectBookWithPoints);
  const dispatch = useAppDispatch();
  // Stands after the hooks, so that they run in the same order whether the loader or the cards are
  // shown. It also narrows the types: below it, first has rates and second exists.
  if (!first?.roomRates || !second) return <ListViewLoader />;

  // Searches from the third hotel on. If none of those is unavailable, the second hotel takes the
  // place, and the "No room left" card then shows that hotel's own availability.
  const taken = others.find(({ availabilityStatus }) => availabilityStatus === 'UnAvailable') ?? second;
  // Must be spread after the hotel. Keys that are present with the value undefined overwrite the
  // hotel's values, whereas leaving them out would keep the old prices.
  const noPrice = { availabilityStatus: undefined, roomRates: undefined, allRoomRates: [] };
  // The third element may be absent; spreading undefined into the card adds nothing. Names are
  // React keys and must be unique. "Prices on their way" and "Prices failed" start from the same
  // data without prices and differ by one flag, as do the two cards without photos.
  const states: [name: string, property: SearchResultProperty, props?: Props][] = [
    ['Result of a search', first],
    ['With a headline, in euros', { ...inEuros(second), cardHeadlineBadgeTitle: 'Newly renovated', countryCode: 'DE' }],
    ['With taxes and the total of the stay', withTotal(first)],
    ['No room left', taken],
    ['Prices on their way', { ...second, ...noPrice }, { isRateLoading: true }],
    ['Prices failed', { ...second, ...noPrice, pricesFailed: true }],
    ['Photos on their way', { ...first, cardImages: [], isCardImagesLoading: true }],
    ['No photos', { ...first, cardImages: [] }],
    ['Favourite', second, { hideAvailability: true, hideLocation: false, shareEnabled: true }],
    ['Stay', first, { children: <ZANDText style={styles.stay}>Thu, Jan 14 – Sun, Jan 17 · 2 adults</ZANDText> }],
  ];
  return (
    <>
      <ZANDButton
        label={isWithPoints ? 'Pay with money' : 'Pay with points'}
        onPress={() => dispatch(setBookWithPoints(!isWithPoints))}
        variant="secondary"
      />
      <ZANDButton
        label="Ask for the automobile club's rate"
        onPress={() => dispatch(setSpecialRateType(SpecialRateType.AAA))}
        variant="secondary"
      />
      <View style={styles.cards}>
        {states.map(([name, property, props]) => (
          <State key={name} name={name}>
            <LikedCard property={property} {...props} />
          </State>
        ))}
      </View>
    </>
  );
}

/**
 * Keeps the favourite flag per card, so marking one leaves the others alone even where they show
 * the same hotel. Its own props come after the spread and therefore win over an isFavorite from
 * the table. The flag lives in component state and is lost on unmount.
 */
function LikedCard(props: Props & { property: SearchResultProperty }) {
  const [isFavorite, setIsFavorite] = useState(false);
  return (
    <PropertyCard
      {...props}
      isFavorite={isFavorite}
      onPress={() => undefined}
      onWishlistPress={() => setIsFavorite(!isFavorite)}
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: theme.spacing.xl },
  stay: { color: theme.color.foreground.default.secondary, fontSize: theme.typography.fontSizes.md },
});
