import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

interface ProfileSheetProps {
  ref?: Ref<BottomSheetModal>;
  title: string;
  titleTestID: string;
  /** Of the screen: "50%". */
  height: string;
  closeButton: { label: string; onPress: () => void; testID: string };
  /** The sheet has gone, whatever closed it. */
  onClose?: () => void;
  children: ReactNode;
}

/** A sheet over the profile: the way out above, then what it is about. */
export function ProfileSheet({ ref, title, titleTestID, height, closeButton, onClose, children }: ProfileSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const header = (
    <View style={styles.header}>
      <ZANDTextLink
        {...closeButton}
        accessibilityLabel={closeButton.label}
        containerStyle={styles.close}
        textColor={color.foreground.brand.link}
      />
    </View>
  );
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={title}
      enablePanDownToClose
      headerComponent={header}
      hideBlurButton
      onClose={onClose}
      ref={ref}
      snapPoints={[height]}
    >
      <BottomSheetScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.base }]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <ZANDText accessibilityRole="header" style={styles.title} testID={titleTestID}>
          {title}
        </ZANDText>
        {children}
      </BottomSheetScrollView>
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', paddingHorizontal: spacing.base },
  close: { minHeight: spacing['5xl'] },
  content: { ...formColumn, gap: spacing.base, paddingHorizontal: spacing.base },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.xxl,
  },
});
