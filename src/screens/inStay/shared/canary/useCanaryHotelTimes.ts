import { useQuery } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import { getCanaryHotelSlug, useCanaryConfig } from './canaryConfig';
import { getCanaryHotelQuery } from './canaryQueries';

export interface CanaryHotelTimes {
  /** As the vendor writes them. */
  checkInTime?: string;
  checkOutTime?: string;
  /** Nothing more will come, so other sources may speak. */
  isSettled: boolean;
}

/** When a hotel lets its guests in and out, as it has told the guest-messaging vendor. */
export function useCanaryHotelTimes(propertyCode: string | undefined): CanaryHotelTimes {
  const environment = useAppSelector(selectEnvironment);
  const { data, isLoading, isFetched } = useQuery({
    ...getCanaryHotelQuery(useCanaryConfig(), getCanaryHotelSlug(propertyCode ?? '', environment)),
    enabled: Boolean(propertyCode),
  });
  return { checkInTime: data?.checkInTime, checkOutTime: data?.checkOutTime, isSettled: isFetched || !isLoading };
}
