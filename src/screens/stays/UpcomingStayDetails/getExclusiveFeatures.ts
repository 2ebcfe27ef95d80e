import type { IconKey } from '@/components/icons/iconList';
import type { ReservationProperty } from '@/services/reservations/types';
import type { PropertySearchResponse, PropertySearchResult } from '@/services/search/types';

interface ExclusiveFeature {
  id: 'mobileCheckIn' | 'digitalRoomKey' | 'orderGrubhub';
  icon: IconKey;
  /** An amenity whose English name holds one of these offers it. */
  keywords: readonly string[];
  isMarked: (hotel?: PropertySearchResult, property?: ReservationProperty) => boolean;
}

/** In the order shown. Hotels tell of them in their records, or only by an amenity. */
const features: readonly ExclusiveFeature[] = [
  {
    id: 'mobileCheckIn',
    icon: 'mobileCheckIn',
    keywords: ['mobile check-in', 'mobile checkin'],
    isMarked: (_hotel, property) => property?.mobileCheckIn === 'Y',
  },
  {
    id: 'digitalRoomKey',
    icon: 'digitalKey',
    keywords: ['digital room key', 'digital key'],
    isMarked: (hotel) => Boolean(hotel?.drkMapId),
  },
  {
    id: 'orderGrubhub',
    icon: 'hamburger',
    keywords: ['grubhub', 'food delivery'],
    isMarked: (hotel) => hotel?.brandDinningFlag === 'Y',
  },
];

/** What this hotel offers to guests with the app. */
export function getExclusiveFeatures(
  property: ReservationProperty | undefined,
  search: Partial<PropertySearchResponse> | undefined,
): ExclusiveFeature[] {
  const hotel = search?.properties?.[0];
  const amenities = (hotel?.amenitiesDetails ?? [])
    .flatMap(({ groupDetails }) => groupDetails ?? [])
    .map(({ amenityNameEN }) => amenityNameEN?.toLowerCase() ?? '');
  return features.filter(
    ({ isMarked, keywords }) =>
      isMarked(hotel, property) || keywords.some((keyword) => amenities.some((name) => name.includes(keyword))),
  );
}
