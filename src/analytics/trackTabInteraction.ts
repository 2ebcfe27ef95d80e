import { createNavigationSelectionData, createPageViewData } from './events/navigationEvents';
import { getTabKeyFromScreen, type TabKey } from './pages/getTabKeyFromScreen';
import { dispatchEvent } from './useAnalytics';

interface Options {
  /** Whether the choice of the tab is reported, and not only its page. */
  emitNavigationSelection?: boolean;
}

/** Reports that a tab shows; `screen` is its route or the content platform's id of it. */
export function trackTabInteraction(
  screen: string,
  previousTabKey?: TabKey | null,
  { emitNavigationSelection = true }: Options = {},
): void {
  const tabKey = getTabKeyFromScreen(screen);
  if (!tabKey) {
    console.warn(`Analytics: Unknown screen key: ${screen}`);
    return;
  }
  if (tabKey === previousTabKey) return;
  if (emitNavigationSelection) dispatchEvent(createNavigationSelectionData(tabKey));
  dispatchEvent(createPageViewData(tabKey));
}
