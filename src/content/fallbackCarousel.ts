/*
 * Builds, once at module load, a carousel of a single beach slide: a host, a content path and
 * rendition parameters form its remote address, and `getServicePicture` gives a second picture
 * from the same name.
 */
import { settings } from '@/platform/settings/settings';
import { isFlavor } from '@/services/environments/flavor';
import { getAndroidMockBaseUrl } from '@/services/environments/mockBaseUrl';

import { AssetType } from './constants';
import { getServicePicture } from './images/getServicePicture';
import type { HeroCarouselContent } from './types';

const PICTURE = 're_3x2_flat_beach_01';
const PATH = `/content/dam/zandoro/mobile-app-labels-and-icons/images/${PICTURE}.jpg`;
const RENDITION = 'fmt=webp&wid=400&hei=300&fit=crop&crop=center&qlt=75';

/**
 * Fixed when the module loads, so the slide keeps this host for as long as the app runs.
 */
const contentHost = isFlavor('mock') ? getAndroidMockBaseUrl() : settings.contentHosts.production;

/** The home page's pictures while nothing has come: one slide, so that the page never begins empty. */
export const FALLBACK_CAROUSEL_ITEMS: HeroCarouselContent = {
  items: [
    {
      title: 'Beach',
      position: '0',
      asset: {
        path: `${contentHost}${PATH}?${RENDITION}`,
        type: AssetType.IMAGE,
        _dmS7Url: getServicePicture(PICTURE),
      },
      videoKeyFrameImage: null,
    },
  ],
};
