/*
 * Picks the guests' splash picture from the content query for the current language. The query
 * waits for the API clients; until it answers, placeholder data take its place.
 */
import { useQuery } from '@tanstack/react-query';

import { getSplashScreenQuery } from '@/content/contentQueries';
import {
  BUILT_IN_GUEST_PICTURE,
  FALLBACK_SPLASHSCREEN_DATA,
  getSplashScreenImageUrl,
  isSplashItemUnauthenticated,
} from '@/content/splashPictures';
import { useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

/** The picture that guests see at the start. */
export function useGetSplashScreen() {
  const { data, isLoading, error } = useQuery({
    ...getSplashScreenQuery(useAppSelector(selectLanguage)),
    enabled: useAppSelector(selectApiClientsReady),
    placeholderData: FALLBACK_SPLASHSCREEN_DATA,
  });
  // No data, no guest item or an item without an address all end at the built-in picture.
  const guestItem = data?.data.splashScreen.items.find(isSplashItemUnauthenticated);
  const unAuthImageUrl = (guestItem && getSplashScreenImageUrl(guestItem)) ?? BUILT_IN_GUEST_PICTURE;
  return { isLoading, error, unAuthImageUrl };
}
