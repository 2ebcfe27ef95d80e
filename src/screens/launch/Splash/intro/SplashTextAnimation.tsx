/*
 * Shows rows of number and label in the middle of the screen and the logo at its lower edge. The
 * motion comes from useSplashTextAnimation, which is also given onAnimationComplete; the component
 * keeps no state and hands each row and the logo their own opacity and translateY.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { LaunchPicture } from '@/platform/splash/LaunchPicture';

import { AnimatedLogo } from './AnimatedLogo';
import { AnimatedTextItem } from './AnimatedTextItem';
import { SplashTextAnimationIds as ids } from './SplashTextAnimationIds';
import { useSplashTextAnimation } from './useSplashTextAnimation';

/**
 * Start of the translation keys, as in splash.textAnimationIntro.hotelsLabel. The figures come
 * from there as well, so a new count is a change of texts, not of code.
 */
const TEXTS = 'splash.textAnimationIntro';

/** The first screen of every start: how large the company is, and its logo. */
export function SplashTextAnimation({ onAnimationComplete }: { onAnimationComplete?: () => void }) {
  const { t } = useLocale();
  // runAnimationSequence brings in values of these names as hotels, brands, countries, logo. The
  // rows below stand in the same order, so they fill from the top down.
  const values = useSplashTextAnimation(onAnimationComplete);
  return (
    <View style={styles.screen}>
      <View style={styles.rows}>
        <AnimatedTextItem
          label={t(`${TEXTS}.hotelsLabel`)}
          labelTestId={ids.hotelsText}
          number={t(`${TEXTS}.numberOfHotels`)}
          numberTestId={ids.hotelsCountText}
          opacity={values.hotelsOpacity}
          translateY={values.hotelsTranslateY}
        />
        <AnimatedTextItem
          label={t(`${TEXTS}.brandsLabel`)}
          labelTestId={ids.brandsText}
          number={t(`${TEXTS}.numberOfBrands`)}
          numberTestId={ids.brandsCountText}
          opacity={values.brandsOpacity}
          translateY={values.brandsTranslateY}
        />
        <AnimatedTextItem
          label={t(`${TEXTS}.countriesLabel`)}
          labelTestId={ids.countriesText}
          number={t(`${TEXTS}.numberOfCountries`)}
          numberTestId={ids.countriesCountText}
          opacity={values.countriesOpacity}
          translateY={values.countriesTranslateY}
        />
      </View>
      <LaunchPicture isLeaving />
      <AnimatedLogo opacity={values.logoOpacity} translateY={values.logoTranslateY} />
    </View>
  );
}

/**
 * The screen centres the block of rows, while flex-start inside it lines up their left edges. The
 * clipping matters for the hill, which reaches 60 points below the edge.
 */
const styles = StyleSheet.create({
  screen: {
    alignItems: 'center',
    backgroundColor: theme.color.container.default.lightest,
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  rows: { alignItems: 'flex-start' },
});
