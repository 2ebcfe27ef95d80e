import { openUrl } from '@/platform/links/links';
import { getDeviceLocales } from '@/platform/locales/locales';
import { settings } from '@/platform/settings/settings';

import { openMapApp } from './openMapApp';
import type { Region } from './types';

const KILOMETERS_PER_DEGREE = 111.11;
const KILOMETERS_PER_MILE = 1.60934;

/** Services give some positions as text. */
type Degrees = number | string;

interface Place {
  lat: Degrees;
  lng: Degrees;
  label: string;
}

interface Distance {
  latitude: number;
  distance: number;
  /** Miles for "mile", else kilometres. When missing, the device's region decides. */
  distanceUnit?: string;
}

const getGeoAddress = ({ lat, lng, label }: Place): string =>
  `geo:${lat},${lng}?q=${lat},${lng}(${encodeURIComponent(label)})`;

const getDirectionsAddress = ({ lat, lng }: Place): string =>
  `${settings.mapPlatform.website}/maps/dir/?${new URLSearchParams({ api: '1', destination: `${lat},${lng}` }).toString()}`;

const getLocalUnit = (): string =>
  getDeviceLocales()[0]?.languageTag.toLowerCase().endsWith('-us') ? 'mile' : 'kilometer';

async function showDirections(place: Place): Promise<void> {
  try {
    await openMapApp(getGeoAddress(place));
  } catch (error) {
    console.error('Error opening native map app: ', error);
    await openUrl(getDirectionsAddress(place));
  }
}

export const mapUtils = {
  /** Shows a place in the device's map application. */
  openMap: (place: Place): void => {
    openMapApp(getGeoAddress(place)).catch((error: unknown) => console.error('Error opening map: ', error));
  },
  /** The same, or the way there on the map platform's web site where there is no such application. */
  openMapWithFallback: (place: Place): void => {
    showDirections(place).catch((error: unknown) => console.error('Error opening Google Maps web: ', error));
  },
  convertMilesToKilometers: (miles: number): number => miles * KILOMETERS_PER_MILE,
  convertKilometersToMiles: (kilometers: number): number => kilometers / KILOMETERS_PER_MILE,
  getLatitudeDelta: (kilometers: number): number => kilometers / KILOMETERS_PER_DEGREE,
  getLongitudeDelta: (kilometers: number, latitude: number): number =>
    kilometers / (KILOMETERS_PER_DEGREE * Math.cos((latitude * Math.PI) / 180)),
  /** How many degrees a map has to span to show a distance. */
  getMapDeltas: ({ latitude, distance, distanceUnit }: Distance): Pick<Region, 'latitudeDelta' | 'longitudeDelta'> => {
    const isInMiles = (distanceUnit || getLocalUnit()) === 'mile';
    const kilometers = isInMiles ? mapUtils.convertMilesToKilometers(distance) : distance;
    return {
      latitudeDelta: mapUtils.getLatitudeDelta(kilometers),
      longitudeDelta: mapUtils.getLongitudeDelta(kilometers, latitude),
    };
  },
};
