/*
 * Shows the special rates in a bottom sheet and joins three hooks: one holds the choice and
 * applies it, one moves the focus and scrolls, one tells whether the keyboard is up. A press on a
 * rate changes only the working copy; the footer's button stores it. The cancel link calls
 * `onClose` directly, while the sheet's own report of its closing goes through
 * `handleBottomSheetClose`, which also clears the sheet's toast.
 */
import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { useLocale } from '@/content/useLocale';
import { useIsKeyboardVisible } from '@/platform/keyboard/useIsKeyboardVisible';
import { SheetTextField } from '@/platform/sheetTextField/SheetTextField';

import { SheetHeader } from './SheetHeader';
import { SpecialRatesContent } from './SpecialRatesContent';
import { SpecialRatesIds } from './SpecialRatesIds';
import { useCodeFocus } from './useCodeFocus';
import { useSpecialRatesBottomSheet } from './useSpecialRatesBottomSheet';

interface SpecialRatesBottomSheetProps {
  /** `present()` opens the sheet, `dismiss()` closes it. */
  ref?: Ref<BottomSheetModal>;
  /** Dismisses the sheet and takes `mustReset` back. It is called again once the sheet has gone. */
  onClose: () => void;
  /** True while the sheet is open: it then begins with the rate that is stored. */
  mustReset: boolean;
}

/**
 * A constant outside the component, so that each render hands the sheet the same array.
 */
const SNAP_POINTS = ['90%'];

/** The pricing calendar's special rate, chosen over the screen that shows its prices. */
export function SpecialRatesBottomSheet({ ref, onClose, mustReset }: SpecialRatesBottomSheetProps) {
  const { t } = useLocale();
  // While the keyboard is up the footer is left out and its height goes to the list. The apply
  // button is therefore out of reach until the keyboard has gone.
  const { isKeyboardVisible } = useIsKeyboardVisible();
  // The names taken out here serve the sheet itself. The rest goes on as `content`, so a value
  // added to the hook's result also reaches `SpecialRatesContent`.
  const { btnDisabled, handleApply, handleBottomSheetClose, selectedRate, ...content } = useSpecialRatesBottomSheet(
    onClose,
    mustReset,
  );
  // Comes after the hook above because it needs the selected rate. `scrollViewRef` belongs to the
  // sheet's list; `field` carries `codeInputRef` and `onFocus` down to the code field.
  const { scrollViewRef, ...field } = useCodeFocus(selectedRate?.rateType, mustReset);
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={t('book.specialRates.title')}
      enablePanDownToClose
      headerComponent={<SheetHeader onCancel={onClose} />}
      hideBlurButton
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      onClose={handleBottomSheetClose}
      ref={ref}
      snapPoints={SNAP_POINTS}
    >
      <BottomSheetScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="always"
        ref={scrollViewRef}
        style={styles.list}
      >
        <SpecialRatesContent {...content} {...field} codeInput={SheetTextField} />
      </BottomSheetScrollView>
      {!isKeyboardVisible && (
        <FormFooter
          disabled={btnDisabled}
          label={t('book.specialRates.apply')}
          onPress={handleApply}
          testID={SpecialRatesIds.applyButton}
        />
      )}
    </ZANDBottomSheet.Modal>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  content: { ...formColumn, padding: theme.spacing.md },
});
