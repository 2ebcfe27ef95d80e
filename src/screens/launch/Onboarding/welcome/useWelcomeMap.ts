/*
 * Creates the shared values of the map and runs both of its loops from mounting to unmounting. The
 * cleanup has to abort them, because they have no end of their own.
 */
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useAnim } from '@/components/animation/useAnim';

import { MapMarkerBounce, MapSquaresLoop } from './mapAnimations';

const UNMOUNTED = 'onboarding-welcome-step-unmounted';

/** Keeps the map alive until the screen closes. */
export function useWelcomeMap() {
  // The pin starts invisible and 16 points above its place. The rings start at 8, the width to
  // which each round returns them.
  const marker = {
    opacity: useSharedValue(0),
    top: useSharedValue(-16),
    borderOpacityInner: useSharedValue(0),
    borderOpacityOuter: useSharedValue(0),
    borderWidth: useSharedValue(8),
  };
  const squares = { opacity: useSharedValue(1), rotation: useSharedValue(0), scale: useSharedValue(1) };
  const { run: runMarker, hardAbort: abortMarker } = useAnim(marker, MapMarkerBounce);
  const { run: runSquares, hardAbort: abortSquares } = useAnim(squares, MapSquaresLoop);

  useEffect(() => {
    void runMarker();
    void runSquares();
    return () => {
      abortMarker(UNMOUNTED);
      abortSquares(UNMOUNTED);
    };
  }, [abortMarker, abortSquares, runMarker, runSquares]);

  return { marker, squares };
}
