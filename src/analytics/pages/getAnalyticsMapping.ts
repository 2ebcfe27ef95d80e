import { selectEnvironmentConfig } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import type { AnalyticsPageType } from './AnalyticsPageType';
import { type PageKey, pages } from './pages';

export interface AnalyticsPageMapping {
  selectionVariant: PageKey;
  pageName: string;
  pageURL: string;
  pageType: AnalyticsPageType;
}

/** Where a page is called otherwise than its route. */
const pageNames: Partial<Record<PageKey, string>> = { signIn: 'Sign In', modifyConfirmation: 'Confirmation' };

/** One page as it is reported now: its address follows the environment. */
export function getAnalyticsMapping(key: PageKey): AnalyticsPageMapping {
  const [route, path, pageType] = pages[key];
  const { endpoint } = selectEnvironmentConfig(store.getState());
  return { selectionVariant: key, pageName: pageNames[key] ?? route, pageURL: endpoint + path, pageType };
}
