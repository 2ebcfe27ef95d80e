import { NoConnection } from '@/components/NoConnection/NoConnection';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { useLocale } from '@/content/useLocale';
import { useIsOnline } from '@/store/useIsOnline';

/** Takes the place of a page that didn't come. */
export function PageTrouble({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  if (!useIsOnline()) return <NoConnection onRetry={onRetry} />;
  return (
    <TroubleMessage
      description={t('sso.resumeFailure.message')}
      remedy={{ label: t('common.retry'), onPress: onRetry }}
      title={t('sso.resumeFailure.title')}
    />
  );
}
