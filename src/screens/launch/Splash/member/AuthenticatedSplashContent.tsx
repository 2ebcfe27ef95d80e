/*
 * Layers the splash: a ground that changes colour, the arch with its picture, and the greeting
 * card on top. All motion comes from the shared values passed in, which the arch uses too, so the
 * layers keep step without rendering again.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { getHomeCardLeft } from '@/screens/home/shared/hero/heroGeometry';

import { Arch, type ArchProps } from './Arch';
import { Greeting } from './Greeting';

interface AuthenticatedSplashContentProps extends ArchProps {
  /**
   * Where the card comes to rest. translateUserInfoY is added to it and ends at 0.
   */
  cardMarginTop: number;
}

/** The picture in its arch, and the member's card over it. */
export function AuthenticatedSplashContent({ cardMarginTop, ...arch }: AuthenticatedSplashContentProps) {
  // Read here for the card's side padding; the arch gets its own width through the props.
  const { width } = useWindowDimensions();
  const { homeHandoffProgress, translateUserInfoY, opacityUserInfo } = arch.values;
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(homeHandoffProgress.get(), [0, 1], GROUNDS),
  }));
  const card = useAnimatedStyle(() => ({
    opacity: opacityUserInfo.get(),
    transform: [{ translateY: translateUserInfoY.get() }],
  }));
  return (
    <Animated.View style={[styles.screen, ground]}>
      <Arch {...arch} />
      <View style={[StyleSheet.absoluteFill, { paddingHorizontal: getHomeCardLeft(width) }]}>
        <Animated.View style={[{ marginTop: cardMarginTop }, card]}>
          <Greeting />
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * Constants below the component are fine: it reads them only when it renders, after the module has
 * been evaluated.
 */
const { color } = theme;
/** The splash's own, and the home page's. */
const GROUNDS = [color.container.default.lightest, color.background.default.subtle];

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
