import type { ReactNode } from 'react';

import type { SearchResultProperty } from '@/booking/search/types';

/** What a card reads of a hotel: a result of a search has it all, a stay only who and where the hotel is. */
export type CardHotel = Pick<SearchResultProperty, 'hotelCode' | 'hotelName' | 'brand'> &
  Partial<
    Pick<
      SearchResultProperty,
      | 'brandTier'
      | 'city'
      | 'state'
      | 'country'
      | 'countryCode'
      | 'rating'
      | 'distance'
      | 'uniqueUrl'
      | 'availabilityStatus'
      | 'freeStay'
      | 'ratePlans'
      | 'roomRates'
      | 'allRoomRates'
      | 'pricesFailed'
      // Fetched by the card when they are missing.
      | 'filterAmenities'
      | 'cardImages'
      | 'cardHeadlineBadgeTitle'
      | 'isCardImagesLoading'
    >
  >;

export interface PropertyCardProps<Hotel extends CardHotel> {
  property: Hotel;
  /** Opens the hotel, or its calendar of prices. */
  onPress: (property: Hotel, isPriceCalendar?: boolean) => void;
  isFavorite?: boolean;
  onWishlistPress: (property: Hotel) => void;
  /** While the hotel is being added to the favourites or taken out: neither the heart nor the card can be pressed. */
  wishlistDisabled?: boolean;
  shareEnabled?: boolean;
  /** Called before the share sheet opens. */
  onSharePress?: (property: Hotel) => void;
  /** Shown when the configuration knows no logo of the brand. */
  brandIconUrl?: string | null;
  onCarouselIndexChange?: (previousIndex: number, index: number) => void;
  /** Called before `onPress` when a photo was pressed. */
  onHeroImagePressAnalytics?: (property: Hotel) => void;
  /** Shows neither price nor calendar of prices. */
  hideAvailability?: boolean;
  hideLocation?: boolean;
  isRateLoading?: boolean;
  testID?: string;
  /** Replaces everything below the hotel's name. */
  children?: ReactNode;
}
