import { StyleSheet } from 'react-native';

import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { resetForceUpdate, selectIsForceUpdateTried } from '@/store/slices/forceUpdateSlice';

import { ForceUpdateBaseModal } from './ForceUpdateBaseModal';
import { ForceUpdateHardBlockModalIds } from './ForceUpdateIds';
import { useOpenUpdate } from './useOpenUpdate';

/** The app can't be used before it is updated. Only testers get out: this covers the developer menu too. */
export function ForceUpdateHardBlockModal() {
  const { t } = useLocale();
  const openUpdate = useOpenUpdate();
  const dispatch = useAppDispatch();
  const isTried = useAppSelector(selectIsForceUpdateTried);
  return (
    <ForceUpdateBaseModal
      body={t('forceUpdate.hardBlock.body')}
      testID={ForceUpdateHardBlockModalIds.forceUpdateHardBlockModal}
      title={t('forceUpdate.hardBlock.title')}
    >
      {() => (
        <>
          <ZANDButton
            fullWidth
            label={t('forceUpdate.hardBlock.ctaLabel')}
            onPress={openUpdate}
            testID={ForceUpdateHardBlockModalIds.forceUpdateHardBlockCta}
          />
          {isTried && (
            <ZANDTextLink
              containerStyle={styles.reset}
              label="Reset All"
              onPress={() => dispatch(resetForceUpdate())}
            />
          )}
        </>
      )}
    </ForceUpdateBaseModal>
  );
}

const styles = StyleSheet.create({ reset: { minHeight: 44 } });
