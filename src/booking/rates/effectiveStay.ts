import type { SpecialRateType } from '@/content/constants';
import type { PropertyDates } from '@/store/types/search';

import type { StayDates } from '../dates/stayDates';

interface Stay extends StayDates {
  propertyDates?: PropertyDates | null;
}

interface SpecialRateChoice {
  specialRate: string;
  specialRateType: SpecialRateType;
}

/** What was chosen on a hotel's pricing calendar counts for exactly those dates. */
export const isPropertyDatesActive = ({ propertyDates, startDate, endDate }: Stay): boolean =>
  propertyDates?.startDate === startDate && propertyDates.endDate === endDate;

export const getEffectiveBookingDates = ({ startDate, endDate }: Stay): StayDates => ({ startDate, endDate });

export const getEffectivePropertySpecialRate = (stay: Stay & SpecialRateChoice): SpecialRateChoice => {
  const chosen = isPropertyDatesActive(stay) ? stay.propertyDates : undefined;
  return {
    specialRate: chosen?.specialRate ?? stay.specialRate,
    specialRateType: chosen?.specialRateType ?? stay.specialRateType,
  };
};
