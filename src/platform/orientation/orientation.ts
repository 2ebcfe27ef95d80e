import {
  addOrientationChangeListener,
  lockAsync,
  Orientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';

/** How many screens let the phone turn: one opens before the other hears that it is covered. */
let turners = 0;
/** A browser may refuse to turn the screen: the page then stays as it is. */
const ignore = () => undefined;

/** Lets the phone turn until the function that it returns is called. */
export function letPhoneTurn(): () => void {
  turners += 1;
  unlockAsync().catch(ignore);
  return () => {
    turners -= 1;
    if (turners === 0) lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore);
  };
}

const LANDSCAPE = new Set([Orientation.LANDSCAPE_LEFT, Orientation.LANDSCAPE_RIGHT]);

/** Tells each time that the screen has turned. */
export function subscribeToOrientation(onTurn: (isLandscape: boolean) => void): () => void {
  const listener = addOrientationChangeListener(({ orientationInfo }) =>
    onTurn(LANDSCAPE.has(orientationInfo.orientation)),
  );
  return () => listener.remove();
}
