/*
 * Draws a modal sheet with a wheel of ages above a bar with Cancel and Done. It keeps no age
 * itself: the wheel gets tempSelectedAge as its value and setTempSelectedAge as its change
 * handler, while the two buttons only call onCancel and onDone. Whoever passes these props decides
 * what is stored, and closes the sheet by turning visible to false.
 */
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSheetSlide } from '@/components/forms/dropdown/useSheetSlide';
import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { Wheel } from '@/platform/wheel/Wheel';

import { childAgeItems } from '../childAges';
import { PartyCompositionIds } from '../PartyCompositionIds';

interface AgePickerSheetProps {
  visible: boolean;
  /** Whose age it is. */
  title: string;
  /**
   * A plain number, never null, because the wheel has no item for an age that is still to be
   * chosen.
   */
  tempSelectedAge: number;
  setTempSelectedAge: (age: number) => void;
  onCancel: () => void;
  onDone: () => void;
}

/** A press beside the sheet, the phone's Back button and Escape leave the age as it was. */
export function AgePickerSheet({ visible, title, onCancel, onDone, ...wheel }: AgePickerSheetProps) {
  const { t } = useLocale();
  // Padding for the panel, so that the bar with the buttons stays clear of the system's gesture
  // area at the bottom of the screen.
  const { bottom } = useSafeAreaInsets();
  // The Modal has its own animation switched off, so the backdrop and the panel move only by the
  // two styles that this returns.
  const slide = useSheetSlide(visible);
  return (
    <Modal animationType="none" aria-label={title} onRequestClose={onCancel} transparent visible={visible}>
      <Animated.View style={[styles.overlay, slide.overlay]}>
        <Pressable accessible={false} focusable={false} onPress={onCancel} style={StyleSheet.absoluteFill} />
        <Animated.View style={[styles.panel, { paddingBottom: bottom }, slide.sheet]}>
          <Wheel
            accessibilityLabel={title}
            items={childAgeItems}
            onChange={wheel.setTempSelectedAge}
            testID={PartyCompositionIds.ageWheel}
            value={wheel.tempSelectedAge}
          />
          <View style={styles.bar}>
            <ZANDTextLink containerStyle={styles.button} label={t('common.cancel')} onPress={onCancel} />
            <ZANDTextLink containerStyle={styles.button} label={t('common.done')} onPress={onDone} />
          </View>
        </Animated.View>
      </Animated.View>
    </Modal>
  );
}

const { color, cornerRadius, global, spacing } = theme;

const styles = StyleSheet.create({
  overlay: { backgroundColor: global.black['40%'], flex: 1, justifyContent: 'flex-end' },
  panel: {
    backgroundColor: color.background.default.lightest,
    borderTopLeftRadius: cornerRadius.lg,
    borderTopRightRadius: cornerRadius.lg,
    paddingTop: spacing.sm,
  },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.md },
  button: { minHeight: spacing['5xl'], paddingHorizontal: spacing.base },
});
