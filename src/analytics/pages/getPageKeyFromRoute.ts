import { type PageKey, pages } from './pages';

/** From the name of a route to the key of its page. */
const ROUTE_PAGE_KEYS: ReadonlyMap<string, PageKey> = new Map(
  (Object.keys(pages) as PageKey[]).map((key) => [pages[key][0], key]),
);

export const getPageKeyFromRoute = (route: string): PageKey | null => ROUTE_PAGE_KEYS.get(route) ?? null;
