import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';

import { getHomeMemberCardTop } from '@/screens/home/shared/hero/heroGeometry';

import { type ArchFrame, getLandedArchFrame, getOversizedArchFrame, getStartArchFrame } from './archFrames';
import { type AuthenticatedSplashValues, LANDED_MS, listPhases } from './listPhases';

/** Two frames, in which the home page's own copy of the picture is drawn over it. */
const HANDOFF_MS = 34;

interface SplashRun {
  hasPhoto: boolean;
  isReady: boolean;
  /** The picture lies where the home page has it. */
  onLanded: () => void;
  /** The app is ready as well. */
  onFinish: () => void;
}

/** Takes the picture from below the screen to the place of the home page's hero, and the member's card with it. */
export function useAuthenticatedSplashScreen({ hasPhoto, isReady, onLanded, onFinish }: SplashRun) {
  const { width, height } = useWindowDimensions();
  const [hasLanded, setHasLanded] = useState(false);
  const isStill = useReducedMotion();
  const start = getStartArchFrame(width, height);
  const values: AuthenticatedSplashValues = {
    scaleArchImage: useSharedValue(isStill ? 1 : 3.96),
    translateYArchImage: useSharedValue(isStill ? 0 : 2 * height),
    opacityArchImage: useSharedValue(0),
    archTop: useSharedValue(start.top),
    archLeft: useSharedValue(start.left),
    archWidth: useSharedValue(start.width),
    archHeight: useSharedValue(start.height),
    homeHandoffProgress: useSharedValue(0),
    translateUserInfoY: useSharedValue(0.39 * height),
    opacityUserInfo: useSharedValue(0),
  };

  const getPhases = useEffectEvent((oversized: ArchFrame, landed: ArchFrame) => [
    ...listPhases(values, oversized, landed),
    { at: LANDED_MS, start: onLanded },
    { at: LANDED_MS + HANDOFF_MS, start: () => setHasLanded(true) },
  ]);
  // Turning the device begins anew, from wherever the picture is.
  useEffect(() => {
    if (!hasPhoto) return;
    const phases = getPhases(getOversizedArchFrame(width, height), getLandedArchFrame(width, height));
    const timers = phases.map(({ at, start: begin }) => setTimeout(begin, at));
    return () => {
      timers.forEach(clearTimeout);
      setHasLanded(false);
    };
  }, [hasPhoto, width, height]);

  const finish = useEffectEvent(onFinish);
  useEffect(() => {
    if (hasLanded && isReady) finish();
  }, [hasLanded, isReady]);

  return { width, values, cardMarginTop: getHomeMemberCardTop(height) };
}
