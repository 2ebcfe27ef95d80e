import type { BackNavigator } from './types';

/** Phones have a back button or gesture that the navigation knows by itself. */
export const connectBrowserBack =
  (_navigator: BackNavigator): (() => void) =>
  () =>
    undefined;
