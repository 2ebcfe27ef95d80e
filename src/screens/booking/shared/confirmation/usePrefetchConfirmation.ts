import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { homeScreenQueryOptions } from '@/content/homeScreenQueryOptions';
import { getAboutZRContentQuery } from '@/content/useGetAboutZRContent';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** What editors write for the confirmation is there before it: coming later, it would move what the guest reads. */
export function usePrefetchConfirmation() {
  const client = useQueryClient();
  const language = useAppSelector(selectLanguage);
  useEffect(() => {
    void client.prefetchQuery(getAboutZRContentQuery(language));
    void client.prefetchQuery(homeScreenQueryOptions(language));
  }, [client, language]);
}
