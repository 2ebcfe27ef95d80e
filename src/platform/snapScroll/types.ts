import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SnapScrollProps {
  /** Each as wide as `interval`. */
  children: ReactNode;
  interval: number;
  isScrollEnabled: boolean;
  /** Told where the row has come to rest. */
  onRest?: (offset: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  accessibilityHint?: string;
  accessibilityLabel?: string;
  /** 0 lets the keyboard reach a row in which there is nothing to press. */
  tabIndex?: 0;
  testID?: string;
}
