import { type BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { InStayTestIds } from '../InStayTestIds';

/** As high as its words are long. */
const NO_SNAP_POINTS: string[] = [];

interface InStayInfoSheetProps {
  ref?: Ref<BottomSheetModal>;
  title: string;
  description: string;
  /** Also called once the sheet has gone, whatever closed it. */
  onClose: () => void;
  onOkPress?: () => void;
}

/** A short message about the stay. */
export function InStayInfoSheet({ ref, title, description, onClose, onOkPress }: InStayInfoSheetProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const acknowledge = () => {
    onOkPress?.();
    onClose();
  };
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={title}
      enableContentPanningGesture
      enableDynamicSizing
      enablePanDownToClose
      headerComponent={<View style={styles.grabber} />}
      hideBlurButton
      onClose={onClose}
      ref={ref}
      snapPoints={NO_SNAP_POINTS}
    >
      <BottomSheetView
        style={[styles.content, { paddingBottom: Math.max(bottom, 80) }]}
        testID={InStayTestIds.infoSheet}
      >
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
        <ZANDText style={styles.description}>{description}</ZANDText>
        <ZANDButton
          fullWidth={false}
          label={t('stays.inStays.infoSheet.ok')}
          onPress={acknowledge}
          style={styles.ok}
          testID={InStayTestIds.infoSheetOk}
        />
      </BottomSheetView>
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  grabber: {
    alignSelf: 'center',
    backgroundColor: color.labels.tertiary,
    borderRadius: 2.5,
    height: 5,
    marginBottom: spacing['2xl'],
    marginTop: spacing.sm,
    width: 36,
  },
  content: { alignItems: 'center', gap: spacing.md, padding: spacing.md },
  title: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  description: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    paddingHorizontal: 30,
    textAlign: 'center',
  },
  ok: {
    alignSelf: 'stretch',
    borderRadius: theme.cornerRadius.full,
    height: 44,
    marginHorizontal: 30,
    marginTop: spacing.md,
  },
});
