import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';
import { type Translate, useLocale } from '@/content/useLocale';
import {
  getCurrentPosition,
  isLocationSwitchedOn,
  type Position,
  requestLocationPermission,
} from '@/platform/location/location';
import { getGoogleReverseGeocode } from '@/services/places/getGoogleReverseGeocode';

import { makeCurrentLocationPlaceId } from './placeIds';
import { showPermissionAlert } from './showPermissionAlert';

export interface CurrentLocationResult extends Position {
  description: string;
  place_id: string;
}

/** Deep inside a building a device may look for its position for ever. */
const TIME_LIMIT_MS = 20_000;

/** Asks the guest where the device needs it, and says why when the answer is no. */
async function canLocate(t: Translate): Promise<boolean> {
  if (!(await isLocationSwitchedOn())) {
    showPermissionAlert(t, 'nativePermissions.location.services');
    return false;
  }
  const permission = await requestLocationPermission();
  if (permission === 'denied') showPermissionAlert(t, 'nativePermissions.location');
  return permission === 'granted';
}

async function locate(): Promise<CurrentLocationResult> {
  const position = await waitAtMost(TIME_LIMIT_MS, getCurrentPosition());
  if (position === TIMED_OUT) throw new Error('The device found no position in time');
  const description = await getGoogleReverseGeocode(position.latitude, position.longitude);
  return { ...position, description, place_id: makeCurrentLocationPlaceId(position) };
}

/** Nothing when the guest refuses. */
const findLocation = async (t: Translate) => ((await canLocate(t)) ? locate() : undefined);

/** Finds out where the device is, and how that place is called. */
export function useCurrentLocation() {
  const { t } = useLocale();

  /** Gives nothing when the guest refuses, who has then been told why, or when it fails, which only `onFailure` hears. */
  const getCurrentLocation = async (onFailure?: () => void): Promise<CurrentLocationResult | undefined> => {
    try {
      return await findLocation(t);
    } catch (failure) {
      console.error('Get current location error:', failure instanceof Error ? failure.message : failure);
      onFailure?.();
      return undefined;
    }
  };
  return { getCurrentLocation };
}
