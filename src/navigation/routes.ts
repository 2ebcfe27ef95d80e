import type { ComponentType } from 'react';

import type { TextKey } from '@/content/strings/types';
import type { Translate } from '@/content/useLocale';

import type {
  AccountStackParams,
  BookStackParams,
  MyStaysStackParams,
  RouteParams,
  WishlistStackParams,
} from './routeParams';
import type { ScreenOptions } from './screenOptions';
import type { Screens } from './screens';

type AllParams = Omit<RouteParams, typeof Screens.Tabs> &
  BookStackParams &
  AccountStackParams &
  MyStaysStackParams &
  WishlistStackParams;

type Route<Name extends keyof AllParams> = {
  name: Name;
  component: ComponentType;
  /** A text, or what makes the title of the parameters with which the route was opened. */
  title?: TextKey | ((params: NonNullable<AllParams[Name]>, t: Translate) => string);
  options?: ScreenOptions;
  initialParams?: AllParams[Name];
};

/** What an area says of each of its screens: name, component, title and options. */
export type AppRoute = { [Name in keyof AllParams]: Route<Name> }[keyof AllParams];
