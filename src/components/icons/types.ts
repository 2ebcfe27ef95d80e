import type { SvgProps } from 'react-native-svg';

/** What every icon accepts. Each one reads the part that its drawing has a use for. */
export interface IconProps extends Omit<
  SvgProps,
  'width' | 'height' | 'stroke' | 'fill' | 'color' | 'strokeWidth' | 'disabled'
> {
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
}
