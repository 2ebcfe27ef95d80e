import { useQueryClient } from '@tanstack/react-query';

import { QueryKeys } from '@/store/queryKeys';

/** Asks anew for all that is known of booked stays. Settles when what is on the screen has come, or failed to. */
export function useInvalidateReservations() {
  const queryClient = useQueryClient();
  return {
    invalidateReservationsRequests: () =>
      Promise.all([
        queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_RESERVATIONS] }),
        queryClient.invalidateQueries({ queryKey: [QueryKeys.RETRIEVE_RESERVATION] }),
      ]),
  };
}
