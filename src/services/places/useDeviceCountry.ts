import { queryOptions, useQuery } from '@tanstack/react-query';

import { getCurrentPosition, getLocationPermission, isLocationSwitchedOn } from '@/platform/location/location';
import { QueryKeys } from '@/store/queryKeys';

import { TIMED_OUT, waitAtMost } from '../waitAtMost';
import { getGoogleLocation } from './getGoogleLocation';

/** Deep inside a building a device may look for its position for ever, and a page waits for the answer. */
const TIME_LIMIT_MS = 5000;

async function findDeviceCountry(): Promise<string | null> {
  const isAllowed = (await getLocationPermission()) === 'granted' && (await isLocationSwitchedOn());
  if (!isAllowed) return null;
  const position = await waitAtMost(TIME_LIMIT_MS, getCurrentPosition(false));
  if (position === TIMED_OUT) return null;
  const { countryCode } = await getGoogleLocation('', position);
  return countryCode ?? null;
}

const deviceCountryQuery = queryOptions({
  queryKey: [QueryKeys.GET_DEVICE_COUNTRY],
  queryFn: findDeviceCountry,
  staleTime: Infinity,
  retry: false,
});

/** The country that the device is in, if the app may know it already: the guest is never asked for this. */
export function useDeviceCountry(isWanted: boolean) {
  const { data, isLoading } = useQuery({ ...deviceCountryQuery, enabled: isWanted });
  return { deviceCountry: (isWanted && data) || null, isLocating: isLoading };
}
