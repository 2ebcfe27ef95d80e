import { useEvent } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, type ComponentProps, type RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useVideoAnalytics } from '@/analytics/useVideoAnalytics';
import { useGetJwpMediaUrl } from '@/content/video/useGetJwpMediaUrl';
import { getAppState, subscribeToAppState, type AppStateStatus } from '@/platform/appState/appState';

import { ImageContent } from './ImageContent';
import type { HeroCarouselItem, VideoState } from './types';

/** At its start a phone doesn't know yet that the app is active. */
const HIDDEN_STATES = new Set<AppStateStatus>(['background', 'inactive']);

export type HeroCarouselVideoProps = {
  item: HeroCarouselItem;
  index: number;
  testID: string;
  style?: StyleProp<ViewStyle>;
  height: number;
  isCurrentItem: boolean;
  /** Until then the film isn't fetched: it weighs more than all the photos, and nobody may come to it. */
  hasBeenCurrent: boolean;
  isScreenFocused: boolean;
  /** Filled while the slide is mounted. */
  videoStateRef?: RefObject<VideoState | null>;
  /** Called when the film can play, or when the picture in its place has loaded or failed. */
  onImageLoad?: (hasFailed: boolean) => void;
};

/** A silent film that loops while its slide is seen, with its still picture until it can play and when it can't. */
export function HeroCarouselVideo({
  item,
  index,
  testID,
  style,
  height,
  isCurrentItem,
  hasBeenCurrent,
  isScreenFocused,
  videoStateRef,
  onImageLoad,
}: HeroCarouselVideoProps) {
  const lookup = useGetJwpMediaUrl(item.jwpId);
  const address = (hasBeenCurrent && (item.jwpId ? lookup.data : item.asset._dmS7Url)) || '';
  const player = useVideoPlayer(address || null, (created) => {
    created.loop = true;
    created.muted = true;
    created.volume = 0;
  });
  const { status, error } = useEvent(player, 'statusChange', { status: player.status });
  const isReady = status === 'readyToPlay' && address !== '';
  const hasFailed = lookup.isError || (status === 'error' && address !== '');

  useVideoAnalytics({
    player,
    videoName: item.title,
    componentDescription: 'Hero Image',
    trackUserActions: false,
    sessionKey: address || undefined,
  });

  useEffect(() => {
    if (hasFailed && error) console.warn('🎥 Video player error:', error.message);
  }, [hasFailed, error]);

  const reportReady = useEffectEvent(() => onImageLoad?.(false));
  useEffect(() => {
    if (isReady) reportReady();
  }, [isReady]);

  const isWanted = isScreenFocused && isCurrentItem && !hasFailed;
  useEffect(() => {
    const update = () => (isWanted && !HIDDEN_STATES.has(getAppState()) ? player.play() : player.pause());
    update();
    return subscribeToAppState(update);
  }, [player, isWanted]);

  useEffect(() => {
    if (!videoStateRef) return;
    videoStateRef.current = { getCurrentTime: () => player.currentTime || 0, isPlaying: () => player.playing };
    return () => {
      videoStateRef.current = null;
    };
  }, [player, videoStateRef]);

  const still = item.videoKeyFrameImage?._dmS7Url;
  if (hasFailed) {
    return (
      <ImageContent
        address={still}
        height={height}
        index={index}
        onImageLoad={onImageLoad}
        style={style}
        testID={`${testID}-fallback`}
      />
    );
  }
  return (
    <View style={[style, { height }]}>
      <VideoView
        contentFit="cover"
        nativeControls={false}
        // Phones and browsers have a class of player each, and the view of either takes its own.
        // oxlint-disable-next-line typescript/no-unnecessary-type-assertion
        player={player as ComponentProps<typeof VideoView>['player']}
        playsInline
        style={styles.film}
      />
      {!isReady && still ? (
        <View style={styles.poster} testID={`${testID}-video-poster-${index}`}>
          <ImageContent address={still} height={height} index={index} style={style} testID={`${testID}-video-poster`} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  poster: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // Browsers would show a film in its own size.
  film: { ...StyleSheet.absoluteFill, height: '100%', width: '100%' },
});
