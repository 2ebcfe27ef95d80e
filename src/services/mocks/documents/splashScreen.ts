/*
 * Provides the splash screen pictures for signed-in and signed-out guests, told apart by their
 * tag. Both items are built when the module loads.
 */
import { AssetType, SplashScreenTags } from '@/content/constants';
import { getSamplePicture } from '@/content/images/getServicePicture';
import type { SplashScreenContent, SplashScreenItem } from '@/content/types';

/**
 * The path and the sample picture's URL derive from the same name, so they can't drift apart.
 */
const describePicture = (tag: string, title: string, picture: string): SplashScreenItem => ({
  _tags: [tag],
  title,
  asset: {
    path: `/content/dam/zandoro/mobile-app-labels-and-icons/images/${picture}.jpg`,
    type: AssetType.IMAGE,
    _dmS7Url: getSamplePicture(picture),
  },
  videoKeyFrameImage: null,
});

export const mockSplashScreen: SplashScreenContent = {
  data: {
    splashScreen: {
      items: [
        describePicture(SplashScreenTags.AUTHENTICATED, 'Beach', 're_3x2_flat_beach_01'),
        describePicture(SplashScreenTags.UNAUTHENTICATED, 'Unauth image', 're_3x2_flat_beach_03'),
      ],
    },
  },
};
