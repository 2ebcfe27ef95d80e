import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';

import { ScrollViewContainer, type ScrollViewContainerProps } from './ScrollViewContainer';
import { ViewContainer } from './ViewContainer';

type ScreenDetailsProps = Omit<ScrollViewContainerProps, 'style'> & {
  scrollable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The frame of a screen that tells more about one thing. */
export function ScreenDetails({ scrollable, containerStyle, onScroll, ...props }: ScreenDetailsProps) {
  const { bottom } = useSafeAreaInsets();
  const style = [{ paddingBottom: bottom + theme.spacing['3xl'] }, containerStyle];
  return scrollable ? (
    <ScrollViewContainer {...props} onScroll={onScroll} style={style} />
  ) : (
    <ViewContainer {...props} style={style} />
  );
}
