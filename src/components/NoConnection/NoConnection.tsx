import { useLocale } from '@/content/useLocale';

import { TroubleMessage, type TroubleMessageProps } from './TroubleMessage';

interface NoConnectionProps extends Pick<TroubleMessageProps, 'wayOut' | 'testID'> {
  /** Missing where the app tries again by itself. */
  onRetry?: () => void;
}

/** What a guest without a network sees, whatever it is that couldn't be loaded. */
export function NoConnection({ onRetry, ...props }: NoConnectionProps) {
  const { t } = useLocale();
  return (
    <TroubleMessage
      {...props}
      description={t('book.search.emptyScreen.noNetworkDescription')}
      remedy={onRetry && { label: t('common.retry'), onPress: onRetry }}
      title={t('book.search.emptyScreen.noNetworkTitle')}
    />
  );
}
