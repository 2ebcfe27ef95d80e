import { openUrl } from '@/platform/links/links';
import { useAppSelector } from '@/store/hooks';
import { selectForceUpdateConfig } from '@/store/slices/forceUpdateSlice';

import { getBuiltInEntry } from './checkForceUpdate';

/** Opens the app's page in the store. An address that is not https, or can't be opened, leaves the modal as it is. */
export function useOpenUpdate() {
  const address = useAppSelector(selectForceUpdateConfig)?.notificationCTAURL || getBuiltInEntry()?.notificationCTAURL;
  return () => {
    if (address?.startsWith('https://')) openUrl(address).catch(() => undefined);
  };
}
