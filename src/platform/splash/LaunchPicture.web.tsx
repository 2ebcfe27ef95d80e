import { useLayoutEffect } from 'react';

import type { LaunchPictureProps } from './types';

const FADE_MS = 500;

/** The page has shown the logo from its first moment. It stays above the app until the app has something to show. */
export function LaunchPicture({ isLeaving = false }: LaunchPictureProps) {
  useLayoutEffect(() => {
    const style = document.getElementById('launch')?.style;
    style?.setProperty('z-index', '1');
    style?.setProperty('transition', `opacity ${FADE_MS}ms`);
    style?.setProperty('opacity', isLeaving ? '0' : '1');
  }, [isLeaving]);
  // A link may open its screen while the splash still plays.
  useLayoutEffect(() => () => document.getElementById('launch')?.style.setProperty('opacity', '0'), []);
  return null;
}
