import { use, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  markHomeEntrancePlayed,
  selectIsHomeEntranceActive,
  selectShouldPlayHomeEntrance,
} from '@/store/slices/homeEntranceSlice';

import { easeOut, HOME_SECTION_LAYOUT_TRANSITION, SECTION_FADE_DURATION, SECTION_RISE } from './homeEntranceAnimations';
import { type SectionId, SECTION_REVEAL_ORDER } from './sectionReveal';
import { HomeSectionRevealContext } from './useHomeSectionRevealCoordinator';

/** Lets a section of the home page fade in when it first has something to show. One without a name never hides. */
export function useHomeSectionEntrance(section?: SectionId) {
  const dispatch = useAppDispatch();
  const coordinator = use(HomeSectionRevealContext);
  const isActive = useAppSelector(selectIsHomeEntranceActive);
  const shouldPlay = useAppSelector((state) => section !== undefined && selectShouldPlayHomeEntrance(state, section));
  const progress = useSharedValue(shouldPlay ? 0 : 1);
  const height = useRef(0);
  const isRevealed = useRef(false);
  const cancel = useRef<() => void>(undefined);

  const reveal = () => {
    if (isRevealed.current || !section) return;
    isRevealed.current = true;
    progress.set(withTiming(1, { duration: SECTION_FADE_DURATION, easing: easeOut }));
    dispatch(markHomeEntrancePlayed(section));
  };

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const measured = nativeEvent.layout.height;
    if (isActive && measured !== height.current) coordinator?.reportLayoutChange();
    height.current = measured;
    if (!section || !shouldPlay || cancel.current || measured === 0) return;
    if (coordinator) cancel.current = coordinator.requestReveal(SECTION_REVEAL_ORDER.indexOf(section), reveal);
    else reveal();
  };

  // The entrance has ended without it.
  useEffect(() => {
    if (shouldPlay || isRevealed.current) return;
    cancel.current?.();
    progress.set(1);
  }, [progress, shouldPlay]);

  useEffect(() => () => cancel.current?.(), []);

  return {
    layout: isActive ? HOME_SECTION_LAYOUT_TRANSITION : undefined,
    onLayout: handleLayout,
    style: useAnimatedStyle(() => ({
      opacity: progress.get(),
      transform: [{ translateY: (1 - progress.get()) * SECTION_RISE }],
    })),
  };
}
