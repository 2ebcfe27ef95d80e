import { connectBrowserBack } from './browserBack';
import { pressLinksByKey } from './linkKeys';
import { followScreens } from './screenFocus';
import { repeatScrollPlaces } from './scrollPlaces';
import { ignoreSecondTaps } from './secondTaps';
import type { PageNavigator } from './types';

/** To a browser all screens are one page: this makes its Back, its focus, its taps, its keys and its lists go by screens. */
export function connectBrowserPage(navigator: PageNavigator): () => void {
  const endings = [
    connectBrowserBack(navigator),
    followScreens(navigator),
    ignoreSecondTaps(),
    pressLinksByKey(),
    repeatScrollPlaces(),
  ];
  return () => endings.forEach((end) => end());
}
