import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface HushedProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** Texts that screen readers pass over, because the card's button says them all in one sentence. Presses fall through. */
export function Hushed({ style, testID, children }: HushedProps) {
  return (
    <View aria-hidden style={[{ pointerEvents: 'none' }, style]} testID={testID}>
      {children}
    </View>
  );
}
