/*
 * Loads the code of the splash screen on demand and shows the launch picture until it has arrived.
 */
import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { lazyScreen } from '@/navigation/lazyScreen';
import { LaunchPicture } from '@/platform/splash/LaunchPicture';

/**
 * Made once, outside the component: a lazy type made while rendering would be a new one each time
 * and lose its state.
 */
const LazySplash = lazyScreen(async () => (await import('./SplashScreenWrapper')).SplashScreenWrapper);

/** Begins where the system's own launch screen ends: no spinner comes between them. */
export const SplashRoute = () => (
  <Suspense
    fallback={
      <View style={styles.screen}>
        <LaunchPicture />
      </View>
    }
  >
    <LazySplash />
  </Suspense>
);

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.container.default.lightest, flex: 1 } });
