import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

/** A browser may refuse to turn the screen: the page then stays as it is. */
export async function allowEveryOrientation(): Promise<void> {
  await unlockAsync().catch(() => undefined);
}

export async function lockPortrait(): Promise<void> {
  await lockAsync(OrientationLock.PORTRAIT_UP).catch(() => undefined);
}
