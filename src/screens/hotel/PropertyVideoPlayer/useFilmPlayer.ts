import { useEvent } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';

import { useVideoAnalytics } from '@/analytics/useVideoAnalytics';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { subscribeToAppState } from '@/platform/appState/appState';

type PropertyVideoPlayerParams = RouteParams[typeof Screens.PropertyVideoPlayer];

function seek(player: VideoPlayer, position: number) {
  player.currentTime = position;
}

/** A film with its sound. It goes on where another player of it has been, and rests while the app is out of sight. */
export function useFilmPlayer({
  videoUrl,
  videoTitle,
  initialPosition = 0,
  initialPaused = false,
}: PropertyVideoPlayerParams) {
  const player = useVideoPlayer(videoUrl, (created) => {
    created.loop = false;
    created.muted = false;
    created.volume = 1;
  });
  const { status } = useEvent(player, 'statusChange', { status: player.status });

  useVideoAnalytics({
    player,
    videoName: videoTitle,
    componentDescription: 'Hero Image',
    sessionKey: videoUrl || undefined,
  });

  const [canStart, setCanStart] = useState(false);
  if (status === 'readyToPlay' && !canStart) setCanStart(true);
  const start = useEffectEvent(() => {
    if (initialPosition > 0) seek(player, initialPosition);
    if (!initialPaused) player.play();
  });
  useEffect(() => {
    if (canStart) start();
  }, [canStart]);

  useEffect(() => {
    let isActive = true;
    let wasPlaying = !initialPaused;
    return subscribeToAppState((state) => {
      const isLeaving = isActive && state !== 'active';
      isActive = state === 'active';
      if (isLeaving) {
        wasPlaying = player.playing;
        player.pause();
      } else if (isActive && wasPlaying) player.play();
    });
  }, [player, initialPaused]);

  return { player, hasFailed: status === 'error', isOpening: !canStart };
}
