import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { markHomeEntrancePlayed, selectShouldPlayHomeEntrance } from '@/store/slices/homeEntranceSlice';

import { HOME_ENTRANCE_ANIMATIONS } from './homeEntranceAnimations';

/**
 * The animation with which a part of the header comes in, once. It is held ready until the part is drawn (`isDrawn`):
 * a part takes it in its very first render, or never.
 */
export function useHomeEntrance<Part extends keyof typeof HOME_ENTRANCE_ANIMATIONS>(part: Part, isDrawn = true) {
  const dispatch = useAppDispatch();
  const shouldPlay = useAppSelector((state) => selectShouldPlayHomeEntrance(state, part));
  useEffect(() => {
    if (shouldPlay && isDrawn) dispatch(markHomeEntrancePlayed(part));
  }, [dispatch, isDrawn, part, shouldPlay]);
  return shouldPlay ? HOME_ENTRANCE_ANIMATIONS[part] : undefined;
}
