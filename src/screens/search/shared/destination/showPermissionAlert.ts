import type { Translate } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { hasAppSettings, openAppSettings } from '@/platform/links/links';

/** Says what the device must allow first, and leads to where that is set. `key` holds a title and a message. */
export function showPermissionAlert(t: Translate, key: string) {
  const buttons = [
    { text: t('common.cancel'), style: 'cancel' as const },
    { text: t('common.settings'), onPress: () => void openAppSettings() },
  ];
  showAlert(t(`${key}.title`), t(`${key}.message`), hasAppSettings ? buttons : undefined);
}
