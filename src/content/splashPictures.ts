import { AssetType, SplashScreenTags } from './constants';
import type { ContentList, HeroCarouselContentItem, SplashScreenContent, SplashScreenItem } from './types';

type Pictured = Pick<SplashScreenItem, 'asset' | 'videoKeyFrameImage'>;

/** Names the guests' picture that the app brings along. */
export const BUILT_IN_GUEST_PICTURE = 'assets/unauth_fallback_splashscreen.png';

export const FALLBACK_SPLASHSCREEN_DATA: SplashScreenContent = {
  data: {
    splashScreen: {
      items: [
        {
          _tags: [SplashScreenTags.UNAUTHENTICATED],
          title: 'Fallback UnAuth Splash Screen',
          asset: { path: BUILT_IN_GUEST_PICTURE, type: AssetType.IMAGE, _dmS7Url: BUILT_IN_GUEST_PICTURE },
          videoKeyFrameImage: null,
        },
      ],
    },
  },
};

/** An editor may publish an item before its picture: it isn't shown yet. */
export const keepPictured = <Item extends Pick<Pictured, 'asset'>>({
  items,
}: ContentList<Item>): ContentList<Item> => ({
  items: items.filter(({ asset }: Partial<Item>) => asset),
});

/** A film is stood for by its still picture. */
export const getSplashScreenImageUrl = ({ asset, videoKeyFrameImage }: Pictured): string | undefined =>
  (asset.type === AssetType.MULTIMEDIA && videoKeyFrameImage ? videoKeyFrameImage : asset)._dmS7Url || undefined;

export const isSplashItemUnauthenticated = ({ _tags }: { _tags?: string[] }): boolean =>
  _tags?.includes(SplashScreenTags.UNAUTHENTICATED) ?? false;

/** Members see the first picture of the home page, so that it can stay when the home page opens. */
export const getAuthSplashImageFromCarousel = (
  data: readonly HeroCarouselContentItem[] | ContentList<HeroCarouselContentItem>,
): string | undefined => {
  const [first] = 'items' in data ? data.items : data;
  return first && getSplashScreenImageUrl(first);
};
