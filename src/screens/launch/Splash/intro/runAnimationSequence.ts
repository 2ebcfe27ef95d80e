import { ReduceMotion, type SharedValue, withSpring, withTiming } from 'react-native-reanimated';

type Value = SharedValue<number>;

export interface SplashTextValues {
  hotelsTranslateY: Value;
  brandsTranslateY: Value;
  countriesTranslateY: Value;
  logoTranslateY: Value;
  hotelsOpacity: Value;
  brandsOpacity: Value;
  countriesOpacity: Value;
  logoOpacity: Value;
}

const ROW_MS = 360;
const ROW_DELAY_MS = 300;
const LAND = { stiffness: 1200, damping: 5, mass: 1 };
/** By then the logo trembles by less than a tenth of a point. */
const LAND_MS = 900;
const HOLD_MS = 1000;

const wait = (milliseconds: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
  });

/** Whoever wants no motion still sees texts come and go softly, each in its place. */
const fade = (duration: number) => ({ duration, reduceMotion: ReduceMotion.Never });

/**
 * Ends by the clock, not when the animation says so: nothing that happens to an animation may keep a guest on this screen.
 */
async function animateWithPromise(value: Value, target: number, timing: { duration: number }, delay = 0) {
  if (delay > 0) await wait(delay);
  value.set(withTiming(target, timing));
  await wait(timing.duration);
}

const animateTextItem = (translateY: Value, opacity: Value, delay = 0) =>
  Promise.all([
    animateWithPromise(opacity, 1, fade(ROW_MS), delay),
    animateWithPromise(translateY, 0, { duration: ROW_MS }, delay),
  ]);

const leave = (translateY: Value, opacity: Value, drift: number) => [
  animateWithPromise(opacity, 0, fade(800)),
  animateWithPromise(translateY, drift, { duration: 800 }),
];

export interface IntroRun {
  isCancelled: boolean;
  /** The guest wants no motion: what could only jump away stays in its place. */
  isStill: boolean;
}

/** Three figures rise one after another, then the logo; then everything drifts away. */
export async function runAnimationSequence(values: SplashTextValues, run: IntroRun): Promise<void> {
  const { logoTranslateY, logoOpacity } = values;
  await wait(800);
  if (run.isCancelled) return;
  await animateTextItem(values.hotelsTranslateY, values.hotelsOpacity);
  await animateTextItem(values.brandsTranslateY, values.brandsOpacity, ROW_DELAY_MS);
  await animateTextItem(values.countriesTranslateY, values.countriesOpacity, ROW_DELAY_MS);
  if (run.isCancelled) return;

  await Promise.all([
    animateWithPromise(logoOpacity, 1, fade(50)),
    animateWithPromise(logoTranslateY, 0, { duration: 200 }),
  ]);
  if (run.isCancelled) return;
  logoTranslateY.set(withSpring(-1, LAND));
  await wait(LAND_MS + HOLD_MS);
  if (run.isCancelled) return;

  const drift = run.isStill ? 0 : -50;
  await Promise.all([
    ...leave(values.hotelsTranslateY, values.hotelsOpacity, drift),
    ...leave(values.brandsTranslateY, values.brandsOpacity, drift),
    ...leave(values.countriesTranslateY, values.countriesOpacity, drift),
    animateWithPromise(logoOpacity, 0, fade(1200)),
    animateWithPromise(logoTranslateY, drift, { duration: 1800 }),
  ]);
}
