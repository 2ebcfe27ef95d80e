import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { ForceUpdateBaseModal } from './ForceUpdateBaseModal';
import { ForceUpdateHardBlockModalIds } from './ForceUpdateIds';
import { useOpenUpdate } from './useOpenUpdate';

/** The app can't be used before it is updated: nothing puts this away. */
export function ForceUpdateHardBlockModal() {
  const { t } = useLocale();
  const openUpdate = useOpenUpdate();
  return (
    <ForceUpdateBaseModal
      body={t('forceUpdate.hardBlock.body')}
      testID={ForceUpdateHardBlockModalIds.forceUpdateHardBlockModal}
      title={t('forceUpdate.hardBlock.title')}
    >
      {() => (
        <ZANDButton
          fullWidth
          label={t('forceUpdate.hardBlock.ctaLabel')}
          onPress={openUpdate}
          testID={ForceUpdateHardBlockModalIds.forceUpdateHardBlockCta}
        />
      )}
    </ForceUpdateBaseModal>
  );
}
