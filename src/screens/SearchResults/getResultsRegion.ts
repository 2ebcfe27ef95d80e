/*
 * Works out the map's region from the first hotel alone, so the list must arrive sorted by
 * distance.
 */
import { readNumber } from '@/booking/rates/readNumber';
import type { SearchResultProperty } from '@/booking/search/types';
import type { Region } from '@/platform/maps/types';

const SHOWN_KM = 80.467; // 50 miles
const KM_PER_DEGREE = 111.11;

/** Around the hotel nearest to the destination, whatever the filters leave. */
export function getResultsRegion([nearest]: readonly SearchResultProperty[]): Region {
  const latitude = readNumber(nearest?.latitude) ?? 0;
  const longitude = readNumber(nearest?.longitude) ?? 0;
  // About 0.724 degrees. Meridians draw together towards the poles, so at latitude 60 the
  // longitude span doubles to about 1.448.
  const latitudeDelta = SHOWN_KM / KM_PER_DEGREE;
  return { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta / Math.cos((latitude * Math.PI) / 180) };
}
