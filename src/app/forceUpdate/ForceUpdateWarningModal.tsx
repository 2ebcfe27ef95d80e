import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ForceUpdateBaseModal } from './ForceUpdateBaseModal';
import { ForceUpdateWarningModalIds } from './ForceUpdateIds';
import { useOpenUpdate } from './useOpenUpdate';

/** An update is due; the guest may put it off until the next check. */
export function ForceUpdateWarningModal() {
  const { t } = useLocale();
  const openUpdate = useOpenUpdate();
  return (
    <ForceUpdateBaseModal
      body={t('forceUpdate.softWarn.body')}
      showCloseButton
      testID={ForceUpdateWarningModalIds.forceUpdateWarningModal}
      title={t('forceUpdate.softWarn.title')}
    >
      {(dismiss) => (
        <>
          <ZANDButton
            fullWidth
            label={t('forceUpdate.softWarn.ctaLabel')}
            onPress={openUpdate}
            testID={ForceUpdateWarningModalIds.forceUpdateWarningCta}
          />
          <Pressable
            accessibilityRole="button"
            hitSlop={theme.spacing.sm}
            onPress={dismiss}
            testID={ForceUpdateWarningModalIds.forceUpdateRemindLater}
          >
            <ZANDText style={styles.later}>{t('forceUpdate.softWarn.remindLater')}</ZANDText>
          </Pressable>
        </>
      )}
    </ForceUpdateBaseModal>
  );
}

const styles = StyleSheet.create({
  later: {
    ...theme.typography.text.label,
    color: theme.color.foreground.brand.link,
    textAlign: 'center',
  },
});
