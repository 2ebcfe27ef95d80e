import { Dimensions } from 'react-native';
import { Easing, FadeIn, Keyframe, LinearTransition } from 'react-native-reanimated';

/** The cubic ease-out, as the curve that browsers know too. */
export const easeOut = Easing.bezier(0.33, 1, 0.68, 1);

export const SECTION_FADE_DURATION = 650;
export const SECTION_RISE = 20;

export const HOME_SECTION_LAYOUT_TRANSITION = LinearTransition.duration(400).easing(easeOut);

const bannerShift = -0.6 * Dimensions.get('window').width;

/** How the parts of the header come in. */
export const HOME_ENTRANCE_ANIMATIONS = {
  searchBar: FadeIn.duration(650).easing(easeOut),
  offerBanner: new Keyframe({
    0: { opacity: 0, transform: [{ translateX: bannerShift }] },
    30: { opacity: 1 },
    100: { opacity: 1, transform: [{ translateX: 0 }], easing: easeOut },
  }).duration(900),
  heroCaption: new Keyframe({
    0: { opacity: 0, transform: [{ translateY: 10 }] },
    100: { opacity: 1, transform: [{ translateY: 0 }], easing: easeOut },
  }).duration(650),
};
