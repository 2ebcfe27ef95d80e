/*
 * Supplies two slides for the home screen's carousel, in the order of their positions. The content
 * test expects exactly these two titles.
 */
import { AssetType } from '@/content/constants';
import { getSamplePicture } from '@/content/images/getServicePicture';
import type { ContentAsset, HeroCarouselContent } from '@/content/types';

/**
 * The path and the picture's address are set separately, so a reader that takes the address shows
 * `picture`, whatever `file` says.
 */
const describeAsset = (file: string, picture: string): ContentAsset => ({
  path: `/content/dam/zandoro/mobile-app-labels-and-icons/images/${file}`,
  type: AssetType.IMAGE,
  _dmS7Url: getSamplePicture(picture),
});

/** The editors' slides: the image service shows other pictures than the files that they name. */
export const mockHeroCarousel: { data: { heroCarousel: HeroCarouselContent } } = {
  data: {
    heroCarousel: {
      items: [
        {
          title: 'Beach',
          position: '1',
          asset: describeAsset('re_3x2_flat_beach_01.jpg', 'icon.png'),
          videoKeyFrameImage: null,
        },
        {
          title: 'Boat',
          position: '2',
          asset: describeAsset('re_3x2_flat_boating_01.jpg', 're_3x2_flat_food_beverage_06.jpeg'),
          videoKeyFrameImage: null,
        },
      ],
    },
  },
};
