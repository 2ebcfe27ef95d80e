import { useEffect, useEffectEvent, useState } from 'react';

import { clampToWindowWidth } from '@/content/images/clampImageWidth';
import { getCachedImage } from '@/content/images/recursivePrefetch';

import { getPictureAddress } from './getPictureAddress';
import { hasSeenPicture, markPictureAsSeen } from './seenPictures';

const LONGEST_LOADING_MS = 15_000;

type SlideLoadingOptions = {
  /** Of the slide's picture: a slide that gets another one must start anew, with another `key`. */
  address: string;
  isCurrentItem: boolean;
  /** Hides the picture behind an overlay until it is there, and gives up after a while. */
  hasLoadingState: boolean;
  onImageLoad?: (hasFailed: boolean) => void;
};

/** Whether a slide's picture is there, given up, or still on its way. */
export function useSlideLoading({ address, isCurrentItem, hasLoadingState, onImageLoad }: SlideLoadingOptions) {
  const cacheAddress = clampToWindowWidth(getPictureAddress(address));
  const isSeen = hasLoadingState && hasSeenPicture(cacheAddress);
  const [isCached, setIsCached] = useState(isSeen);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed' | 'timedOut'>(isSeen ? 'loaded' : 'loading');
  const [isOverlayShown, setIsOverlayShown] = useState(hasLoadingState && !isSeen);
  const isSettled = state !== 'loading';

  const settle = (hasFailed: boolean) => {
    if (hasLoadingState && cacheAddress) markPictureAsSeen(cacheAddress);
    setState(hasFailed ? 'failed' : 'loaded');
  };

  const settleFromCache = useEffectEvent(() => {
    setIsCached(true);
    settle(false);
  });
  useEffect(() => {
    if (!isCurrentItem || isCached || !cacheAddress) return;
    let isStale = false;
    getCachedImage(cacheAddress).then(
      (cached) => {
        if (cached && !isStale) settleFromCache();
      },
      () => undefined,
    );
    return () => {
      isStale = true;
    };
  }, [cacheAddress, isCurrentItem, isCached]);

  const isWaiting = hasLoadingState && isCurrentItem && !isSettled;
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setState('timedOut'), LONGEST_LOADING_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const reportLoad = useEffectEvent(() => onImageLoad?.(state !== 'loaded'));
  useEffect(() => {
    if (!isSettled) return;
    reportLoad();
    // The picture is drawn first: without the wait, the page shows through for one frame.
    const frame = requestAnimationFrame(() => setIsOverlayShown(false));
    return () => cancelAnimationFrame(frame);
  }, [isSettled]);

  return { isCached, isSettled, isTimedOut: state === 'timedOut', isOverlayShown, settle };
}
