/*
 * Turns the amenities of a property search into named entries, picks the key ones and adds icon
 * ids. Both the group rank set during extraction and the English name are used again later: the
 * first to choose key amenities, the second to find icons.
 */
import type { AmenityIcon } from '@/content/fetchers/properties';
import type { PropertySearchResponse } from '@/services/search/types';
import type { AccessibleAmenity, HotelAmenity } from '@/store/types/selection';

interface NamedAmenity {
  amenityName: string;
  amenityNameEN: string;
}

const toNames = ({ amenityName, amenityNameEN }: NamedAmenity): AccessibleAmenity => ({
  name: amenityName,
  nameEn: amenityNameEN,
});
/**
 * Both names are required, so an entry without its English name is dropped as well.
 */
const hasNames = ({ name, nameEn }: AccessibleAmenity): boolean => Boolean(name && nameEn);

export function extractAmenitiesFromPropertySearch(answer: Partial<PropertySearchResponse> | undefined) {
  // Only the first property is read; without one, both lists come out empty.
  const { amenitiesDetails, accessibleAmenities } = answer?.properties?.[0] ?? {};
  const hotelAmenities: HotelAmenity[] = (amenitiesDetails ?? []).flatMap(({ groupRank, groupDetails }) =>
    (groupDetails ?? []).map((amenity) => ({ ...toNames(amenity), groupRank })),
  );
  return {
    hotelAmenities: hotelAmenities.filter(hasNames),
    accessibleAmenities: (accessibleAmenities ?? []).map(toNames).filter(hasNames),
  };
}

/** The first amenity of each group, the most important groups first. */
export function selectKeyAmenities(amenities: readonly HotelAmenity[], limit = 6): HotelAmenity[] {
  const byRank = new Map<number, HotelAmenity>();
  for (const amenity of amenities) {
    const { groupRank } = amenity;
    // The check is for a number because 0 and negative ranks are valid. The first amenity of a
    // rank keeps its place.
    if (typeof groupRank === 'number' && !byRank.has(groupRank)) byRank.set(groupRank, amenity);
  }
  return [...byRank]
    .sort(([a], [b]) => a - b)
    .slice(0, limit)
    .map(([, amenity]) => amenity);
}

const toKey = (name: string): string => name.trim().toLowerCase();

/** The icons are listed by English names; some languages have entries of their own. */
export function addIconIds(amenities: HotelAmenity[], icons: readonly AmenityIcon[]): HotelAmenity[] {
  // Entries with the same key overwrite one another, so the last icon listed wins.
  const ids = new Map(
    icons
      .filter(({ amenityName, iconId }) => amenityName && iconId)
      .map(({ amenityName, iconId }) => [toKey(amenityName), iconId]),
  );
  if (ids.size === 0) return amenities;
  // The amenity's own name is tried before the English one, so an entry in the guest's language
  // takes precedence.
  return amenities.map((amenity) => ({
    ...amenity,
    iconId: ids.get(toKey(amenity.name)) ?? ids.get(toKey(amenity.nameEn)),
  }));
}
