/*
 * Checks the comparison that decides whether a result row is drawn again. Each case lays one
 * change over the same base props and says whether the row must be redrawn.
 */
import type { SearchResultProperty } from '@/booking/search/types';

import { arePropertyCardPropsEqual, type ListCardProps } from './ListCard';

/**
 * The arrays matter by identity: a new empty cardImages counts as new photos, while a copied
 * record with the same arrays doesn't.
 */
const item = { hotelCode: '00001', cardImages: [], allRoomRates: [] } as unknown as SearchResultProperty;
const props: ListCardProps = {
  item,
  testID: 'row',
  favoritePropertiesMap: { '00002': true },
  isFavoriteHotelPending: () => false,
  isRateLoading: false,
  onPress: () => undefined,
  onWishlistPress: () => undefined,
};

test.each<[string, Partial<ListCardProps>, boolean]>([
  ['the same hotel in a new record', { item: { ...item } }, false],
  ['its photos have come', { item: { ...item, cardImages: [] } }, true],
  ['its points have changed', { item: { ...item, allRoomRates: [] } }, true],
  ["another hotel's heart", { favoritePropertiesMap: {}, isFavoriteHotelPending: (code) => code === '00002' }, false],
  ['its own heart', { favoritePropertiesMap: { '00001': true } }, true],
  ['its own heart is waiting', { isFavoriteHotelPending: (code) => code === '00001' }, true],
  ['all prices are there', { isRateLoading: true }, true],
  ['another hotel, which may come a moment later', { item: { ...item, hotelCode: '00002' }, isWaiting: true }, false],
  ['the moment is over', { isWaiting: false }, false],
])('a row is drawn again only for what it shows: %s', (_name, change, isDrawn) => {
  // The comparison answers whether the props are equal, the table whether the row is drawn, hence
  // the negation.
  expect(arePropertyCardPropsEqual(props, { ...props, ...change })).toBe(!isDrawn);
});
