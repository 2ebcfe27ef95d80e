import type { BarclaysApplyWebViewParams } from '@/navigation/bookingParams';
import { parseUrl } from '@/platform/links/parseUrl';

export const BARCLAYS_BRIDGE_STORAGE_PREFIX = 'creditCardOfferApplication:';

/** Texts within a script, with nothing in them that could end it. */
const write = (value: string): string => JSON.stringify(value).replaceAll('<', String.raw`\u003c`);

/**
 * Leaves the hand-off in the storage of the application's site and of no other: it says who the guest is and where they
 * live. The site may lead on to another path, such as that of a language. A page can read it once each time it loads, and
 * it never outlives the page.
 *
 * A page that the app has written into a frame has no address of its own; its base address is that of the company's page.
 */
export const writeHandoffScript = ({ bridgeUrl, stateId, handoff }: BarclaysApplyWebViewParams): string => `
(() => {
  try {
    const { origin } = location.protocol === 'about:' ? new URL(document.baseURI) : location;
    if (origin !== ${write(parseUrl(bridgeUrl)?.origin ?? '')}) return;
    const key = ${write(BARCLAYS_BRIDGE_STORAGE_PREFIX + stateId)};
    const forget = () => localStorage.removeItem(key);
    localStorage.setItem(key, ${write(JSON.stringify(handoff))});
    window.addEventListener('pagehide', forget);
    const storage = localStorage instanceof Storage ? Storage.prototype : localStorage;
    const read = storage.getItem;
    storage.getItem = function (name) {
      const value = read.call(this, name);
      if (String(name) === key && this === localStorage) forget();
      return value;
    };
  } catch {}
})();
true;`;

/** For a page that closes before it has read the hand-off. */
export const writeHandoffRemoval = (stateId: string): string =>
  `try { localStorage.removeItem(${write(BARCLAYS_BRIDGE_STORAGE_PREFIX + stateId)}); } catch {}\ntrue;`;
