import { useEffect, useState } from 'react';

import { staticImages } from '@/components/ZANDImage/staticImages';
import { getAssetAddress } from '@/platform/assets/getAssetAddress';

/** A download that takes longer gives way to the built-in picture: until there is one, the screen is empty. */
const LONGEST_WAIT_MS = 1500;

/** Follows the photo until it is there, or has been given up. No other one takes its place while it moves. */
export function useSplashPhoto(latestUrl?: string) {
  const [imageUrl] = useState(latestUrl);
  const [state, setState] = useState<'loading' | 'loaded' | 'missing'>('loading');
  const isWaiting = state === 'loading';
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setState('missing'), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const isMissing = state === 'missing';
  return {
    isSettled: !isWaiting,
    source: isMissing ? undefined : imageUrl,
    /** The address of what the guest sees, for the home page to go on with. */
    shownUrl: isMissing ? getAssetAddress(staticImages.splashImage) : imageUrl,
    // The built-in picture comes in its turn, and changes nothing.
    settle: () => setState((current) => (current === 'loading' ? 'loaded' : current)),
    giveUp: () => setState('missing'),
  };
}
