import type { AmenityGroup } from '@/services/search/types';

interface Property {
  filterAmenities?: readonly (AmenityGroup | string)[] | null;
}

/** The codes behind badges. The answer for a single hotel groups them, results of a search list them bare. */
export const extractAmenityCodesFromProperty = (property: Property | null | undefined): string[] =>
  (property?.filterAmenities ?? [])
    .flatMap((entry) =>
      typeof entry === 'string' ? entry : (entry.groupDetails ?? []).map(({ amenityName }) => amenityName),
    )
    .filter(Boolean);
