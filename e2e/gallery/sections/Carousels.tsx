/*
 * Shows the hero carousel with everything switched on, peeking, with a picture that cannot load
 * and without any, and the dots on their own. Presses answer with a toast that names what was hit,
 * so a test can tell slide, offer and counter apart. The browser tests rely on the number and
 * order of the pictures and on the test ids.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { HeroCarouselPagination } from '@/components/carousel/pagination/HeroCarouselPagination';
import { theme } from '@/components/theme/theme';
import { useToast } from '@/components/toast/useToast';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { AssetType } from '@/content/constants';
import { resolveAssetUri } from '@/content/images/resolveAssetUri';

import { State } from '../State';

/**
 * Seven pictures, told apart by title: tests expect "The lake at dusk" first and "By the park" as
 * item 7 of 7.
 */
const pictures = [
  ['The lake at dusk', staticImages.splashImage],
  ['Mountains at night', staticImages.memberLevelsHero],
  ['The pool by the sea', staticImages.exploreZandoroRewardsHero],
  ['The old town', staticImages.brandsCarouselTavrelInn],
  ['Downtown', staticImages.secondaryHero],
  ['In the hills', staticImages.brandsCarouselHeartvaleInn],
  ['By the park', staticImages.brandsCarouselTressal],
] as const;

/**
 * Bundled pictures are turned into addresses, so the slides have the shape of managed content. The
 * caption is long on purpose, to show where it is cut.
 */
const slides = pictures.map(([title, source], index) => ({
  position: String(index),
  title,
  caption: { plaintext: `${title}: one line that is cut when it has no room left` },
  asset: { type: AssetType.IMAGE, _dmS7Url: resolveAssetUri(source) },
}));
/**
 * The `.example` domain is reserved and has no such picture, so this slide never gets past
 * loading.
 */
const missing = [{ position: '1', asset: { type: AssetType.IMAGE, _dmS7Url: 'https://pictures.example/none.jpg' } }];
const offer = { offer: { eyebrow: 'Members only', title: 'Stay three nights, pay for two' } };

/**
 * These are keys into the content, not texts: the first one becomes
 * components.heroCarousel.carousel.image.altText. `carouselTitle` is a value for the texts to fill
 * in.
 */
const base = 'components.heroCarousel.carousel';
const texts = {
  accessibilityLabelKey: `${base}.image.altText`,
  accessibilityHintKey: `${base}.image.accessibilityHint`,
  containerAccessibilityLabelKey: `${base}.container.accessibilityLabel`,
  containerAccessibilityHintKey: `${base}.container.accessibilityHint`,
  noImagesAvailableKey: `${base}.noImagesAvailable`,
  counterAccessibilityLabelKey: `${base}.counter.accessibilityLabel`,
  interpolationParams: { carouselTitle: 'Hotel' },
};

export function Carousels() {
  // Halfway between two dots: counted from zero, 3.5 lies between the fourth and the fifth, a
  // moment that otherwise shows only during a swipe.
  const progress = useSharedValue(3.5);
  const { showSuccessToast } = useToast();
  return (
    <View style={styles.page}>
      <State name="With an offer, a caption and a counter">
        <HeroCarousel
          {...texts}
          height={360}
          items={slides}
          offer={offer}
          onCounterPress={() => showSuccessToast('Counter')}
          onItemPress={(_index, { title }) => showSuccessToast(title)}
          onOfferPress={({ eyebrow }) => showSuccessToast(eyebrow ?? '')}
          paginationTestID="dots"
          showCaption
          testID="hero"
        />
      </State>
      <State name="Peeking at the next page">
        <HeroCarousel {...texts} height={160} items={slides} showPagination={false} testID="peek" usePeek />
      </State>
      <State name="Loading, as on a result card">
        <HeroCarousel
          {...texts}
          enablePropertyCardImageLoadingState
          height={200}
          items={missing}
          showCounter={false}
          testID="missing"
        />
      </State>
      <State name="Without pictures">
        <HeroCarousel {...texts} height={160} testID="none" />
      </State>
      <State name="Dots between two slides" style={styles.dots}>
        <HeroCarouselPagination
          activeDotStyle={{ borderRadius: 5, height: 10, width: 10 }}
          length={10}
          progress={progress}
        />
      </State>
    </View>
  );
}

/**
 * The negative margin takes back the padding of the gallery page, which uses the same spacing, so
 * the carousels reach both edges of the screen. Change one and the other has to follow.
 */
const styles = StyleSheet.create({
  page: { gap: theme.spacing.base, marginHorizontal: -theme.spacing.base },
  dots: { backgroundColor: theme.brand.zan.brand1, padding: theme.spacing.base },
});
