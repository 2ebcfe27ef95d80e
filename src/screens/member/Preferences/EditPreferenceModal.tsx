import { type BottomSheetModal, BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, type RefObject, useState } from 'react';
import { StyleSheet } from 'react-native';

import { MemberLeftError } from '@/auth/session/asMember';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { EditSheetHeader } from '@/components/ZANDBottomSheet/EditSheetHeader';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

import { PreferencesIds } from './PreferencesIds';

interface EditPreferenceModalProps {
  /** `present()` opens the sheet, `dismiss()` closes it. */
  ref: RefObject<BottomSheetModal | null>;
  title: string;
  /** The choices, which the caller keeps. A text field among them is a `SheetTextField`, or the keyboard covers it. */
  children: ReactNode;
  /** Saves. The sheet then closes, unless this gives `false` or fails. */
  onApply: () => unknown;
  onClearAll: () => void;
  /** The sheet has gone, whatever closed it. */
  onClose?: () => void;
  isApplyDisabled?: boolean;
  /** Of the screen: "90%". */
  height?: string;
  scrollViewRef?: Ref<BottomSheetScrollViewMethods>;
}

/** The sheet in which a section's choices are changed. Nothing counts before it is applied. */
export function EditPreferenceModal(props: EditPreferenceModalProps) {
  const { ref, title, children, onApply, onClearAll, onClose, isApplyDisabled, height = '90%', scrollViewRef } = props;
  const { t } = useLocale();
  const [isApplying, setIsApplying] = useState(false);
  const close = () => ref.current?.dismiss();

  const apply = async () => {
    setIsApplying(true);
    try {
      if ((await onApply()) !== false) close();
    } catch (failure) {
      if (!(failure instanceof MemberLeftError))
        showAlert(t('preferences.error.title'), t('preferences.error.message'));
    }
    setIsApplying(false);
  };

  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={title}
      headerComponent={
        <EditSheetHeader
          cancel={{
            label: t('common.cancel'),
            onPress: close,
            disabled: isApplying,
            testID: PreferencesIds.editModalCancelButton,
          }}
          clearAll={{
            label: t('preferences.clearAll'),
            onPress: onClearAll,
            disabled: isApplying,
            testID: PreferencesIds.editModalClearAllButton,
          }}
          title={title}
        />
      }
      hideBlurButton
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      onClose={onClose}
      ref={ref}
      snapPoints={[height]}
    >
      <BottomSheetScrollView
        contentContainerStyle={styles.content}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        ref={scrollViewRef}
        showsVerticalScrollIndicator={false}
        // What is ticked while the choices are on their way would be lost.
        style={[styles.body, isApplying && styles.resting]}
      >
        {children}
      </BottomSheetScrollView>
      <FormFooter
        accessibilityLabel={t('preferences.apply')}
        accessibilityState={{ busy: isApplying }}
        disabled={isApplyDisabled || isApplying}
        label={t('preferences.apply')}
        onPress={apply}
        testID={PreferencesIds.editModalApplyButton}
      >
        {isApplying ? <LoadingSpinner testID={PreferencesIds.editModalApplySpinner} variant="dark" /> : undefined}
      </FormFooter>
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  body: { backgroundColor: color.background.default.subtle, flex: 1 },
  resting: { pointerEvents: 'none' },
  content: { ...formColumn, gap: spacing.base, padding: spacing.base },
});
