import { connectBrowserBack } from './browserBack';
import { pressLinksByKey } from './linkKeys';
import { followScreens } from './screenFocus';
import { ignoreSecondTaps } from './secondTaps';
import type { PageNavigator } from './types';

/** To a browser all screens are one page: this makes its Back, its focus, its taps and its keys go by screens. */
export function connectBrowserPage(navigator: PageNavigator): () => void {
  const endings = [connectBrowserBack(navigator), followScreens(navigator), ignoreSecondTaps(), pressLinksByKey()];
  return () => endings.forEach((end) => end());
}
