/*
 * Draws a line of link text that acts as a button, dimmed and deaf to presses while disabled. The
 * variant picks the text style and textColor is laid over it, while containerStyle shapes the
 * touchable row around the text.
 */
import {
  StyleSheet,
  TouchableOpacity,
  type GestureResponderEvent,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export type ZANDTextLinkProps = Pick<
  TouchableOpacityProps,
  'testID' | 'accessibilityRole' | 'accessibilityLabel' | 'accessibilityHint'
> & {
  label: string;
  /**
   * May return anything, a promise included. The result is thrown away, so a handler has to deal
   * with its own failures.
   */
  onPress?: (event: GestureResponderEvent) => unknown;
  disabled?: boolean;
  /**
   * Each value is also the name of an entry in the style sheet, so a new variant needs a style of
   * the same name.
   */
  variant?: 'default' | 'secondaryActionLink';
  /** Replaces the link colour. */
  textColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ZANDTextLink({
  label,
  onPress,
  disabled = false,
  variant = 'default',
  textColor,
  containerStyle,
  ...props
}: ZANDTextLinkProps) {
  // The remaining props are spread last, which lets a caller replace the button role, for example
  // with 'link'. The disabled style follows containerStyle, so its opacity wins over one set
  // there.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      onPress={(event) => void onPress?.(event)}
      style={[styles.row, containerStyle, disabled && styles.disabled]}
      {...props}
    >
      <ZANDText style={[styles[variant], textColor !== undefined && { color: textColor }]}>{label}</ZANDText>
    </TouchableOpacity>
  );
}

const { color, letterSpacing, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center', paddingVertical: spacing.xs },
  disabled: { opacity: 0.5 },
  default: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
  },
  secondaryActionLink: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.md,
    letterSpacing: letterSpacing['016'],
    lineHeight: typography.fontSizes.xl,
  },
});
