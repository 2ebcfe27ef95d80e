import { listTabStops } from '../dialog/listTabStops';
import type { PageNavigator } from './types';

/** A screen that knows better where to begin has done so by then. */
const PATIENCE_MS = 100;
/** So often the focus is looked after: a screen's code may still be on its way, and a sheet over it may still be closing. */
const CHECKS = 20;
/** What was used last may have gone, such as a hotel's card over the map: then it was the pin. */
const LONGEST_TRAIL = 5;

const isInSight = (element: Element | null | undefined): boolean => Boolean(element?.getClientRects().length);

/** A field would bring up a phone's keyboard, which nobody asked for. */
const canTakeFocus = (element: HTMLElement | undefined): element is HTMLElement =>
  isInSight(element) && !element?.matches('input, textarea, select');

/**
 * When a screen goes, its focus is lost, and who reads with a screen reader or moves with Tab would begin at the page's
 * start each time. A new screen gets the focus on its first control, which is mostly the way back; a screen that comes
 * back gets it where it was.
 */
export function followScreens(navigator: PageNavigator): () => void {
  const trails = new Map<string, WeakRef<HTMLElement>[]>();
  const getScreen = () => (navigator.isReady() && navigator.getCurrentRoute()?.key) || '';
  let screen = getScreen();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const remember = ({ target }: FocusEvent) => {
    if (!(target instanceof HTMLElement)) return;
    const trail = trails.get(getScreen()) ?? [];
    trails.set(getScreen(), [new WeakRef(target), ...trail].slice(0, LONGEST_TRAIL));
  };
  const giveFocus = (checks: number) => {
    const isLost = document.activeElement === document.body || !isInSight(document.activeElement);
    const used = trails.get(screen)?.map((element) => element.deref()) ?? [];
    const next = isLost ? [...used, ...listTabStops(document.body)].find(canTakeFocus) : undefined;
    if (next) next.focus({ preventScroll: true });
    else if (checks > 1) timer = setTimeout(() => giveFocus(checks - 1), PATIENCE_MS);
  };
  const follow = () => {
    const next = getScreen();
    // Before the guest has done anything, the page begins where pages begin.
    const isFollowed = next !== screen && trails.size > 0;
    screen = next;
    if (!isFollowed) return;
    clearTimeout(timer);
    timer = setTimeout(() => giveFocus(CHECKS), PATIENCE_MS);
  };

  document.addEventListener('focusin', remember);
  const unsubscribe = navigator.addListener('state', follow);
  return () => {
    clearTimeout(timer);
    document.removeEventListener('focusin', remember);
    unsubscribe();
  };
}
