import { useAppConfig } from '@/content/appConfig/useGetAppConfig';

import type { SameDayBookingConfig } from './sameDayBooking';

export function useSameDayBookingConfig(): SameDayBookingConfig {
  const { enabled, cutoffTime } = useAppConfig().sameDayBooking;
  return { enabled: enabled === 'true', cutoffTime: cutoffTime || '04:00' };
}
