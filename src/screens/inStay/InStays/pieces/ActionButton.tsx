import { Pressable, StyleSheet } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

interface ActionIcon {
  name: IconKey;
  width?: number;
  height?: number;
  strokeWidth?: number;
  /** For drawings that are areas, not lines. */
  useFillForColor?: boolean;
}

interface ActionButtonProps {
  icon: ActionIcon;
  accessibilityLabel: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

export function ActionButton({ icon, disabled = false, ...props }: ActionButtonProps) {
  const { name, width = 24, height = 24, strokeWidth = 1.4, useFillForColor = false } = icon;
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      disabled={disabled}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && styles.disabled]}
    >
      <ZANDIcons
        height={height}
        icon={name}
        strokeWidth={strokeWidth}
        width={width}
        {...(useFillForColor ? { fill: WHITE } : { stroke: WHITE })}
      />
    </Pressable>
  );
}

const { color, cornerRadius } = theme;
const WHITE = color.foreground.default.primaryInverted;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: color.container.default.lightestOnImage35,
    borderRadius: cornerRadius.md,
    flex: 1,
    height: 48,
    justifyContent: 'center',
    maxWidth: 98,
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
});
