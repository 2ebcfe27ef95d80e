import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { announce } from '@/platform/screenReader/announce';
import { useAppDispatch } from '@/store/hooks';
import { clearTooltip } from '@/store/slices/tooltipSlice';

import { clearAnnouncementCompleteCallback, getAnnouncementCompleteCallback } from './announcementCallback';

const SLIDE_MS = 100;
const HIDE_DELAY_MS = 100;
/** How long reading the text out is taken to last: not every platform says when it has ended. */
const ANNOUNCEMENT_MS = 1000;

/** Reads the tooltip out and slides it up while it is visible, else down and out of the slice. */
export function useTooltipSlide(visible: boolean, spoken: string, hiddenOffset: number) {
  const dispatch = useAppDispatch();
  const offset = useSharedValue(hiddenOffset);

  useEffect(() => {
    if (!visible) return;
    announce(spoken);
    const timer = setTimeout(() => {
      getAnnouncementCompleteCallback()?.();
      clearAnnouncementCompleteCallback();
    }, ANNOUNCEMENT_MS);
    return () => clearTimeout(timer);
  }, [visible, spoken]);

  useEffect(() => {
    if (visible) {
      offset.set(withTiming(0, { duration: SLIDE_MS }));
      return;
    }
    const slide = setTimeout(() => {
      offset.set(withTiming(hiddenOffset, { duration: SLIDE_MS }));
    }, HIDE_DELAY_MS);
    const end = setTimeout(() => dispatch(clearTooltip()), HIDE_DELAY_MS + SLIDE_MS);
    return () => {
      clearTimeout(slide);
      clearTimeout(end);
    };
  }, [visible, hiddenOffset, offset, dispatch]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
