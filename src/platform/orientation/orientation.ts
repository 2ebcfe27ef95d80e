import {
  addOrientationChangeListener,
  lockAsync,
  Orientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';

/** A browser may refuse to turn the screen: the page then stays as it is. */
export async function allowEveryOrientation(): Promise<void> {
  await unlockAsync().catch(() => undefined);
}

export async function lockPortrait(): Promise<void> {
  await lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);
}

const LANDSCAPE = new Set([Orientation.LANDSCAPE_LEFT, Orientation.LANDSCAPE_RIGHT]);

/** Tells each time that the screen has turned. */
export function subscribeToOrientation(onTurn: (isLandscape: boolean) => void): () => void {
  const listener = addOrientationChangeListener(({ orientationInfo }) =>
    onTurn(LANDSCAPE.has(orientationInfo.orientation)),
  );
  return () => listener.remove();
}
