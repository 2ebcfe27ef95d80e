import { useEffect, useEffectEvent } from 'react';

import type { PictureKeys } from './types';

const ZOOM_STEP = 1.5;
/** A touchpad reports two spread fingers as a wheel with the control key, in much smaller steps. */
const WHEEL_SPEED = { wheel: 0.002, pinch: 0.01 };

export function usePictureKeys({ isActive, ...picture }: PictureKeys): void {
  const actions: Record<string, () => void> = {
    ArrowLeft: () => picture.move(-1, 0),
    ArrowRight: () => picture.move(1, 0),
    ArrowUp: () => picture.move(0, -1),
    ArrowDown: () => picture.move(0, 1),
    '+': () => picture.zoomBy(ZOOM_STEP),
    '-': () => picture.zoomBy(1 / ZOOM_STEP),
    Escape: () => picture.close(),
  };
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    const act = actions[event.key];
    // The browser's own keys: Alt and the left arrow go back, Control and plus enlarge the page.
    if (!act || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    event.stopPropagation();
    act();
  });
  const handleWheel = useEffectEvent((event: WheelEvent) => {
    event.preventDefault(); // the browser would enlarge the whole page
    picture.zoomBy(Math.exp(-event.deltaY * WHEEL_SPEED[event.ctrlKey ? 'pinch' : 'wheel']));
  });
  useEffect(() => {
    if (!isActive) return undefined;
    const onKey = (event: KeyboardEvent) => handleKey(event);
    const onWheel = (event: WheelEvent) => handleWheel(event);
    // Before anything on the page hears of it.
    document.addEventListener('keydown', onKey, { capture: true });
    document.addEventListener('wheel', onWheel, { passive: false });
    return () => {
      document.removeEventListener('keydown', onKey, { capture: true });
      document.removeEventListener('wheel', onWheel);
    };
  }, [isActive]);
}
