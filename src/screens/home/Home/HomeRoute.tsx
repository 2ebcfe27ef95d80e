import { Suspense } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { lazyScreen } from '@/navigation/lazyScreen';

import { getHomeHeroHeight, HOME_HERO_GROUND } from '../shared/hero/heroGeometry';

/** In which the tabs show: without a splash before them, they shouldn't wait for this page's code. */
const HEAD_START_MS = 100;

const LazyHome = lazyScreen(async () => {
  await new Promise((resolve) => setTimeout(resolve, HEAD_START_MS));
  return (await import('./HomeScreen')).HomeScreen;
});

/** Keeps the hero's place while the page's code loads. After a splash it is there already. */
export const HomeRoute = () => (
  <Suspense fallback={<Outline />}>
    <LazyHome />
  </Suspense>
);

function Outline() {
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <View style={[styles.hero, { height: getHomeHeroHeight(height) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  hero: { backgroundColor: HOME_HERO_GROUND },
});
