import type { AmenityGroup } from '@/services/search/types';

/** The codes behind badges. The answer for a single hotel groups them, results of a search list them bare. */
export const readAmenityCodes = (amenities: readonly (AmenityGroup | string)[] | null | undefined): string[] =>
  (amenities ?? []).flatMap((entry) =>
    typeof entry === 'string' ? [entry] : (entry.groupDetails ?? []).map(({ amenityName }) => amenityName),
  );
