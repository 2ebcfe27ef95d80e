import type { AccessibilityProps, StyleProp, ViewStyle } from 'react-native';

/** What every icon accepts. Each one reads the part that its drawing has a use for. */
export interface IconProps extends AccessibilityProps {
  width?: number;
  height?: number;
  stroke?: string;
  fill?: string;
  color?: string;
  /** In units of the drawing, so lines grow with the icon. */
  strokeWidth?: number;
  /** "bare" draws plus and minus without their circle. */
  variant?: string;
  disabled?: boolean;
  direction?: 'up' | 'down' | 'left' | 'right';
  viewBox?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
