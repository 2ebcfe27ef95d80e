import { useLocale } from '@/content/useLocale';

export function usePickerTexts() {
  const { t } = useLocale();
  return { done: t('common.dropdownDone'), cancel: t('common.dropdownCancel') };
}
