import type { PageNavigator } from './types';

const GUARD = 'zandoro-back';
const isGuarded = () => window.history.state === GUARD;

/** Asks whatever lies over the screen to close, as a press of Escape does. False when nothing does. */
function closeTopDialog(): boolean {
  const dialog = [...document.querySelectorAll('[aria-modal="true"], dialog[open]')].at(-1);
  // The browser's own dialogs hear of a real key only, then say "cancel".
  const isNative = dialog instanceof HTMLDialogElement;
  const press = ['keydown', 'keyup'].map((type) => new KeyboardEvent(type, { key: 'Escape', bubbles: true }));
  for (const event of isNative ? [new Event('cancel')] : press) dialog?.dispatchEvent(event);
  return dialog !== undefined;
}

/**
 * Makes the browser's Back close the open dialog or leave the screen instead of the page. While there is a screen to go back to, one entry of ours
 * lies on top of the browser's history: Back takes it away, and the app goes back and lays it there again.
 */
export function connectBrowserBack(navigator: PageNavigator): () => void {
  const guard = () => {
    if (navigator.canGoBack() && !isGuarded()) window.history.pushState(GUARD, '');
  };
  const onBack = () => {
    if (isGuarded()) return; // the browser's Forward
    if (!navigator.canGoBack()) {
      window.history.back();
      return;
    }
    if (!closeTopDialog()) navigator.goBack();
    guard(); // also when the screen has refused to close
  };

  const unsubscribe = navigator.addListener('state', guard);
  window.addEventListener('popstate', onBack);
  return () => {
    unsubscribe();
    window.removeEventListener('popstate', onBack);
  };
}
