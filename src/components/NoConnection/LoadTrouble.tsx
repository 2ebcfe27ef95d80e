import { useLocale } from '@/content/useLocale';
import { useIsOnline } from '@/store/useIsOnline';

import { NoConnection } from './NoConnection';
import { TroubleMessage, type TroubleMessageProps } from './TroubleMessage';

interface LoadTroubleProps extends Pick<TroubleMessageProps, 'title' | 'wayOut' | 'testID'> {
  onRetry: () => void;
}

/** Takes the place of what couldn't be asked for: nobody knows yet whether there is any. */
export function LoadTrouble({ title, onRetry, ...props }: LoadTroubleProps) {
  const { t } = useLocale();
  if (!useIsOnline()) return <NoConnection {...props} onRetry={onRetry} />;
  const remedy = { label: t('common.retry'), onPress: onRetry };
  return <TroubleMessage {...props} description={t('common.errorMessage')} remedy={remedy} title={title} />;
}
