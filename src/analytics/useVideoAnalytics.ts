import type { VideoPlayer } from 'expo-video';

interface VideoAnalyticsOptions {
  player: VideoPlayer;
  videoName?: string;
  componentDescription: string;
  trackUserActions?: boolean;
  sessionKey?: string;
}

/** Stands in until the experience platform is connected: nothing is counted. */
export const useVideoAnalytics = (_options: VideoAnalyticsOptions): void => undefined;
