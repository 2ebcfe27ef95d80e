import type { TabNavigationItem } from '@/content/types';

export type TabKey = 'explore' | 'book' | 'account' | 'stays' | 'wishlist';

/** A tab as the bar takes it. One without addresses for its icons has the app's own. */
export type TabItem = Omit<TabNavigationItem, 'activeIcon' | 'inactiveIcon'> &
  Partial<Pick<TabNavigationItem, 'activeIcon' | 'inactiveIcon'>>;

/** What holds until the content platform has answered, and in place of what it leaves incomplete. */
export const builtInTabItems: TabItem[] = [
  { key: 'explore', title: 'Explore', altTitle: '', screen: 'exploreScreen', visible: true },
  { key: 'book', title: 'Book', altTitle: '', screen: 'bookScreen', visible: true },
  { key: 'account', title: 'Account', altTitle: 'Sign In', screen: 'accountScreen', visible: true },
  { key: 'stays', title: 'Stays', altTitle: '', screen: 'myStaysScreen', visible: true },
  { key: 'wishlist', title: 'Wishlist', altTitle: '', screen: 'wishlistScreen', visible: true },
];

const isComplete = ({ activeIcon, inactiveIcon, key, screen, title }: TabItem) =>
  [key, title, screen, activeIcon?.path, inactiveIcon?.path].every(Boolean);

const isFor = (item: TabItem, { key, screen }: TabItem): boolean =>
  item.key ? item.key === key : item.screen === screen;

/** Replaces incomplete items by the built-in ones, but never brings back a tab that the content hides. */
export const mergeWithMockData = (items: TabItem[]): TabItem[] =>
  items.map((item) => {
    const builtIn = isComplete(item) ? undefined : builtInTabItems.find((candidate) => isFor(item, candidate));
    return { ...(builtIn ?? item), visible: item.visible ?? true };
  });
