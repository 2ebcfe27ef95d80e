import type { PageNavigator } from './types';

/** Phones have a back button or gesture that the navigation knows by itself, and move the screen reader along. */
export const connectBrowserPage =
  (_navigator: PageNavigator): (() => void) =>
  () =>
    undefined;
