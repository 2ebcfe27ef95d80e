import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';

const hitSlop = { top: 14, right: 14, bottom: 14, left: 14 };

interface Props {
  accessibilityHint?: string;
  accessibilityLabel: string;
  children: ReactNode;
  onPress?: () => void;
  testID: string;
}

/** What all buttons of the header share: they are small to see and large to touch. */
export function HeaderButton(props: Props) {
  return <TouchableOpacity accessibilityRole="button" hitSlop={hitSlop} {...props} />;
}
