import type { BrandClass } from './brands';

/** What a hotel offers: the code that searches filter by, the words that guests read and how important it is. */
export type Amenity = {
  code: string;
  filterName: string;
  /** The name in a hotel's own list; smaller ranks stand first. */
  name: string;
  rank: number;
  /** The icon that the app draws beside the name. */
  icon: string;
  /** How likely a hotel of each class has it; 1 means always. */
  share: { [Kind in BrandClass]?: number };
};

const everywhere = (share: number): Amenity['share'] => ({
  economy: share,
  midscale: share,
  upscale: share,
  luxury: share,
  extended: share,
  resort: share,
  casino: share,
});

export const amenities: readonly Amenity[] = [
  {
    code: 'BRKFST',
    filterName: 'Free Breakfast',
    name: 'Free Breakfast',
    rank: -22,
    icon: 'breakfast',
    share: { midscale: 0.95, economy: 0.35, extended: 0.7 },
  },
  { code: 'FREWFI', filterName: 'Free WiFi', name: 'Free WiFi', rank: -18, icon: 'wifi', share: everywhere(1) },
  {
    code: 'POOL',
    filterName: 'Pools',
    name: 'Pool - Outdoor',
    rank: -16,
    icon: 'pool',
    share: { economy: 0.25, midscale: 0.6, upscale: 0.6, luxury: 0.85, extended: 0.4, resort: 1, casino: 1 },
  },
  {
    code: 'FREPRK',
    filterName: 'Free Parking',
    name: 'Free Parking',
    rank: -12,
    icon: 'parking',
    share: { economy: 0.9, midscale: 0.7, extended: 0.8 },
  },
  {
    code: 'PETS',
    filterName: 'Pets Allowed',
    name: 'Pet Friendly',
    rank: -11,
    icon: 'pets',
    share: { economy: 0.7, midscale: 0.5, upscale: 0.35, luxury: 0.3, extended: 0.9, resort: 0.3 },
  },
  {
    code: 'GYM',
    filterName: 'Fitness Center',
    name: 'Fitness Center',
    rank: -10,
    icon: 'gym',
    share: { midscale: 0.7, upscale: 0.95, luxury: 1, extended: 0.7, resort: 1, casino: 1 },
  },
  {
    code: 'NONSMK',
    filterName: '100% Smoke-Free Hotel',
    name: '100% Smoke-Free Hotel',
    rank: -8,
    icon: 'smokeFree',
    share: { economy: 0.4, midscale: 0.9, upscale: 1, luxury: 1, extended: 0.9, resort: 0.9 },
  },
  {
    code: 'FULKIT',
    filterName: 'Full Kitchen',
    name: 'Full Kitchen',
    rank: -6,
    icon: 'kitchen',
    share: { extended: 1, resort: 0.4 },
  },
  {
    code: 'LNDRMT',
    filterName: 'On-Site Guest Laundry',
    name: 'On-Site Guest Laundry',
    rank: -5,
    icon: 'laundry',
    share: { economy: 0.5, midscale: 0.7, extended: 1, resort: 0.5 },
  },
  {
    code: 'RSTRNT',
    filterName: 'Restaurants',
    name: 'Restaurant',
    rank: 2,
    icon: 'restaurant',
    share: { midscale: 0.15, upscale: 0.9, luxury: 1, resort: 1, casino: 1 },
  },
  {
    code: 'BAR',
    filterName: 'Bar',
    name: 'Bar',
    rank: 4,
    icon: 'bar',
    share: { upscale: 0.8, luxury: 1, resort: 0.9, casino: 1 },
  },
  {
    code: 'SPA',
    filterName: 'Spa',
    name: 'Spa',
    rank: 6,
    icon: 'spa',
    share: { luxury: 0.8, resort: 0.7, casino: 0.8 },
  },
  { code: 'CASINO', filterName: 'Casino', name: 'Casino', rank: 7, icon: 'casino', share: { casino: 1 } },
  {
    code: 'b_meet',
    filterName: 'Meeting Banquet Facilities',
    name: 'Meeting Rooms',
    rank: 12,
    icon: 'meetingRoom',
    share: { midscale: 0.35, upscale: 0.9, luxury: 1, resort: 0.8, casino: 1 },
  },
  {
    code: 'BSCNT',
    filterName: 'Business Center',
    name: 'Business Center',
    rank: 16,
    icon: 'businessCenter',
    share: { midscale: 0.6, upscale: 0.9, luxury: 0.9, extended: 0.5 },
  },
  {
    code: 'SHUTL',
    filterName: 'Airport Shuttle',
    name: 'Airport Shuttle',
    rank: 20,
    icon: 'shuttle',
    share: { midscale: 0.2, upscale: 0.25, resort: 0.3 },
  },
  {
    code: 'EVCHRG',
    filterName: 'EV Charging',
    name: 'Electric Car Charging Station',
    rank: 24,
    icon: 'charging',
    share: { midscale: 0.2, upscale: 0.45, luxury: 0.7, extended: 0.2, resort: 0.5, casino: 0.8 },
  },
  {
    code: 'DGRMKY',
    filterName: 'Digital Room Key',
    name: 'Digital Room Key',
    rank: 28,
    icon: 'key',
    share: { midscale: 0.4, upscale: 0.7, luxury: 0.6, extended: 0.3 },
  },
  {
    code: 'b_tprk',
    filterName: 'Truck Bus Parking',
    name: 'Bus/Truck Parking',
    rank: 43,
    icon: 'truckParking',
    share: { economy: 0.7, midscale: 0.2 },
  },
  {
    code: 'FRNDSK',
    filterName: '24-Hour Front Desk',
    name: '24-Hour Front Desk',
    rank: 45,
    icon: 'frontDesk',
    share: everywhere(0.9),
  },
  {
    code: 'PUTRNS',
    filterName: 'Near Public Transportation',
    name: 'Near Public Transportation',
    rank: 47,
    icon: 'transport',
    share: everywhere(0.4),
  },
];

/** Programmes and awards, shown as badges. */
export const badges = [
  {
    code: 'ZDGREN',
    title: 'Zandoro Green',
    type: 'image-badge',
    description: 'This hotel saves water and energy and keeps waste low, checked every year.',
    share: 0.25,
  },
  {
    code: 'GATHRA',
    title: 'Gathra Meetings',
    type: 'image-badge',
    description: 'Meeting planners earn points here for every qualified event.',
    share: 0.18,
  },
  {
    code: 'BESTOF',
    title: 'Guest Favorite',
    type: 'headline-badge',
    description: 'Among the best rated hotels of its brand.',
    share: 0,
  },
] as const;

export type BadgeCode = (typeof badges)[number]['code'];

export const accessibleFeatures = [
  ['139', 'Accessible Front Desk'],
  ['129', 'Accessible Public Entrance'],
  ['131', 'Accessible Route to Accessible Guestrooms'],
  ['50', 'Accessible Route to Accessible Parking'],
  ['145', 'Accessible Car Self-Park'],
  ['29', 'Service Animals Welcome'],
  ['71', 'Staff Trained in Service to Guests with Disabilities'],
  ['74', 'TVs with Closed Captioning'],
] as const;
