import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

export interface StickyBoxProps {
  children: ReactNode;
  onLayout?: ViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  /** Where the box lies in the content. */
  y: number;
  /** How far the page scrolls before the box holds still; undefined for a box that always scrolls on. */
  stickPoint?: number;
}
