import { localeUtils } from '@/content/localeUtils';

export type DistanceUnit = 'mile' | 'kilometer';

const KILOMETERS_PER_MILE = 1.60934;

export const propertySearchUtils = {
  /** In the unit of the device's region, whatever the language of the app. */
  getDistanceUnitAndRadius: (): { distanceUnit: DistanceUnit; radius: number } =>
    localeUtils.getIsUSLocale() ? { distanceUnit: 'mile', radius: 15 } : { distanceUnit: 'kilometer', radius: 24 },

  /** Hotels lie further apart outside the United States. */
  getInternationalRadius(isCity: boolean, distanceUnit: DistanceUnit): number {
    const miles = isCity ? 50 : 100;
    return distanceUnit === 'mile' ? miles : Math.round(miles * KILOMETERS_PER_MILE);
  },
};
