import { registerDevMenuItems } from 'expo-dev-menu';

export interface DevMenuItem {
  name: string;
  callback: () => void;
}

/** Adds items to the development build's own menu; a release build has none. */
export async function addDevMenuItems(items: DevMenuItem[]): Promise<void> {
  if (__DEV__) await registerDevMenuItems(items);
}
