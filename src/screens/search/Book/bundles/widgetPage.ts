import { settings } from '@/platform/settings/settings';

import type { TravelBundleTabKey } from './travelBundleTabs';

const WIDGET_SCRIPT_FILENAME = 'app.umd.js';
const WIDGET_CSS_FILENAME = 'zandoro-react-widget.css';
const DEFAULT_TABS_NAVIGATION_ORDER = 'hotel_flights,cruises,all_inclusive,flights,cars,activities,transfers';

const { stylesHost, filesHost } = settings.webFonts;

/** The app has its own bar of categories, so the widget's is hidden: inside its shadow root, as soon as there is one. */
const tabStripHider = `
(function hideTabs() {
  var widget = document.querySelector('zandoro-search-widget');
  var root = widget && widget.shadowRoot;
  if (!root) return setTimeout(hideTabs, 100);
  if (root.getElementById('zan-hide-widget-tabs')) return;
  var style = document.createElement('style');
  style.id = 'zan-hide-widget-tabs';
  style.textContent = '.MuiTabs-root { display: none !important; }';
  root.appendChild(style);
})();`;

const escapeAttribute = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Joined to the host, a path without its slash would name another one: "https://zandoro.example" + ".other.example". */
export const isWidgetPath = (path: string): boolean => path.startsWith('/');

interface WidgetPage {
  activeTab: TravelBundleTabKey;
  language: string;
  /** The company's web service host, which serves the script. */
  endpoint: string;
  scriptPath: string;
  /** Makes the page differ from the one that failed. */
  retryCount: number;
}

/** The page around the partner's search form. Without a script there is none. */
export function buildWidgetHtml({ activeTab, language, endpoint, scriptPath, retryCount }: WidgetPage): string {
  if (!isWidgetPath(scriptPath)) return '';
  const scriptUrl = escapeAttribute(endpoint + scriptPath);
  const stylesUrl = escapeAttribute(endpoint + scriptPath.replace(WIDGET_SCRIPT_FILENAME, WIDGET_CSS_FILENAME));
  return `<!DOCTYPE html>
<html lang="${escapeAttribute(language)}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<!-- retry-nonce: ${retryCount} -->
<link rel="preconnect" href="${stylesHost}">
<link rel="preconnect" href="${filesHost}" crossorigin>
<link rel="stylesheet" href="${stylesHost}/css2?family=Montserrat:wght@400;500;600;700&amp;display=swap">
</head>
<body>
<zandoro-search-widget
  tabs-navigation-order="${DEFAULT_TABS_NAVIGATION_ORDER}"
  active-tab-item="${activeTab}"
  open-search-results-in-new-tab="false"
  locale="${escapeAttribute(language.toLowerCase())}"
  css-file-url="${stylesUrl}"
></zandoro-search-widget>
<script src="${scriptUrl}"></script>
<script>${tabStripHider}</script>
</body>
</html>`;
}
