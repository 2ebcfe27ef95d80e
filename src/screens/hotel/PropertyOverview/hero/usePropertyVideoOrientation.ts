import { useEffect, useEffectEvent, useRef } from 'react';

import type { HeroCarouselItem } from '@/components/carousel/types';
import { AssetType } from '@/content/constants';
import { letPhoneTurn, subscribeToOrientation } from '@/platform/orientation/orientation';

/** The screen that has just closed turned the phone upright by itself. That isn't the guest's doing. */
const SETTLING_MS = 1000;

interface PropertyVideoOrientationOptions {
  activeItem?: HeroCarouselItem;
  isScreenFocused: boolean;
  /** Called once each time that the guest turns the phone on its side. */
  onLandscapeVideo: () => void;
  videoUrl: string;
}

/** Lets the phone turn while the film is the photo in view, which opens the film at full size. */
export function usePropertyVideoOrientation({
  activeItem,
  isScreenFocused,
  onLandscapeVideo,
  videoUrl,
}: PropertyVideoOrientationOptions) {
  const canOpenVideoFullscreen = isScreenFocused && activeItem?.asset.type === AssetType.MULTIMEDIA && videoUrl !== '';
  /** The film that this turn of the phone has opened. */
  const opened = useRef<string>(undefined);

  useEffect(() => (canOpenVideoFullscreen ? letPhoneTurn() : undefined), [canOpenVideoFullscreen]);

  const turn = useEffectEvent((isLandscape: boolean, isSettled: boolean) => {
    if (!isLandscape) {
      if (isSettled) opened.current = undefined;
    } else if (canOpenVideoFullscreen && opened.current !== videoUrl) {
      opened.current = videoUrl;
      onLandscapeVideo();
    }
  });
  useEffect(() => {
    if (!isScreenFocused) return undefined;
    const focusedAt = Date.now();
    return subscribeToOrientation((isLandscape) => turn(isLandscape, Date.now() - focusedAt > SETTLING_MS));
  }, [isScreenFocused]);

  return { canOpenVideoFullscreen };
}
