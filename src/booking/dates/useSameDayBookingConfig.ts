import { useAppConfig } from '@/content/appConfig/useGetAppConfig';

import { getMinSelectableDate, type SameDayBookingConfig } from './sameDayBooking';
import { useClockText } from './useCalendarDay';

export function useSameDayBookingConfig(): SameDayBookingConfig {
  const { enabled, cutoffTime } = useAppConfig().sameDayBooking;
  return { enabled: enabled === 'true', cutoffTime: cutoffTime || '04:00' };
}

/** The first day on which a stay may begin now, "yyyy-MM-dd". */
export function useFirstDay(): string {
  const config = useSameDayBookingConfig();
  return useClockText(() => getMinSelectableDate(config));
}
