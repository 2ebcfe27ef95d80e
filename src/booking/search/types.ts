import type { CarouselImage } from '@/content/images/types';
import type { SummaryRoomRate } from '@/services/availability/types';
import type { MultiPropertySearchItem } from '@/services/search/types';

/** A hotel of a search with its prices. */
export interface PricedProperty extends Omit<MultiPropertySearchItem, 'ratePlans'> {
  propertyId?: string;
  id?: string;
  /** "Available" when it can be booked. Missing while prices load and when they couldn't be loaded. */
  availabilityStatus?: string;
  /** The best rate. */
  roomRates?: SummaryRoomRate;
  allRoomRates: SummaryRoomRate[];
  /** The best rate's plan. */
  ratePlans: string | null;
  /** The request failed: nothing is known of rooms and prices, which doesn't mean that there are none. */
  pricesFailed: boolean;
}

/** A hotel as lists, cards and map pins show it. */
export interface SearchResultProperty extends PricedProperty {
  cardImages: CarouselImage[];
  cardHeadlineBadgeTitle: string | null;
  isCardImagesLoading: boolean;
}
