import type { PictureKeys } from './types';

/** Fingers do it all on phones. */
export const usePictureKeys = (_keys: PictureKeys): void => undefined;
