import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { openUrl } from '@/platform/links/links';
import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';
import { getDeviceLocales } from '@/platform/locales/locales';
import { settings } from '@/platform/settings/settings';

import { hasMapApps } from './hasMapApps';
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

/** The local hotel company has such a page too, so that nothing leaves the machine. */
const getMapWebsite = (): string =>
  getBuildExtras().appVariant === 'mock' ? getLocalCompanyAddress() : settings.mapPlatform.website;

const getDirectionsAddress = ({ lat, lng }: Place): string =>
  `${getMapWebsite()}/maps/dir/?${new URLSearchParams({ api: '1', destination: `${lat},${lng}` }).toString()}`;

const getLocalUnit = (): string =>
  getDeviceLocales()[0]?.languageTag.toLowerCase().endsWith('-us') ? 'mile' : 'kilometer';

/** The map platform's page with whatever it finds for a text. */
export const getMapSearchAddress = (text: string): string =>
  `${getMapWebsite()}/maps/search/?${new URLSearchParams({ api: '1', query: text }).toString()}`;

async function tryToOpen(address: string, complaint: string): Promise<boolean> {
  try {
    await openUrl(address);
    return true;
  } catch (error) {
    console.error(complaint, error);
    return false;
  }
}

const openDirectionsPage = (place: Place): Promise<boolean> =>
  tryToOpen(getDirectionsAddress(place), 'Error opening Google Maps web: ');

/** Both ways to open a place tell whether it did. `useOpenPlace` tells the guest. */
export const mapUtils = {
  /** Shows a place in the device's map application, or the way there on the map platform's web site. */
  openMap: (place: Place): Promise<boolean> =>
    hasMapApps ? tryToOpen(getGeoAddress(place), 'Error opening map: ') : openDirectionsPage(place),
  /** The same, with the web site also for a device whose map application is missing. */
  openMapWithFallback: async (place: Place): Promise<boolean> =>
    (hasMapApps && (await tryToOpen(getGeoAddress(place), 'Error opening native map app: '))) ||
    openDirectionsPage(place),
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
