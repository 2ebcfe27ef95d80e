import { useAppConfig } from '@/content/appConfig/useGetAppConfig';

import { getMinSelectableDate, readSameDayBooking, type SameDayBookingConfig } from './sameDayBooking';
import { useClockText } from './useCalendarDay';

export const useSameDayBookingConfig = (): SameDayBookingConfig => readSameDayBooking(useAppConfig());

/** The first day on which a stay may begin now, "yyyy-MM-dd". */
export function useFirstDay(): string {
  const config = useSameDayBookingConfig();
  return useClockText(() => getMinSelectableDate(config));
}
