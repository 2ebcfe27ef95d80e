/** What a page in the frame tells the app. */
export type PageNotice =
  | { kind: 'message'; data: string }
  | { kind: 'loaded'; title: string }
  /** A link or a form leads on. */
  | { kind: 'open'; uri: string; method?: 'POST'; body?: string }
  | { kind: 'storage'; area: StorageArea; items: Record<string, string> };

export type StorageArea = 'localStorage' | 'sessionStorage';
export type PageStorage = Record<StorageArea, Record<string, string>>;

/** What the app tells the page: run this script, or receive this text. */
export type PageOrder = { script: string } | { text: string };

export interface BridgeSettings {
  /** Proves to the app that the page is the one it wrote. */
  key: string;
  appOrigin: string;
  storage: PageStorage;
  /** Runs before the page's own scripts. */
  firstScript?: string;
  /** Runs when the page has loaded. */
  lastScript?: string;
}

/**
 * Runs first in every page that the app writes into the frame. Such a page is a stranger to the app's own origin, so it
 * can't touch the app's storage: it gets one that lasts as long as the web view. It talks over a channel of its own, which
 * ends with the page.
 */
const bridge = `
(({ key, appOrigin, storage, firstScript, lastScript }) => {
  const { port1: port, port2 } = new MessageChannel();
  const run = (0, eval);
  // Phones ask no page whether it allows their scripts. Here its policy would refuse one that is written later.
  const finish = new Function(lastScript ?? '');
  window.ReactNativeWebView = { postMessage: (data) => port.postMessage({ kind: 'message', data: String(data) }) };

  for (const area of ['localStorage', 'sessionStorage']) {
    const items = new Map(Object.entries(storage[area]));
    const keep = () => port.postMessage({ kind: 'storage', area, items: Object.fromEntries(items) });
    const value = {
      get length() { return items.size; },
      key: (index) => [...items.keys()][index] ?? null,
      getItem: (name) => items.get(String(name)) ?? null,
      setItem: (name, text) => { items.set(String(name), String(text)); keep(); },
      removeItem: (name) => { items.delete(String(name)); keep(); },
      clear: () => { items.clear(); keep(); },
    };
    Object.defineProperty(window, area, { value });
  }

  port.onmessage = ({ data: order }) => {
    if ('script' in order) run(order.script);
    else document.dispatchEvent(new MessageEvent('message', { data: order.text, bubbles: true }));
  };

  window.addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    const place = link.getAttribute('href');
    if (place.startsWith('#')) document.getElementById(place.slice(1))?.scrollIntoView();
    else port.postMessage({ kind: 'open', uri: link.href });
  });
  window.addEventListener('submit', (event) => {
    if (event.defaultPrevented) return;
    event.preventDefault();
    const { action, method } = event.target;
    const body = new URLSearchParams(new FormData(event.target, event.submitter)).toString();
    if (method === 'post') port.postMessage({ kind: 'open', uri: action, method: 'POST', body });
    else port.postMessage({ kind: 'open', uri: action.split('?')[0] + '?' + body });
  });
  window.addEventListener('load', () => {
    port.postMessage({ kind: 'loaded', title: document.title });
    finish();
  });

  window.parent.postMessage(key, appOrigin, [port2]);
  try { if (firstScript) run(firstScript); } catch (failure) { console.error(failure); }
})`;

/** The bridge as the script of one page. Nothing in the settings can end the script element early. */
export const writeBridge = (settings: BridgeSettings): string =>
  `<script>${bridge}(${JSON.stringify(settings).replaceAll('<', String.raw`\u003c`)})</script>`;
