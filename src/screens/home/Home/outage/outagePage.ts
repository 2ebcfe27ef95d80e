import { sanitizeWebViewHtml } from '@/components/richText/sanitizeHtml';
import { resolveLink } from '@/content/markup/resolveLink';

/** The page may run no script and load nothing, whatever editors or others write into it. */
const POLICY = "default-src 'none'; style-src 'unsafe-inline'";

const STYLE = `
* { box-sizing: border-box; margin: 0; padding: 0; }
body {
  background: transparent; color: #fff; font: 14px/20px Montserrat, sans-serif; letter-spacing: -0.01em;
  text-align: center; -webkit-text-size-adjust: none; text-size-adjust: none;
}
a { color: #fff; text-decoration: underline; }
ul, ol { display: inline-block; padding-left: 1.2em; text-align: left; }
sub, sup { font-size: 0.75em; }`;

/** A page that the app writes has no address of its own, so its links must name their host. */
const completeLinks = (html: string): string =>
  html.replaceAll(/(<a href=")([^"]*)/g, (_, start: string, address: string) => start + (resolveLink(address) ?? ''));

/** An outage's message as a page for the web view. */
export const writeOutagePage = (message: string): string => `<!doctype html><html><head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
<meta http-equiv="Content-Security-Policy" content="${POLICY}">
<style>${STYLE}</style>
</head><body>${completeLinks(sanitizeWebViewHtml(message))}</body></html>`;

/**
 * Tells the app how high the message is, at first and after every change. Browsers may lay a page out only after it has
 * loaded, so the observer tells when. Old phones' web views lack it, and have laid the page out by then.
 */
export const INJECTED_HEIGHT_SCRIPT = `
const tellHeight = () =>
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'height', value: document.body.scrollHeight }));
if (window.ResizeObserver) new ResizeObserver(tellHeight).observe(document.body);
else tellHeight();
true;`;

/** Nothing for a message that tells no height. */
export function readHeight(text: string): number | undefined {
  try {
    const { type, value } = JSON.parse(text) as { type?: unknown; value?: unknown };
    return type === 'height' && typeof value === 'number' ? Math.ceil(value) : undefined;
  } catch {
    return undefined;
  }
}
