/*
 * Holds the sample of what editors can write about one hotel: pictures, brand, notices, badges,
 * labels, sections and a seasonal offer. Small helpers turn a subject word into image addresses,
 * and one wellness block fills two of the three sections. The whole object is built once at load
 * time, when the production web host is read from the settings for the brand link. Importers
 * therefore share a single object, and a test that changes it changes it for the others in the
 * same module registry.
 */
import { settings } from '@/platform/settings/settings';

/**
 * Goes before the pictures and most of the links inside the sections. The brand logos and the
 * paths of the seasonal offer do without it and stay relative, so code that shows them has to cope
 * with both forms.
 */
const host = 'https://hotel.example';
/**
 * White and color logo are the same picture here, so a mix-up of the two cannot be seen with this
 * sample; only the short logo has a path of its own.
 */
const logo = '/content/dam/page-thumbnails/brands/tavrel-inn.png';

/** Sample brands borrow them. */
export const tavrelInnLogos = {
  whiteLogo: logo,
  colorLogo: logo,
  shortLogo: '/content/dam/app-2-0/brand-icons/tv_brand_icon_circle.svg',
};

/**
 * Makes an entry of the picture gallery, with one image for each of two screen sizes. The subject
 * goes into the file names only: 'pool' ends in /images/pool-mobile.jpg and
 * /images/pool-desktop.jpg. It is not encoded, so it has to be written in a form that fits a path,
 * as 'deluxe-room' is. The alternative text is a full sentence of its own and is not derived from
 * the title.
 */
const toPicture = (category: string, title: string, subject: string, altText: string) => ({
  category,
  title,
  altText,
  image: { mobile: `${host}/images/${subject}-mobile.jpg`, desktop: `${host}/images/${subject}-desktop.jpg` },
});

/**
 * Unlike the gallery pictures, these have no desktop version. Sections, intros, elements and
 * badges all use this form, so code that reads the desktop image of one of them gets undefined and
 * needs the mobile one instead.
 */
const toImage = (subject: string) => ({ mobile: `${host}/images/${subject}-mobile.jpg` });

const wellness = {
  image: toImage('amenities'),
  intro: {
    title: 'Time for <em>Yourself</em>',
    subtitle: 'Unwind after a day in the city',
    description:
      'Swim, stretch or do nothing at all: everything on the wellness floor is open to each guest from early morning on.',
    image: toImage('amenities-intro'),
  },
  elements: [
    {
      '@type': 'text-image',
      title: 'Spa & Wellness Center',
      subtitle: 'Massages and a steam room',
      description:
        'Our therapists welcome you every day of the week, and the steam room is warm from morning until late.',
      image: toImage('spa'),
      links: [{ '@type': 'button', title: 'Book Spa Treatment', link: `${host}/spa/book` }],
    },
    {
      '@type': 'text-image',
      title: 'Fitness Center',
      subtitle: 'Open around the clock',
      description: 'Weights, treadmills and bicycles stand ready for you at any hour; your room key opens the door.',
      image: toImage('fitness'),
      links: [{ '@type': 'web-icon', title: 'View Equipment List', link: `${host}/fitness/equipment` }],
    },
  ],
};

/** Everything that editors may write about a hotel. Code and logos of its brand are those of two brands. */
export const propertyContentDocument = {
  images: [
    toPicture('Exterior', 'Hotel Exterior View', 'hotel-exterior', 'The hotel and its garden in the evening.'),
    toPicture('Lobby', 'Grand Lobby', 'lobby', 'The lobby with its high windows and sofas.'),
    toPicture('Room', 'Deluxe Room', 'deluxe-room', 'A deluxe room with a wide bed and a desk.'),
    toPicture('Pool', 'Rooftop Pool', 'pool', 'The pool on the roof, high above the city.'),
  ],
  brand: {
    code: 'ZG',
    title: 'Zandoro Garden',
    link: `${settings.webHosts.prod}/zandoro-garden`,
    ...tavrelInnLogos,
  },
  notifications: [
    {
      title: 'Welcome Amenity',
      description:
        'Guests find a small welcome gift in their room <strong>until December 31, 2024</strong>, free of charge.',
    },
    {
      title: 'Pool Maintenance',
      description:
        'The pool on the roof is closed for maintenance <em>from January 9 to January 16, 2025</em>; the spa stays open.',
    },
  ],
  badges: [
    {
      title: 'AAA Four Diamond',
      description: 'For its rooms and service, the hotel holds the <strong>Four Diamond</strong> award.',
      image: toImage('four-diamond'),
      link: 'https://diamonds.example/hotels',
    },
    {
      title: 'Green Key Certified',
      description: 'For saving energy and water, the hotel holds the <em>Green Key</em> certificate.',
      image: toImage('green-key'),
      link: 'https://green-key.example/hotels',
    },
  ],
  chips: [
    { title: 'Free Wi-Fi', icon: 'wifi' },
    { title: 'Pet Friendly', icon: 'pet' },
    { title: 'Fitness Center', icon: 'fitness' },
    { title: 'Business Center', icon: 'business' },
  ],
  intro: {
    title: 'Your <strong>home</strong> between the river and the market',
    subtitle: 'Big rooms, good food and <em>city views</em> on all floors',
    description:
      'The hotel stands where the old town meets the harbor. Theaters, museums and the market are a short walk away, and the ' +
      'airport train stops at the corner. After a long day the pool on the roof and three restaurants wait for you.',
  },
  labels: {
    keyAmenities: 'Key Amenities',
    viewPolicies: 'Hotel & Pet Policies',
    checkIn: 'Check-in',
    checkOut: 'Check-out',
    childrenStayPolicy: 'Children Policy',
    petPolicy: 'Pet Policy',
    smokePolicy: 'Smoking Policy',
    generalInformation: 'General Information',
    diningOptions: 'Dining Options',
    recreationalFacilities: 'Recreational Facilities',
    businessServices: 'Business Services',
  },
  sections: [
    {
      '@type': 'dining',
      title: 'Dining',
      image: toImage('dining'),
      intro: {
        title: 'Good <strong>Food</strong> All Day',
        subtitle: 'From breakfast to the last drink',
        description:
          'Two kitchens cook with what farms nearby bring in each morning; breakfast is served until noon on every weekend.',
        image: toImage('dining-intro'),
      },
      elements: [
        {
          '@type': 'text-image',
          title: 'The Sample Steakhouse',
          subtitle: 'Steaks from the open fire',
          description:
            'Choose your cut at the counter and watch how it is grilled over the open fire in the dining room.',
          image: toImage('steakhouse'),
          links: [
            { '@type': 'web-icon', title: 'Visit Website', link: `${host}/steakhouse` },
            { '@type': 'button', title: 'Make a Reservation', link: `${host}/steakhouse/reserve` },
          ],
        },
        {
          '@type': 'text-image',
          title: 'The Sample Rooftop Lounge',
          subtitle: 'Drinks above the city',
          description: 'Small plates and long drinks are served beside the pool from five in the afternoon until late.',
          image: toImage('lounge'),
          links: [{ '@type': 'call-icon', title: 'Call for Reservations', link: 'tel:+1-407-555-0100' }],
        },
      ],
    },
    { '@type': 'amenities', title: 'Amenities', ...wellness },
    { '@type': 'furnished', title: 'Furnished Suites', ...wellness },
  ],
  highUpOfferDetails: {
    title: 'The Summer of Rewards!',
    description: 'Earn free nights with every summer stay that qualifies today.',
    startDate: '2026-06-01T00:00:00+0000',
    endDate: '2026-08-31T23:59:59+0000',
    enabled: true,
    iconUrl: '/content/dam/zandoro/offers/summer-rewards-icon.svg',
    iconAlt: 'Summer rewards icon',
    ctaLabel: 'Learn More',
    ctaType: 'external',
    ctaUrl: '/content/zandoro/offers/summer-rewards',
  },
};
