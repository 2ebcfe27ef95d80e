import type { VideoPlayer, VideoPlayerEvents } from 'expo-video';
import { useEffect, useEffectEvent, useRef } from 'react';

import {
  createPropertyOverviewVideoMediaDurationEvent,
  createPropertyOverviewVideoMediaEvent,
} from './events/videoEvents';
import { dispatchEvent } from './useAnalytics';
import { getReachedMilestones } from './videoSessions';

const UPDATE_INTERVAL_S = 0.5;
const MILESTONES = [25, 50, 75];
const END = 100;
const DEFAULT_NAME = 'Zandoro Feature Video';

interface VideoAnalyticsOptions {
  player: VideoPlayer;
  videoName?: string;
  componentDescription: string;
  /** Whether play and pause are reported, and not only how far the film has come. */
  trackUserActions?: boolean;
  /** Players of one film share the milestones that it has reached under this key. */
  sessionKey?: string;
}

const getPercentage = ({ currentTime, duration }: VideoPlayer): number =>
  duration > 0 ? (currentTime / duration) * 100 : 0;

function followPlayer(
  player: VideoPlayer,
  listeners: Pick<VideoPlayerEvents, 'playingChange' | 'playToEnd' | 'timeUpdate'>,
) {
  player.timeUpdateEventInterval = UPDATE_INTERVAL_S;
  const subscriptions = [
    player.addListener('playingChange', listeners.playingChange),
    player.addListener('timeUpdate', listeners.timeUpdate),
    player.addListener('playToEnd', listeners.playToEnd),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

/** Reports how a film is watched. */
export function useVideoAnalytics(options: VideoAnalyticsOptions): void {
  const { player, componentDescription, trackUserActions = true, sessionKey } = options;
  const name = options.videoName?.trim() || DEFAULT_NAME;
  const hasPaused = useRef(false);
  const ownMilestones = useRef(new Set<number>());

  /** The first start is the film's own doing. */
  const reportAction = useEffectEvent((isPlaying: boolean) => {
    if (!trackUserActions) return;
    if (!isPlaying) hasPaused.current = true;
    if (!hasPaused.current) return;
    const duration = `${Math.round(Math.min(Math.max(getPercentage(player), 0), END))}%`;
    const action = isPlaying ? 'play' : 'pause';
    dispatchEvent(createPropertyOverviewVideoMediaEvent({ action, name, duration, componentDescription }));
  });

  const reportMilestone = useEffectEvent((reached: Set<number>, milestone: number) => {
    if (reached.has(milestone)) return;
    reached.add(milestone);
    const duration = `${milestone}%`;
    dispatchEvent(createPropertyOverviewVideoMediaDurationEvent({ name, duration, componentDescription }));
  });

  useEffect(() => {
    const reached = sessionKey ? getReachedMilestones(sessionKey) : ownMilestones.current;
    return followPlayer(player, {
      playingChange: ({ isPlaying }) => reportAction(isPlaying),
      timeUpdate: () => {
        const percentage = getPercentage(player);
        for (const milestone of MILESTONES) if (percentage >= milestone) reportMilestone(reached, milestone);
      },
      playToEnd: () => reportMilestone(reached, END),
    });
  }, [player, sessionKey]);
}
