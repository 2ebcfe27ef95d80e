import { openAuthSessionAsync } from 'expo-web-browser';

import { settings } from '@/platform/settings/settings';

import type { GetReturnAddress, OpenAuthPage } from './types';

/** Whoever can press again later has lost the page, and hears that the phone refuses another. */
const DOUBLE_PRESS_MS = 45_000;

let openedAt = -Infinity;

/** Phones refuse a second page. Whoever has pressed twice has the first one, and no trouble to hear of. */
export const openAuthPage: OpenAuthPage = async (makeAddress, returnAddress) => {
  if (Date.now() - openedAt < DOUBLE_PRESS_MS) return { type: 'closed' };
  openedAt = Date.now();
  try {
    const result = await openAuthSessionAsync(await makeAddress(), returnAddress, { createTask: false });
    return result.type === 'success' ? { type: 'returned', address: result.url } : { type: 'closed' };
  } finally {
    openedAt = -Infinity;
  }
};

/**
 * An iPhone closes the page when the app opens one that fills the screen. Nobody hears of that, and no other sign-in opens
 * until the app starts anew. Android closes it when a guest comes back by a link, and another opens only after that.
 */
export const isAboveTheApp: boolean = true;

/** The identity provider knows these addresses by heart; the sandbox knows those of the test build. */
export const getReturnAddress: GetReturnAddress = (scheme, domain) => {
  const isSandbox = domain.includes('sb');
  return `${scheme}://${domain}/android/${settings.storeIds.android}${isSandbox ? '.rqa' : ''}/callback`;
};
