/*
 * Lays out a screen's content in one of two containers, scrolling or fixed, that share the same
 * outer frame. The bottom padding is worked out once from the safe area and handed to either
 * container together with the caller's style. The containers are exported and can also be used
 * without that padding.
 */
import type { ReactNode } from 'react';
import { ScrollView, View, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

interface ContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

type ScrollViewContainerProps = ContainerProps & Pick<ScrollViewProps, 'onScroll'>;

/**
 * The containers' own style is left out, because it is put together here; callers add to it
 * through containerStyle.
 */
type ScreenDetailsProps = Omit<ScrollViewContainerProps, 'style'> & {
  scrollable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Goes on the ScrollView itself, not its content, so the side and top padding stay put while the
 * content moves.
 */
const frame = { flex: 1, paddingHorizontal: theme.spacing.md, paddingTop: theme.spacing.base } as const;

/** The frame of a screen that tells more about one thing. */
export function ScreenDetails({ scrollable, containerStyle, onScroll, ...props }: ScreenDetailsProps) {
  const { bottom } = useSafeAreaInsets();
  // The caller's style comes last and wins, so a paddingBottom in it replaces the inset and the
  // extra space.
  const style = [{ paddingBottom: bottom + theme.spacing['3xl'] }, containerStyle];
  // Only the scrolling form gets formColumn and onScroll; the fixed one has nothing to scroll.
  return scrollable ? (
    <ScrollViewContainer {...props} onScroll={onScroll} style={[formColumn, style]} />
  ) : (
    <ViewContainer {...props} style={style} />
  );
}

/**
 * Here frame and style meet on one view, so the style can override the frame's padding.
 */
export const ViewContainer = ({ children, style, testID }: ContainerProps) => (
  <View style={[frame, style]} testID={testID}>
    {children}
  </View>
);

/** The style goes to the content, so that the last item can be scrolled clear of the screen's edge. */
export const ScrollViewContainer = ({ children, style, testID, onScroll }: ScrollViewContainerProps) => (
  <ScrollView
    bounces={false}
    contentContainerStyle={style}
    onScroll={onScroll}
    overScrollMode="never"
    scrollEventThrottle={16}
    showsVerticalScrollIndicator={false}
    style={frame}
    testID={testID}
  >
    {children}
  </ScrollView>
);
