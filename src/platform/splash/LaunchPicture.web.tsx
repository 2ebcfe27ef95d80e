import { useLayoutEffect } from 'react';

/** The page has shown the logo from its first moment. It stays above the app meanwhile: a second one would blink. */
export function LaunchPicture() {
  useLayoutEffect(() => {
    const picture = document.getElementById('launch');
    picture?.style.setProperty('z-index', '1');
    return () => void picture?.style.removeProperty('z-index');
  }, []);
  return null;
}
