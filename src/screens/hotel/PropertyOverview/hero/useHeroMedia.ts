import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { VideoState } from '@/components/carousel/types';
import { useImageGallery } from '@/components/ImageGallery/useImageGallery';
import { useToast } from '@/components/toast/useToast';
import { AssetType } from '@/content/constants';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';
import { useGetJwpMediaUrl } from '@/content/video/useGetJwpMediaUrl';
import { useHandedBack } from '@/navigation/handBack';
import { Screens } from '@/navigation/screens';

import { usePropertyVideoOrientation } from './usePropertyVideoOrientation';

const PLAYER_CLOSING_MS = 300;
const isFilm = ({ asset }: CarouselImage) => asset.type === AssetType.MULTIMEDIA;

/** Where the photos and the film at the top of a hotel's page lead: to the gallery, and to the film at full size. */
export function useHeroMedia(photos: readonly CarouselImage[], isScreenFocused: boolean) {
  const { t } = useLocale();
  const { showErrorToast } = useToast();
  const navigation = useNavigation();
  const { openGallery, presentGallery, leaveGallery, galleryProps } = useImageGallery(photos);
  const [index, setIndex] = useState(0);
  const film = photos.find(isFilm);
  const { data: videoUrl = '', refetch: findFilm } = useGetJwpMediaUrl(film?.jwpId);

  const videoStateRef = useRef<VideoState>(null);
  const lastPosition = useRef(0);
  const isFromGallery = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** The film goes on where it was. */
  const openFilm = () => {
    isFromGallery.current = false;
    navigation.navigate(Screens.PropertyVideoPlayer, {
      videoUrl,
      videoTitle: film?.title,
      initialPosition: videoStateRef.current?.getCurrentTime() || lastPosition.current,
      initialPaused: videoStateRef.current?.isPlaying() === false,
    });
  };
  const openFilmFromGallery = () => {
    if (!videoUrl) {
      showErrorToast(t('common.errorMessage'));
      void findFilm();
      return;
    }
    isFromGallery.current = true;
    leaveGallery();
    navigation.navigate(Screens.PropertyVideoPlayer, { videoUrl, initialPosition: 0 });
  };
  useHandedBack(Screens.PropertyVideoPlayer, ({ position }) => {
    lastPosition.current = position;
    if (isFromGallery.current) timer.current = setTimeout(presentGallery, PLAYER_CLOSING_MS);
  });

  usePropertyVideoOrientation({ activeItem: photos[index], isScreenFocused, onLandscapeVideo: openFilm, videoUrl });

  return {
    carouselProps: {
      onCounterPress: openGallery,
      onIndexChange: setIndex,
      onItemPress: (_index: number, item: CarouselImage) => (isFilm(item) && videoUrl ? openFilm() : openGallery()),
      videoStateRef,
    },
    galleryProps: { ...galleryProps, onVideoPress: openFilmFromGallery },
  };
}
