import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { theme } from '@/components/theme/theme';
import { ZANDBlurButton } from '@/components/ZANDBlurButton/ZANDBlurButton';
import { useLocale } from '@/content/useLocale';
import { StatusBar } from '@/platform/statusBar/StatusBar';

import { SheetContent } from './SheetContent';
import { SheetBackdrop, SheetBackground, SheetFrame } from './sheetParts';
import { useSheetHandle } from './useSheetHandle';

export type ZANDBottomSheetModalProps = Omit<BottomSheetModalProps, 'children'> & {
  /** Opens and closes the sheet: `present()`, `dismiss()`. */
  ref?: Ref<BottomSheetModal>;
  children?: ReactNode;
  /** Called by the close button, and once the sheet has gone, unless there is an `onDismiss` for that. */
  onClose?: () => void;
  closeButtonAccessibilityLabel?: string;
  closeButtonTestID?: string;
  /** Draws the close button in the handle's place when there is no `headerComponent`. */
  closeButtonHeader?: boolean;
  /** Takes the handle's place. */
  headerComponent?: ReactNode;
  /** Names the sheet to screen readers. */
  bottomSheetAccessibilityTitle?: string;
  hideBlurButton?: boolean;
};

const DEFAULT_SNAP_POINTS = ['93%'];

/** A sheet that comes up over the screen, with a close button unless it brings its own header. */
export function ZANDBottomSheetModal({
  ref,
  children,
  snapPoints = DEFAULT_SNAP_POINTS,
  onClose,
  onDismiss = onClose,
  closeButtonAccessibilityLabel,
  closeButtonTestID,
  closeButtonHeader = true,
  headerComponent,
  bottomSheetAccessibilityTitle = '',
  hideBlurButton = false,
  enableDynamicSizing = false,
  ...props
}: ZANDBottomSheetModalProps) {
  const { t } = useLocale();
  const { sheet, handleDismissed } = useSheetHandle(ref, onDismiss);
  const label = t('components.zandBottomSheet.accessibilityLabel', { title: bottomSheetAccessibilityTitle }).trim();

  const renderCloseButton = () => (
    <ZANDBlurButton
      accessibilityLabel={closeButtonAccessibilityLabel ?? t('common.close')}
      icon="close"
      iconHeight={24}
      iconStroke="white"
      iconWidth={24}
      onPress={onClose}
      testID={closeButtonTestID}
    />
  );
  const hasHeaderButton = !headerComponent && closeButtonHeader;
  const renderHandle = () => headerComponent ?? (closeButtonHeader ? renderCloseButton() : null);

  return (
    <BottomSheetModal
      accessibilityLabel={label}
      accessibilityRole="none"
      accessible={false}
      backdropComponent={SheetBackdrop}
      backgroundComponent={SheetBackground}
      containerComponent={SheetFrame}
      enableContentPanningGesture={false}
      enableDismissOnClose
      enableDynamicSizing={enableDynamicSizing}
      handleComponent={renderHandle}
      onDismiss={handleDismissed}
      ref={sheet}
      snapPoints={snapPoints}
      style={styles.sheet}
      {...props}
    >
      <SheetContent label={label} style={!enableDynamicSizing && styles.content}>
        <StatusBar style="light" />
        {/* One close button is enough: the handle's lies in the same place. */}
        {!hideBlurButton && !hasHeaderButton && renderCloseButton()}
        <ErrorBoundary>{children}</ErrorBoundary>
      </SheetContent>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: theme.cornerRadius.lg,
    borderTopRightRadius: theme.cornerRadius.lg,
    overflow: 'hidden',
  },
  content: { flex: 1 },
});
