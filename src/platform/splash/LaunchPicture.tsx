import type { LaunchPictureProps } from './types';

/** Phones begin with an empty screen, as the app does. */
export const LaunchPicture = (_props: LaunchPictureProps) => null;
