import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { LastStepButton } from '@/components/ZANDButton/LastStepButton';
import { PRIMARY_BUTTON_HEIGHT, ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useIsKeyboardVisible } from '@/platform/keyboard/useIsKeyboardVisible';

import { formColumn } from './formColumn';

/** Without what the phone keeps free below it. */
export const FORM_FOOTER_HEIGHT = PRIMARY_BUTTON_HEIGHT + 2 * theme.spacing.md;

type FormFooterProps = Pick<
  ZANDButtonProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityState'
  | 'children'
  | 'disabled'
  | 'label'
  | 'onPress'
  | 'testID'
> & {
  /** Why the button can't be pressed: the field that is to blame may have scrolled out of sight. */
  problem?: string;
  isLastStep?: boolean;
};

/** The button that applies a screen's choices stays in reach while the choices scroll. */
export function FormFooter({ problem, isLastStep = false, ...props }: FormFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const { isKeyboardVisible } = useIsKeyboardVisible();
  const Button = isLastStep ? LastStepButton : ZANDButton;
  return (
    <View style={[styles.bar, { paddingBottom: (isKeyboardVisible ? 0 : bottom) + theme.spacing.md }]}>
      <View style={styles.column}>
        {problem !== undefined && <ZANDText style={styles.problem}>{problem}</ZANDText>}
        <Button accessibilityHint={problem} {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...theme.shadows.applyButton,
    backgroundColor: theme.color.background.default.lightest,
    paddingTop: theme.spacing.md,
  },
  column: { ...formColumn, gap: theme.spacing.sm, paddingHorizontal: theme.spacing.md },
  problem: {
    color: theme.color.foreground.system.error,
    fontSize: theme.typography.fontSizes.md,
    textAlign: 'center',
  },
});
