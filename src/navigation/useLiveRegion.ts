import { useEffect, useEffectEvent } from 'react';

import { liveRegion, speakLiveRegion } from '@/platform/screenReader/liveRegion';

import { useFocusCheck } from './useSafeIsFocused';

/**
 * Has screen readers speak texts when they come, if their screen is in front. What shows them takes the properties that this
 * returns.
 */
export function useLiveRegion(...texts: (string | false | undefined)[]) {
  const isFocused = useFocusCheck();
  const spoken = texts.filter(Boolean).join('\n');
  const speak = useEffectEvent((text: string) => {
    if (text && isFocused()) speakLiveRegion(text);
  });
  useEffect(() => speak(spoken), [spoken]);
  return liveRegion;
}
