/**
 * Canned details of a single hotel with one exterior picture. The same address serves as the
 * source and as both variations, 1200 and 768, so the breakpoint makes no difference to the image.
 * Lists without content are empty arrays, not null.
 */
const picture = '/content/dam/property-images/en-us/zn/us/az/phoenix/10001/10001_exterior_view_1.jpg';

/** Stands for every hotel. */
export const mockPropertyDetails = {
  propertyId: '04088',
  brandId: 'ZN',
  images: [
    {
      category: 'Exterior',
      altText: 'Hotel exterior view',
      src: picture,
      variations: [1200, 768].map((breakpoint) => ({ breakpoint, url: picture })),
    },
  ],
  brand: { code: 'ZN', title: 'Zandoro', link: '', whiteLogo: '', colorLogo: '', shortLogo: '' },
  notifications: [],
  badges: [],
  headlineBadges: [],
  labels: [],
  sections: [],
  intro: {
    title: 'An Elegant Stay At One of a Zandoro Hotel',
    subtitle: 'Sophisticated accommodations in a great location',
    description: 'Stay at Zandoro Hotel with access to all the amenities you need for a comfortable stay.',
  },
};
