import { useRef } from 'react';

import { createHeroDirectionData } from '@/analytics/events/heroEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

const THROTTLE_MS = 100;

/** Reports which way the guest swipes, at most once in a tenth of a second. */
export function useHeroDirection(isTracked: boolean) {
  const { dispatchEvent } = useAnalytics();
  const last = useRef({ index: 0, isThrottled: false });

  return (index: number) => {
    const state = last.current;
    if (!isTracked || state.isThrottled || index === state.index) return;
    dispatchEvent(createHeroDirectionData(index > state.index ? 'right' : 'left'));
    state.index = index;
    state.isThrottled = true;
    setTimeout(() => {
      state.isThrottled = false;
    }, THROTTLE_MS);
  };
}
