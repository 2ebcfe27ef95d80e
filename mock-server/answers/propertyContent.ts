/*
 * Assembles the content of a hotel's page from its pictures, story, dining, rooms for meetings,
 * notices and awards. Most of the texts come from the hotelPage modules; the code here picks,
 * orders and wraps them. The day is needed only for the running offer.
 */
import { getHotelPictures, getLogoPath, type HotelPicture } from '../pictures/addresses';
import { amenities, awards, badges } from '../world/amenities';
import { makeSlug } from '../world/brands';
import { mix, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { describeDining } from './hotelPage/dining';
import { listFilms } from './hotelPage/film';
import { describeRunningOffer, listNotices } from './hotelPage/news';
import { picture } from './hotelPage/parts';
import { describeMeetings, describeSuites } from './hotelPage/spaces';
import { tellStory } from './hotelPage/story';
import { getTierCode } from './property';

/** A hotel's page on the content platform: pictures, texts, awards, and where to eat and meet. */

const widths = [
  { breakpoint: 1280, width: 1280 },
  { breakpoint: 768, width: 960 },
  { breakpoint: 0, width: 480 },
];

/**
 * Each picture is offered in three widths through the query, so a path a.jpg becomes
 * a.jpg?width=960 for breakpoint 768. The path must not bring a query of its own.
 */
export const describePicture = ({ category, text, path }: HotelPicture) => ({
  category,
  altText: text,
  title: category,
  caption: '',
  src: path,
  variations: widths.map(({ breakpoint, width }) => ({ url: `${path}?width=${width}`, breakpoint, width })),
});

const describeBrand = ({ brand }: Hotel) => ({
  code: brand.code,
  title: brand.name,
  link: `/hotels/${makeSlug(brand.name)}`,
  whiteLogo: getLogoPath(brand.code),
  colorLogo: getLogoPath(brand.code),
  shortLogo: getLogoPath(brand.code),
});

/**
 * A hotel may lack dining, suites or meetings; their undefined results are removed here so that
 * the list holds only real sections.
 */
const describeSections = (hotel: Hotel) =>
  [describeDining(hotel), describeSuites(hotel), describeMeetings(hotel), ...describePleasures(hotel)].filter(
    (section) => section !== undefined,
  );

/** Shown beside the list of all amenities. */
const describePleasures = (hotel: Hotel) =>
  getHotelPictures(hotel)
    .filter(({ kind }) => ['pool', 'spa', 'gym'].includes(kind))
    .map(({ category, text, path }) => ({ '@type': 'amenities', title: category, image: picture(path, text) }));

/** One hotel in nine has won something. */
const describeAwards = ({ seed }: Hotel) => {
  // A mix of 18 leaves no remainder and wins, while 20 gives an empty list.
  if (mix(seed, 64) % 9 !== 0) return [];
  // Drawn with 74 instead of 64, because the value for 64 has already been used to select the
  // winners.
  const { code, title } = pick(awards, seed, 74);
  const path = `/pictures/badge/${code.toLowerCase()}.svg`;
  return [{ title, priority: 1, imageVariationUrl: path, image: picture(path, title) }];
};

/**
 * The template follows the award tier, not the kind of brand. Chips are the first four matches in
 * the order of the catalogue, whatever the order of the hotel's codes. Films come after the
 * pictures.
 */
export const describePropertyContent = (hotel: Hotel, today: number) => ({
  propertyId: hotel.code,
  brandId: hotel.brand.code,
  template: hotel.awardTier === 3 ? 'upscale' : 'standard',
  images: [...getHotelPictures(hotel).map(describePicture), ...listFilms(hotel)],
  brand: describeBrand(hotel),
  notifications: listNotices(hotel),
  badges: describeAwards(hotel),
  headlineBadges: badges
    .filter(({ code, type }) => type === 'headline-badge' && hotel.badgeCodes.includes(code))
    .map(({ title, description }) => ({
      title,
      description,
      iconName: 'star',
      link: '',
      priority: 2,
      ':type': 'headline-badge',
      image: null,
    })),
  chips: amenities
    .filter(({ code }) => hotel.amenityCodes.includes(code))
    .slice(0, 4)
    .map(({ name, icon }) => ({ title: name, icon })),
  intro: tellStory(hotel),
  labels: {
    keyAmenities: 'Key Amenities',
    viewPolicies: 'Hotel & Pet Policies',
    checkIn: 'Check In',
    checkOut: 'Check Out',
    childrenStayPolicy: 'Children Stay Free Policy',
    petPolicy: 'Pet Policy',
    smokePolicy: 'Smoking Policy',
  },
  sections: describeSections(hotel),
  highUpOfferDetails: describeRunningOffer(hotel, today),
  brandTier: getTierCode(hotel),
});
