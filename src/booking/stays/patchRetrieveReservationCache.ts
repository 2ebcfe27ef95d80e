import type { QueryClient } from '@tanstack/react-query';

import type { RetrieveReservationResponse } from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';

/** Changes what is known of one looked-up stay, under whatever names it was found. */
export function patchRetrieveReservationCache(
  queryClient: QueryClient,
  confirmationNumber: string,
  update: (cached: RetrieveReservationResponse) => RetrieveReservationResponse,
): void {
  const target = confirmationNumber.trim();
  if (!target) return;
  const entries = queryClient.getQueriesData<RetrieveReservationResponse>({
    queryKey: [QueryKeys.RETRIEVE_RESERVATION],
  });
  for (const [queryKey, data] of entries) {
    if (data?.retrieve?.confirmation?.trim() === target) queryClient.setQueryData(queryKey, update(data));
  }
}
