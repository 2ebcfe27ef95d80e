import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { TouchableOpacity, type View } from 'react-native';

const hitSlop = { top: 14, right: 14, bottom: 14, left: 14 };

interface Props {
  accessibilityHint?: string;
  accessibilityLabel: string;
  children: ReactNode;
  onPress?: () => void;
  testID: string;
}

/** Gets the button that stands in it. */
export const HeaderButtonRef = createContext<Ref<View>>(null);

/** What all buttons of the header share: they are small to see and large to touch. */
export function HeaderButton(props: Props) {
  return <TouchableOpacity accessibilityRole="button" hitSlop={hitSlop} ref={useContext(HeaderButtonRef)} {...props} />;
}
