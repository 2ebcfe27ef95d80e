import { setFluentAdSuppressedByRoute } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { rootNavigationRef } from './rootNavigationRef';

/** A screen that refuses to be removed, and what lets it go. */
interface HeldScreen {
  /** It waits for the answer to an order, and nothing may take its place before that is there to be read. */
  isSending: boolean;
  release: (leave: () => void) => void;
}

const CHECK_MS = 100;
const READING_MS = 4000;

const heldScreens = new Map<string, HeldScreen>();
let lastAnswerAt = 0;

/** Gives what ends the hold. */
export function holdScreen(routeKey: string, screen: HeldScreen): () => void {
  heldScreens.set(routeKey, screen);
  return () => {
    if (screen.isSending) lastAnswerAt = Date.now();
    if (heldScreens.get(routeKey) === screen) heldScreens.delete(routeKey);
  };
}

/** Also while it is covered. */
export const isHeldScreen = (routeKey: string): boolean => heldScreens.has(routeKey);

/** A covered screen holds nobody. It may be frozen and never say so itself. */
const findHeldScreen = (): HeldScreen | undefined =>
  heldScreens.get((rootNavigationRef.isReady() && rootNavigationRef.getCurrentRoute()?.key) || '');

/**
 * For what comes from outside the app: waits until no order is on its way, and its guest has read what came of it. `since`
 * is when the guest asked for it: an answer that they knew by then holds nobody up.
 */
export async function waitForOrders(since = Date.now()): Promise<void> {
  let end = lastAnswerAt > since ? Date.now() + READING_MS : 0;
  if (!end && !findHeldScreen()?.isSending) return;
  store.dispatch(setFluentAdSuppressedByRoute(true)); // until the next order: it would cover what is to be read
  for (;;) {
    if (findHeldScreen()?.isSending) end = Date.now() + READING_MS;
    else if (Date.now() >= end) return;
    // oxlint-disable-next-line no-await-in-loop
    await new Promise((resolve) => setTimeout(resolve, CHECK_MS));
  }
}

/** Lets the present screen go, so that another may take its place. */
export async function releaseHeldScreen(): Promise<void> {
  const screen = findHeldScreen();
  if (screen) await new Promise<void>((resolve) => screen.release(resolve));
}
