/*
 * Wraps children in a plain view that fills its parent, with the shared padding first so that the
 * caller's style can override it.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { containerStyle } from './containerStyle';

export interface ContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const ViewContainer = ({ children, style, testID }: ContainerProps) => (
  <View style={[containerStyle, style]} testID={testID}>
    {children}
  </View>
);
