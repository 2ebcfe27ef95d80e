import type { SpecialRateType } from '@/content/constants';
import type { PropertyDates } from '@/store/types/search';

import type { StayDates } from '../dates/stayDates';

interface Stay extends StayDates {
  propertyDates?: PropertyDates | null;
}

interface SpecialRateChoice {
  specialRate: string;
  specialRateType: SpecialRateType;
  coupon?: string | null;
}

/** What was chosen on a hotel's pricing calendar counts for exactly those dates. */
export const isPropertyDatesActive = ({ propertyDates, startDate, endDate }: Stay): boolean =>
  propertyDates?.startDate === startDate && propertyDates.endDate === endDate;

export const getEffectiveBookingDates = ({ startDate, endDate }: Stay): StayDates => ({ startDate, endDate });

/** The special rate of one hotel. Its code comes with it: the search's may be another company's. */
export const getEffectivePropertySpecialRate = (stay: Stay & SpecialRateChoice): SpecialRateChoice => {
  const chosen = isPropertyDatesActive(stay) ? stay.propertyDates : undefined;
  return {
    specialRate: chosen?.specialRate ?? stay.specialRate,
    specialRateType: chosen?.specialRateType ?? stay.specialRateType,
    coupon: chosen?.coupon ?? stay.coupon,
  };
};
