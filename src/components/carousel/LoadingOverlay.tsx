import { useLocale } from '@/content/useLocale';

import { CameraPanel } from './CameraPanel';

/** Covers a result card's slide until its picture is there. */
export function LoadingOverlay({ testID, index }: { testID: string; index: number }) {
  const { t } = useLocale();
  return (
    <CameraPanel
      iconTestID={`${testID}-item-loading-icon-${index}`}
      textTestID={`${testID}-item-loading-text-${index}`}
      words={t('common.loading')}
    />
  );
}
