import { getHotelPictures, getLogoPath, getPicturePath, type HotelPicture } from '../pictures/addresses';
import { amenities, badges } from '../world/amenities';
import { makeSlug } from '../world/brands';
import { getNumber, mix, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { getTierCode } from './property';

/** A hotel's page on the content platform: pictures, texts, awards, and where to eat and meet. */

const widths = [
  { breakpoint: 1280, width: 1280 },
  { breakpoint: 768, width: 960 },
  { breakpoint: 0, width: 480 },
];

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

const kitchens = ['Seasonal kitchen', 'Grill and salads', 'Noodles and small plates', 'Mediterranean kitchen'];
const restaurantNames = ['Copper Spoon', 'The Long Table', 'Fig & Barley', 'Harbor Lamp', 'Salt Meadow', 'Blue Plate'];

const picture = (src: string, altText: string) => ({ src, mobile: src, desktop: src, altText, variations: [] });

function describeRestaurant(hotel: Hotel, number: number) {
  const title = restaurantNames[(mix(hotel.seed, 60) + number) % restaurantNames.length] ?? '';
  return {
    '@type': 'text-image',
    title,
    subtitle: pick(kitchens, hotel.seed, 61 + number),
    description: `${title} serves guests and neighbors alike, with a few tables outside when the weather allows.`,
    image: picture(getPicturePath(hotel, 'restaurant', number + 1), title),
    links: [
      { '@type': 'web-icon', title: 'Visit Website', link: `https://${makeSlug(title)}.restaurants.example` },
      { '@type': 'call-icon', title: 'Call', link: `tel:${hotel.phone}` },
    ],
    hours: [
      { days: 'Monday to Friday', time: '7:00 AM - 10:00 PM' },
      { days: 'Saturday and Sunday', time: '8:00 AM - 11:00 PM' },
    ],
  };
}

function describeMeetingRoom(hotel: Hotel, number: number) {
  const seats = getNumber(hotel.seed, 70 + number, 2, 24) * 10;
  const title = `${['Cedar', 'Juniper', 'Willow'][number] ?? 'Oak'} Room`;
  return {
    '@type': 'text-image',
    title,
    subtitle: `Up to ${seats} people`,
    description: 'Daylight, a screen, and coffee whenever you want a break.',
    image: picture(getPicturePath(hotel, 'meeting', number + 1), title),
    links: [{ '@type': 'call-icon', title: 'Call', link: `tel:${hotel.phone}` }],
  };
}

type Section = { type: string; title: string; amenity: string; intro: string; elements: (hotel: Hotel) => object[] };

const sections: readonly Section[] = [
  {
    type: 'dining',
    title: 'Dining',
    amenity: 'RSTRNT',
    intro: 'Breakfast, dinner and everything between.',
    elements: (hotel) =>
      Array.from({ length: 1 + (mix(hotel.seed, 62) % 2) }, (_, number) => describeRestaurant(hotel, number)),
  },
  {
    type: 'meetings-and-events',
    title: 'Meetings & Events',
    amenity: 'b_meet',
    intro: 'Rooms for a talk between two or a party of many.',
    elements: (hotel) =>
      Array.from({ length: 1 + (mix(hotel.seed, 63) % 3) }, (_, number) => describeMeetingRoom(hotel, number)),
  },
];

const describeSections = (hotel: Hotel) =>
  sections
    .filter(({ amenity }) => hotel.amenityCodes.includes(amenity))
    .map(({ type, title, intro, elements }) => {
      const image = picture(getPicturePath(hotel, type === 'dining' ? 'restaurant' : 'meeting'), title);
      return {
        '@type': type,
        title,
        image,
        intro: { title, subtitle: '', description: intro, image },
        elements: elements(hotel),
      };
    });

const adjectives = ['quiet', 'bright', 'friendly', 'handsome', 'well-kept'];

const describeIntro = (hotel: Hotel) => ({
  title: `Stay in ${hotel.town}`,
  subtitle: `${hotel.rooms.length} kinds of rooms on ${hotel.floors} floors`,
  description:
    `${hotel.name} is a ${pick(adjectives, hotel.seed, 64)} place to stay in ${hotel.town}, ` +
    `${hotel.regionName || hotel.countryName}. The front desk is happy to tell you what is worth a walk.`,
});

export const describePropertyContent = (hotel: Hotel) => ({
  propertyId: hotel.code,
  brandId: hotel.brand.code,
  template: hotel.awardTier === 3 ? 'upscale' : 'standard',
  images: getHotelPictures(hotel).map(describePicture),
  brand: describeBrand(hotel),
  notifications:
    mix(hotel.seed, 65) % 12 === 0
      ? [
          {
            title: 'Special Notice',
            description: '<p>The elevator is being renewed. Please tell us if stairs are hard for you.</p>',
          },
        ]
      : [],
  badges: [],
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
  intro: describeIntro(hotel),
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
  brandTier: getTierCode(hotel),
});
