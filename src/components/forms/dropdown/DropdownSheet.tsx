/*
 * Shows a list of options in a transparent modal that rises from the bottom of the screen. The
 * caller owns `isOpen` and must change it in answer to `onChoose` or `onCancel`, since nothing
 * here closes the modal by itself. `useSheetSlide` supplies the animated styles, which is why the
 * modal's own animation is off. All props but `isOpen` and `onCancel` pass straight through to
 * `OptionFilter`, which reports the choice.
 */
import { KeyboardAvoidingView, Modal, Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { OptionFilter } from './OptionFilter';
import type { DropdownOption } from './types';
import { useSheetSlide } from './useSheetSlide';
import { ZANDDropdownIds } from './ZANDDropdownIds';

interface DropdownSheetProps {
  id: string;
  isOpen: boolean;
  title: string;
  options: readonly DropdownOption[];
  value?: string;
  onChoose: (value: string) => void;
  onCancel: () => void;
}

/** A press beside the sheet, the phone's Back button and Escape leave it without a choice. */
export function DropdownSheet({ isOpen, onCancel, ...content }: DropdownSheetProps) {
  const { t } = useLocale();
  // Added as padding inside the sheet, so its background reaches the screen's edge while the last
  // row stays clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  const slide = useSheetSlide(isOpen);
  return (
    <Modal
      animationType="none"
      aria-label={content.title || t('common.dropdownSelect')}
      onRequestClose={onCancel}
      transparent
      visible={isOpen}
    >
      <KeyboardAvoidingView
        behavior="height"
        style={styles.fill}
        testID={ZANDDropdownIds.zandDropdownModalKeyboardAvoiding}
      >
        <Animated.View style={[styles.overlay, slide.overlay]}>
          <Animated.View style={[styles.sheet, { paddingBottom: bottom }, slide.sheet]}>
            <OptionFilter {...content} />
          </Animated.View>
          {/* After the sheet, so that the focus comes to the filter first. */}
          <Pressable
            accessibilityLabel={t('common.dropdownCancel')}
            accessibilityRole="button"
            onPress={onCancel}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

/**
 * `zIndex` lifts the sheet above the Pressable, which fills the overlay and comes later in the
 * tree. Without it that Pressable would cover the options and turn a press on them into a cancel.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.5)', flex: 1, justifyContent: 'flex-end' },
  sheet: {
    backgroundColor: theme.color.background.default.lightest,
    borderTopLeftRadius: theme.cornerRadius.lg,
    borderTopRightRadius: theme.cornerRadius.lg,
    overflow: 'hidden',
    zIndex: 1,
  },
});
