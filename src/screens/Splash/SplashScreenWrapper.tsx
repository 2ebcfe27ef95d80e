/*
 * Covers the time of the startup with a picture and watches two flags of the startup state. Once
 * both are true, it replaces the navigation state.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screens } from '@/app/navigation/screens';
import { useStartup } from '@/app/navigation/startup';
import { theme } from '@/components/theme/theme';
import { LaunchPicture } from '@/platform/splash/LaunchPicture';

/**
 * The tabs are the one route in the new state, so going back can't lead to the splash again.
 */
const tabs = { index: 0, routes: [{ name: Screens.Tabs, params: { seamlessEntry: true } }] };

/** Shows the logo until the app is ready, then gives way to the tabs. */
export function SplashScreenWrapper() {
  const navigation = useNavigation();
  const { hasFinishPrefetch, isInitialized } = useStartup();
  const isReady = hasFinishPrefetch && isInitialized;

  useEffect(() => {
    // A reset and not a push, since a push would keep this screen mounted beneath the tabs.
    if (isReady) navigation.dispatch(CommonActions.reset(tabs));
  }, [isReady, navigation]);

  return (
    <View style={styles.screen}>
      <LaunchPicture />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: theme.color.background.default.lightest,
    flex: 1,
    justifyContent: 'center',
  },
});
