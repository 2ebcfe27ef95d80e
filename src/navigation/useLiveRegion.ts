import { useEffect, useEffectEvent } from 'react';

import { liveRegion, speakLiveRegion } from '@/platform/screenReader/liveRegion';

import { useFocusCheck } from './useSafeIsFocused';

/** Properties for the view or text that shows the texts: screen readers speak them when they come, once, if the screen is in front. */
export function useLiveRegion(...texts: (string | false | undefined)[]) {
  const isFocused = useFocusCheck();
  const spoken = texts.filter(Boolean).join('\n');
  const speak = useEffectEvent((text: string) => {
    if (text && isFocused()) speakLiveRegion(text);
  });
  useEffect(() => speak(spoken), [spoken]);
  return liveRegion;
}
