import { readNumber } from '@/booking/rates/readNumber';
import type { SearchResultProperty } from '@/booking/search/types';
import { mapUtils } from '@/platform/maps/mapUtils';
import type { Region } from '@/platform/maps/types';

const SHOWN_MILES = 50;

/** Around the hotel nearest to the destination, whatever the filters leave. */
export function getResultsRegion([nearest]: readonly SearchResultProperty[]): Region {
  const latitude = readNumber(nearest?.latitude) ?? 0;
  const longitude = readNumber(nearest?.longitude) ?? 0;
  return { latitude, longitude, ...mapUtils.getMapDeltas({ latitude, distance: SHOWN_MILES, distanceUnit: 'mile' }) };
}
