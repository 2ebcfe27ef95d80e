import { useSheetClosing } from '@/navigation/openSheets';

import { usePendingDeepLink } from '../handling/usePendingDeepLink';
import { useDeepLinkAuthFlow } from './useDeepLinkAuthFlow';

/** Listens for links as long as the app runs. Shows nothing. */
export function DeepLinkHandler() {
  useSheetClosing();
  usePendingDeepLink();
  useDeepLinkAuthFlow();
  return null;
}
