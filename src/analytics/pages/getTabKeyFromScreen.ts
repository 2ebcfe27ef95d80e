import { Screens } from '@/navigation/screens';

export type TabKey = 'explore' | 'book' | 'account' | 'stays' | 'wishlist';

/** A tab is named by its route, or by the id that the content platform gives its screen. */
const tabKeys: ReadonlyMap<string, TabKey> = new Map([
  [Screens.Explore, 'explore'],
  [Screens.Book, 'book'],
  [Screens.Account, 'account'],
  [Screens.MyStays, 'stays'],
  [Screens.Wishlist, 'wishlist'],
  ['exploreScreen', 'explore'],
  ['bookScreen', 'book'],
  ['accountScreen', 'account'],
  ['myStaysScreen', 'stays'],
  ['wishlistScreen', 'wishlist'],
]);

export const getTabKeyFromScreen = (screen: string | null | undefined): TabKey | null =>
  tabKeys.get(screen ?? '') ?? null;
