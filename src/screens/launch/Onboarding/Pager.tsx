/*
 * Lays its children out in a row, each as wide as the window, and shifts the row left by whole
 * pages. The page prop is what moves it: an effect animates a shared position towards that number,
 * and the row's transform is computed from the position. Pages out of view stay mounted, so they
 * are hidden from screen readers by their index.
 */
import { Children, type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface PagerProps {
  /** The number of the page that is seen. */
  page: number;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Pages side by side. Only the app turns them. */
export function Pager({ page, children, style, testID }: PagerProps) {
  const { width } = useWindowDimensions();
  const position = useSharedValue(page);
  useEffect(() => position.set(withTiming(page)), [page, position]);
  // With a width of 390, page 1 puts the row at -390, and halfway through the turn it is at -195.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -width * position.get() }] }));
  return (
    <View style={[styles.frame, style]} testID={testID}>
      <Animated.View style={[styles.row, slide]}>
        {Children.map(children, (child, index) => (
          <View
            accessibilityElementsHidden={index !== page}
            aria-hidden={index !== page}
            collapsable={false}
            importantForAccessibility={index === page ? 'auto' : 'no-hide-descendants'}
            style={{ width }}
          >
            {child}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, row: { flex: 1, flexDirection: 'row' } });
