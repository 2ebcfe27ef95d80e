/**
 * Provides two banners for the search page, one with the bare minimum of fields and one with
 * nearly everything a banner can carry here. The file name serves as the image id and as part of
 * its path.
 */
const picture = 'tavrel-inn.jpg';
const path = `/content/dam/demo/brand-thumbnails/${picture}.transform/generic-max/image.jpg`;

/**
 * The first banner has no position, dates, length of stay or image, so readers must cope without
 * them. The second has fixed dates, so whether it is current depends on the clock.
 */
export const searchAlertDocument = {
  banners: [
    {
      type: 'cross-sell-banner',
      headline: '[MOCK] There is a Zandoro for every trip',
      description: '<p>One program, and a brand for every way to travel.</p>',
      brands: ['zr', 'tv'],
      channel: ['web', 'mobile'],
    },
    {
      type: 'promo-banner',
      headline: '[MOCK] Save up to 20% on your next stay',
      description: '<p>Members get their own rates at participating hotels.</p>',
      brands: ['zr'],
      channel: ['web'],
      position: 1,
      view: ['price', 'loyalty'],
      minLos: 1,
      maxLos: 7,
      userState: ['unauthenticated'],
      startDate: '2026-04-05T00:00:00+0000',
      endDate: '2026-04-26T00:00:00+0000',
      image: {
        id: picture,
        altText: 'Tavrel Inn Hotel',
        caption: '',
        src: path,
        variations: [{ url: path, breakpoint: 1280, width: 1600 }],
      },
      primaryCta: { href: '/en-us/hotels/deals', text: 'Book Now' },
      secondaryCta: { href: '/en-us/hotels/about', text: 'Learn More' },
    },
  ],
};
