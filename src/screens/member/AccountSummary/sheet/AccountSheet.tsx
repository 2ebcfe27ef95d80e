import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

interface AccountSheetProps {
  ref: RefObject<BottomSheetModal | null>;
  title: string;
  /** Of the screen: "50%". */
  height: string;
  /** Called by the button alone, not when the guest drags the sheet down. */
  onClosePress?: () => void;
  children: ReactNode;
}

/** A sheet over the account's first page, with its title between the edges. */
export function AccountSheet({ ref, title, height, onClosePress, children }: AccountSheetProps) {
  const { t } = useLocale();
  const close = () => {
    onClosePress?.();
    ref.current?.dismiss();
  };
  const header = (
    <View style={styles.header}>
      <View style={styles.side}>
        <ZANDTextLink accessibilityLabel={t('common.close')} label={t('common.close')} onPress={close} />
      </View>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
      <View style={[styles.side, styles.spacer]} />
    </View>
  );
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={title}
      enablePanDownToClose
      headerComponent={header}
      hideBlurButton
      ref={ref}
      snapPoints={[height]}
    >
      {children}
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.xs,
    minHeight: spacing['5xl'],
    paddingHorizontal: spacing.base,
  },
  // Both sides are equally wide, so that the title stands in the middle.
  side: { alignItems: 'flex-start', width: 70 },
  // A long title needs the room more.
  spacer: { flexShrink: 1 },
  title: {
    ...typography.text.labelLarge,
    color: color.foreground.default.secondary,
    flexGrow: 1,
    flexShrink: 1,
    textAlign: 'center',
  },
});
