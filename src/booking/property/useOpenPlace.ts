import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { mapUtils } from '@/platform/maps/mapUtils';

type Operation = 'openMap' | 'openMapWithFallback';

/** Opens a place outside the app, and tells the guest when the device can't. */
export function useOpenPlace() {
  const { t } = useLocale();
  const openWith = (operation: Operation) => async (place: Parameters<(typeof mapUtils)[Operation]>[0]) => {
    const hasOpened = await mapUtils[operation](place);
    if (!hasOpened) showAlert(t('sso.resumeFailure.title'), t('sso.resumeFailure.message'));
  };
  return { openMap: openWith('openMap'), openMapWithFallback: openWith('openMapWithFallback') };
}
