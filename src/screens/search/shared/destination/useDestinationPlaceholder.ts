import { useLocale } from '@/content/useLocale';
import { isProdEnvironment } from '@/services/environments/environments';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

/** What stands where no destination is chosen yet. Test environments also show their name, so that nobody mixes them up. */
export function useDestinationPlaceholder() {
  const { t } = useLocale();
  const environment = useAppSelector(selectEnvironment);
  return {
    placeholder: t('book.search.destinationPlaceholder'),
    environmentLabel: isProdEnvironment(environment) ? undefined : environment,
  };
}
