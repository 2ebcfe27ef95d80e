import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAuthState } from '@/auth/useAuthState';
import { bookingService } from '@/services/bookingService';
import { QueryKeys } from '@/store/queryKeys';

const MINUTE_MS = 60_000;

const walletTokenQuery = queryOptions({
  queryKey: [QueryKeys.GET_WALLET_TOKEN],
  queryFn: async () => (await bookingService.checkShijiToken()).refreshToken,
  retry: 1,
  staleTime: 5 * MINUTE_MS,
  gcTime: 10 * MINUTE_MS,
  // A new token loads the page anew, and with it goes the card that the guest is typing.
  refetchOnReconnect: false,
  refetchOnWindowFocus: false,
});

/** The token that opens the member's wallet: null for guests, missing while there is none. */
export function useGetWalletToken({ enabled = true } = {}) {
  const { isAuthenticated } = useAuthState();
  const { data, isFetching, refetch } = useQuery({ ...walletTokenQuery, enabled: enabled && isAuthenticated });
  return {
    token: isAuthenticated ? data : null,
    isLoading: isFetching,
    hasFailed: isAuthenticated && !isFetching && !data,
    retry: () => void refetch(),
  };
}
