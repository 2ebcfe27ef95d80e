/*
 * Builds the image search result for one hotel: each picture is expanded into a default source and
 * a set of widths, next to the brand and one headline badge. The hotels test reads its property id
 * and the badge's icon.
 */
import { settings } from '@/platform/settings/settings';

import { tavrelInnLogos } from './propertyContent';

/**
 * Widest first; each breakpoint is the width of the next smaller size, and the last is 0 so that
 * some size fits any screen.
 */
const sizes = [
  { width: 1600, breakpoint: 1280 },
  { width: 1280, breakpoint: 1024 },
  { width: 1024, breakpoint: 768 },
  { width: 768, breakpoint: 376 },
  { width: 376, breakpoint: 0 },
];

const pictures = [
  { category: 'Exterior View', file: 'exterior-view-1' },
  { category: 'Lobby View', file: 'frontdesk' },
  { category: 'Guest Room', file: 'guestroom-ndd1-1' },
  { category: 'Property Amenity', file: 'breakfastbar' },
  { category: 'Property Amenity', file: 'breakfastarea' },
  { category: 'Pool View', file: 'pool' },
];

/**
 * The index comes from `map` and ends the asset's id, so each picture has its own path.
 */
function describePicture({ category, file }: { category: string; file: string }, index: number) {
  const path = `/adobe/dynamicmedia/deliver/dm-aid--6c1f3a52-0b7e-4d19-9a64-52968000000${index}/52968-${file}.jpg`;
  const variations = sizes.map(({ width, breakpoint }) => ({
    url: `${path}?width=${width}&preferwebp=true`,
    breakpoint,
    width,
  }));
  // The default source is the same address as the widest variation.
  return { category, altText: '', src: `${path}?width=1600&preferwebp=true`, variations };
}

/** The pictures of one hotel; their files belong to another. */
export const galleryDocument = {
  results: [
    {
      images: pictures.map(describePicture),
      brand: {
        link: `${settings.webHosts.dev65}/en-us/sample`,
        code: 'SB',
        title: 'Sample Brand',
        ...tavrelInnLogos,
      },
      headlineBadges: [
        {
          title: '',
          description: '',
          iconName: 'star',
          link: settings.webHosts.prod,
          priority: 2,
          ':type': 'headline-badge',
          image: null,
        },
      ],
      brandId: 'SB',
      propertyId: '00001',
    },
  ],
};
