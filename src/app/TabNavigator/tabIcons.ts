import type { TabIcon } from '@/platform/tabBar/types';

import accountOff from '../../../assets/icons/AccountOff.png';
import accountOn from '../../../assets/icons/AccountOn.png';
import calendarOff from '../../../assets/icons/CalendarOff.png';
import calendarOn from '../../../assets/icons/CalendarOn.png';
import compassOff from '../../../assets/icons/CompassOff.png';
import compassOn from '../../../assets/icons/CompassOn.png';
import heartOff from '../../../assets/icons/HeartOff.png';
import heartOn from '../../../assets/icons/HeartOn.png';
import suitcaseOff from '../../../assets/icons/SuitcaseOff.png';
import suitcaseOn from '../../../assets/icons/SuitcaseOn.png';
import type { TabItem, TabKey } from './tabItems';

const builtInIcons: Record<TabKey, { on: TabIcon; off: TabIcon }> = {
  explore: { on: compassOn, off: compassOff },
  book: { on: calendarOn, off: calendarOff },
  account: { on: accountOn, off: accountOff },
  stays: { on: suitcaseOn, off: suitcaseOff },
  wishlist: { on: heartOn, off: heartOff },
};

export const getBuiltInIcon = (key: TabKey, isFocused: boolean): TabIcon => builtInIcons[key][isFocused ? 'on' : 'off'];

/** The content's icon for the tab, or the app's own where the content names none. */
export function getTabIcon(key: TabKey, item: TabItem, contentHost: string, isFocused: boolean): TabIcon {
  const path = (isFocused ? item.activeIcon : item.inactiveIcon)?.path;
  return path ? { uri: encodeURI(contentHost + path) } : getBuiltInIcon(key, isFocused);
}
