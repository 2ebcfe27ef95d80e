import { Screens } from '@/navigation/screens';

/** A route of the root stack, as far as analytics reads it. */
export interface RouteRecord {
  readonly name: string;
  readonly params?: object;
  readonly state?: { readonly routes: readonly { readonly name: string }[]; readonly index?: number };
}

const skippedRoutes: ReadonlySet<string> = new Set([
  Screens.Splash,
  Screens.BookStack,
  Screens.WishlistMain,
  Screens.Placeholder,
  'Placeholder',
]);

const readScreen = (params: object | undefined): string | undefined =>
  params && 'screen' in params && typeof params.screen === 'string' ? params.screen : undefined;

/** The name under which a route is followed: a tab's own while the tabs show, nothing for routes that only lead on. */
export function getTrackedName({ name, params, state }: RouteRecord): string | undefined {
  if (skippedRoutes.has(name)) return undefined;
  if (!name.includes(Screens.Tabs)) return name;
  return state ? state.routes[state.index ?? 0]?.name : readScreen(params) || Screens.Explore;
}
