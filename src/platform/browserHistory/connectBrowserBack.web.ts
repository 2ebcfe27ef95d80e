import type { BackNavigator } from './types';

const GUARD = 'zandoro-back';
const isGuarded = () => window.history.state === GUARD;

/**
 * Makes the browser's Back leave the screen instead of the page. While there is a screen to go back to, one entry of ours
 * lies on top of the browser's history: Back takes it away, and the app goes back and lays it there again.
 */
export function connectBrowserBack(navigator: BackNavigator): () => void {
  const guard = () => {
    if (navigator.canGoBack() && !isGuarded()) window.history.pushState(GUARD, '');
  };
  const onBack = () => {
    if (isGuarded()) return; // the browser's Forward
    if (!navigator.canGoBack()) {
      window.history.back();
      return;
    }
    navigator.goBack();
    guard(); // also when the screen has refused to close
  };

  const unsubscribe = navigator.addListener('state', guard);
  window.addEventListener('popstate', onBack);
  return () => {
    unsubscribe();
    window.removeEventListener('popstate', onBack);
  };
}
