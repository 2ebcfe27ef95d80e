/*
 * Builds a hotel's address on the current environment's endpoint and hands it, inside a translated
 * message, to the platform's share sheet.
 */
import { useLocale } from '@/content/useLocale';
import { share } from '@/platform/share/share';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { buildPropertyShareUrl, type SharedProperty, type SharedSearch } from './propertyShare';

/** Opens the share sheet with a hotel's web address. */
export function usePropertyShare() {
  const { t } = useLocale();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  return {
    share: (property: SharedProperty & { city?: string | null }, search?: SharedSearch) => {
      const fullUrl = buildPropertyShareUrl(property, endpoint, search);
      // The promise of `share` is returned as it is, so its outcome or failure reaches the caller.
      return share({ message: t('common.shareProperty.message', { propertyCity: property.city ?? '', fullUrl }) });
    },
  };
}
