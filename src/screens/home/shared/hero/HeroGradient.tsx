import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import {
  HERO_GRADIENT_COLORS,
  HERO_GRADIENT_HEIGHT,
  HERO_GRADIENT_LOCATIONS,
} from '@/components/carousel/heroGradient';

/** The shade over the lower part of the home page's hero, for pictures that turn into it. */
export const HeroGradient = () => (
  <LinearGradient colors={HERO_GRADIENT_COLORS} locations={HERO_GRADIENT_LOCATIONS} style={styles.gradient} />
);

const styles = StyleSheet.create({
  gradient: { bottom: 0, height: HERO_GRADIENT_HEIGHT, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
