import { useCredentials } from '@/auth/useCredentials';
import { restartOtherTabs } from '@/navigation/resets';
import type { Environment } from '@/services/environments/environments';
import { clearAllCaches } from '@/store/cacheMaintenance';
import { useAppDispatch } from '@/store/hooks';
import { setEnvironment } from '@/store/slices/appSlice';

/**
 * Signs the member out and takes the app to another environment, also when it is the present one. Of the old one nothing
 * remains: the HTTP clients and the slices change with the setting, the caches are emptied, and hidden screens, which may
 * hold a stay or an offer among their parameters, begin anew.
 */
export function useSwitchEnvironment() {
  const dispatch = useAppDispatch();
  const { logout } = useCredentials();
  return async (environment: Environment): Promise<void> => {
    await logout(); // the screens are a guest's by then, and ask anew as such
    dispatch(setEnvironment(environment));
    clearAllCaches().catch(() => undefined); // pictures that can't be deleted keep nobody from going on
    restartOtherTabs();
  };
}
