/*
 * Queries the offers content for the current language and the user's segment.
 */
import { useQuery } from '@tanstack/react-query';

import { useAuthState } from '@/auth/useAuthState';
import { getOffersDealsContentQuery } from '@/content/contentQueries';
import { getDealsUserSegment } from '@/content/deals/segments';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** The company's offers: members have others than guests. */
export function useGetOffersDealsContent() {
  const language = useAppSelector(selectLanguage);
  // Signing in or out changes the segment, and with it the query.
  const segment = getDealsUserSegment(useAuthState().isAuthenticated);
  // No request starts while the language is empty. With nothing cached, `data` is then undefined,
  // which `mapOffersDealsContent` reads as no offers.
  return useQuery({ ...getOffersDealsContentQuery(language, segment), enabled: language !== '' });
}
