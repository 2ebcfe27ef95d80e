import { useQuery } from '@tanstack/react-query';

import { useAuthState } from '@/auth/useAuthState';
import { getOffersDealsContentQuery } from '@/content/contentQueries';
import { AUTHENTICATED_DEALS_USER_SEGMENT, UNAUTHENTICATED_DEALS_USER_SEGMENT } from '@/content/deals/segments';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** The company's offers: members have others than guests. */
export function useGetOffersDealsContent() {
  const language = useAppSelector(selectLanguage);
  const { isAuthenticated } = useAuthState();
  const segment = isAuthenticated ? AUTHENTICATED_DEALS_USER_SEGMENT : UNAUTHENTICATED_DEALS_USER_SEGMENT;
  return useQuery({ ...getOffersDealsContentQuery(language, segment), enabled: language !== '' });
}
