/*
 * Describes a hotel twice over: describeFoundHotel gives the flat item for a list of results,
 * describeHotelRecord the whole record of one hotel. Both draw on the same small helpers for
 * times, address, phone and tier, so the two answers agree about a hotel. The forms differ in
 * detail, though: many numbers are text in both, and the review count is text in the item but a
 * number in the record. Two flags decide whether the record's longer amenity lists are filled.
 */
import type { MultiPropertySearchItem, PropertySearchResult } from '@/services/search/types';

import { accessibleFeatures, amenities, badges } from '../world/amenities';
import { mix } from '../world/chance';
import { getHotelPath, type Hotel } from '../world/hotels';
import { awardPoints } from '../world/ratePlans';
import { getCancellationPolicy, getGeneralInformation, getPetPolicy } from './hotelPage/houseRules';

/** One hotel in the two forms in which the search service tells it: an item of a list, and the whole record. */

export const getTierCode = (hotel: Hotel): string => (hotel.brand.isTier ? hotel.brand.code : '');
/**
 * Tier 3 becomes '103', the same numbering as in the redemption tiers of the profile.
 */
export const getTierNumber = (hotel: Hotel): string => String(100 + hotel.awardTier);
/**
 * A tier without an entry in awardPoints costs '0' rather than 'undefined'.
 */
export const getTierPoints = (hotel: Hotel): string => String(awardPoints[hotel.awardTier] ?? 0);

/**
 * Times are four digits without a colon. A remainder of 0 means the later hour, so a mix of 9
 * gives 1600 and a mix of 10 gives 1500.
 */
export const getCheckInTime = (hotel: Hotel): string => (mix(hotel.seed, 50) % 3 === 0 ? '1600' : '1500');
/**
 * Uses 51 where check-in uses 50, so that a late check-in doesn't decide the check-out as well.
 */
export const getCheckOutTime = (hotel: Hotel): string => (mix(hotel.seed, 51) % 3 === 0 ? '1200' : '1100');
/** "407-5550142", as people of its own country write it. */
const getPhone = ({ phone }: Hotel): string => phone.replace(/^\+\d+-(\d+)-(\d+)-/, '$1-$2');
/**
 * The ending .example is reserved for examples, so no real mailbox can stand behind the address.
 */
const getEmail = (hotel: Hotel): string => `frontdesk.${hotel.code}@hotels.example`;

const describeAddress = (hotel: Hotel) => ({
  address1: hotel.street,
  address2: '',
  address3: null,
  city: hotel.town,
  state: hotel.regionName,
  stateCode: hotel.regionCode,
  postalCode: hotel.postalCode,
  country: hotel.countryName,
  countryCode: hotel.countryCode,
});

/** Some searches don't know what guests think of the hotels. */
const isRatingKnown = ({ city }: Hotel): boolean => city.name !== 'Durham';

/**
 * The distance is measured by the caller and only rounded here, 2.34 to '2.3'. Where ratings are
 * unknown, both rating and reviewNum are null, so that no count appears without its rating. The
 * code lists are copied, which keeps changes to the answer away from the hotel.
 */
export const describeFoundHotel = (hotel: Hotel, distance: number): MultiPropertySearchItem => ({
  hotelCode: hotel.code,
  hotelId: hotel.code,
  brand: hotel.brand.code,
  location: null,
  hotelName: hotel.name,
  latitude: hotel.latitude.toFixed(6),
  longitude: hotel.longitude.toFixed(6),
  checkInTime: getCheckInTime(hotel),
  checkOutTime: getCheckOutTime(hotel),
  rating: isRatingKnown(hotel) ? hotel.rating : null,
  ratingUrl: null,
  uniqueUrl: getHotelPath(hotel),
  propUrl: null,
  guestConnectUrl: null,
  domainUrl: null,
  brandTier: getTierCode(hotel),
  hotelImage: null,
  hotelPolicy: null,
  hotelFees: null,
  amenityCompare: null,
  amenityBrand: null,
  amenities: [...hotel.amenityCodes],
  filterAmenities: [...hotel.badgeCodes],
  propertyAttributes: ['Direct Bill'],
  reviewNum: isRatingKnown(hotel) ? String(hotel.ratingCount) : null,
  tierPoints: getTierPoints(hotel),
  tierNum: getTierNumber(hotel),
  ...describeAddress(hotel),
  phone1: getPhone(hotel),
  fax: '',
  email: getEmail(hotel),
  freeStay: false,
  rooms: null,
  ratePlans: null,
  distance: distance.toFixed(1),
  pacRate: null,
});

/**
 * Flags and ages are text here, 'true', '17', 'Y' or 'N', not booleans or numbers.
 */
function describePolicies(hotel: Hotel) {
  const isSmokeFree = hotel.amenityCodes.includes('NONSMK');
  return {
    checkInTime: getCheckInTime(hotel),
    checkOutTime: getCheckOutTime(hotel),
    childStayFree: 'true',
    childMaxAge: '17',
    petPolicyindicator: hotel.amenityCodes.includes('PETS') ? 'Y' : 'N',
    petpolicy: getPetPolicy(hotel),
    smokeFreePolicy: isSmokeFree ? 'Y' : 'N',
    hotelAlertsPriority: '',
    hotelAlertsMessage: getGeneralInformation(hotel),
    cancellationPolicy: getCancellationPolicy(hotel),
  };
}

/**
 * The same rules as label and value with # between them. The age of 17 is written here and in
 * describePolicies, so both have to change together. A hotel that isn't smoke-free has no entry
 * for it at all.
 */
const listPolicies = (hotel: Hotel): string[] => [
  `Check-In Time#${getCheckInTime(hotel)}`,
  `Check-Out Time#${getCheckOutTime(hotel)}`,
  'Children Stay Free Policy#Yes And Child Max Age is 17',
  `Pet Policy#${getPetPolicy(hotel)}`,
  ...(hotel.amenityCodes.includes('NONSMK') ? ['Smoke Free Policy#100% Non Smoking'] : []),
];

/**
 * Starts from the catalogue, not from the hotel's codes, because name and rank are kept there; a
 * code that the catalogue lacks is left out. Each amenity forms a group of its own.
 */
const describeAmenities = (hotel: Hotel) =>
  amenities
    .filter(({ code }) => hotel.amenityCodes.includes(code))
    .toSorted((one, other) => one.rank - other.rank)
    .map(({ rank, name }) => ({
      groupRank: rank,
      groupDetails: [
        {
          rankId: 1,
          amenityName: name,
          amenityNameEN: name,
          inLangSource: 'ENDC',
          otaCode: null,
        },
      ],
    }));

/**
 * Ranks are counted after the filter, so they have no gaps: a hotel with the first and third badge
 * gets 1 and 2.
 */
const describeBadges = (hotel: Hotel) =>
  badges
    .filter(({ code }) => hotel.badgeCodes.includes(code))
    .map(({ code }, index) => ({
      groupRank: index + 1,
      groupDetails: [{ rankId: 1, amenityName: code, amenityNameEN: code, inLangSource: 'ENDC', otaCode: null }],
    }));

/**
 * Groups are numbered by room and features within each room, both from 1. Only accessible rooms
 * fill featuresDetails, with their first three features; others have an empty list.
 */
const describeRoomAmenities = (hotel: Hotel) =>
  hotel.rooms.map((room, index) => ({
    roomType: room.code,
    amenitiesDetails: [
      {
        groupRank: index + 1,
        groupDetails: room.features.map((name, rank) => ({
          rankId: rank + 1,
          amenityName: name,
          amenityNameEN: name,
          inLangSource: null,
          otaCode: null,
        })),
      },
    ],
    featuresDetails: room.isAccessible
      ? room.features
          .slice(0, 3)
          .map((featureName) => ({ featureName, featureNameEN: featureName, inLangSource: 'en-US' }))
      : [],
  }));

/** Fields of the record that this company leaves empty. */
const unusedFields = {
  propertyThumbnailImage: null,
  alertPriority: null,
  url: null,
  videos: null,
  imageList: [],
  alertMessage: null,
  sabreId: '',
  attractions: '',
  diningOptions: '',
  brandDinningFlag: '',
  phInFlag: null,
  preArrivalEmail: null,
  roomAmenityList: [],
  hotelFees: [],
  amenityCompare: [],
  amenityBrand: [],
  otherAmenities: [],
  brandName: null,
  stateName: null,
  countryName: null,
  ratingUrl: '',
  uri: null,
  amenities: [],
  images: [],
  promotions: [],
  restaurants: null,
  dining: { brandDining: null, onsiteRestaurants: [] },
  attractionsList: null,
  drkMapId: null,
};

export type Sections = {
  /**
   * Governs two fields of the record, accessibleAmenities and amenitiesDetails. When it is false
   * they are empty lists, not missing.
   */
  hasAmenities: boolean;
  /**
   * Governs roomAmenities alone, in the same way.
   */
  hasRoomAmenities: boolean;
};

/**
 * Rounds to one decimal, not to halves, and caps at 5: 4.26 becomes 4.3, and 5.1 becomes 5.
 */
const half = (value: number): number => Math.round(Math.min(5, value) * 10) / 10;

/**
 * The partial ratings are offsets from the overall one: 4.5 gives 4.4 for rooms, 4.7 for service,
 * 4.3 for value and 4.6 for cleanliness. The exception for Durham isn't applied here, so the
 * record states a rating that the list leaves out.
 */
const describeRatings = (hotel: Hotel) => ({
  rating: hotel.rating,
  ratingSiteStatus: 'Active',
  ratingCount: hotel.ratingCount,
  subRatings: {
    ratingRoomsAverage: half(hotel.rating - 0.1),
    ratingServiceAverage: half(hotel.rating + 0.2),
    ratingValueAverage: half(hotel.rating - 0.2),
    ratingCleanlinessAverage: half(hotel.rating + 0.1),
  },
  reviewCount: null,
});

/**
 * The empty fields are spread first so that a field set further down wins over its default.
 * Several names carry one value, such as TierNum and tierNum, and have to stay equal. Unlike in
 * the list item, hotelId is null, and the code stands in id, propertyId and altPropertyID.
 */
export const describeHotelRecord = (hotel: Hotel, sections: Sections): PropertySearchResult => ({
  ...unusedFields,
  id: hotel.code,
  name: hotel.name,
  imageUrl: null,
  description: '',
  propertyId: hotel.code,
  brand: hotel.brand.code,
  // Other hotels name their brand's kind of house here.
  brandTier: getTierCode(hotel) || `${hotel.brand.code} Inn`,
  synxis: true,
  ...describeAddress(hotel),
  phone1: getPhone(hotel),
  phone2: getPhone(hotel),
  fax: '',
  email: getEmail(hotel),
  ...describeRatings(hotel),
  checkInTime: getCheckInTime(hotel),
  checkOutTime: getCheckOutTime(hotel),
  longitude: hotel.longitude.toFixed(6),
  latitude: hotel.latitude.toFixed(6),
  directBillSupported: true,
  tierPoints: getTierPoints(hotel),
  preArrivalFlag: false,
  accessibleAmenities: sections.hasAmenities
    ? accessibleFeatures.map(([accessibleCode, name]) => ({
        accessibleCode,
        amenityName: name,
        amenityNameEN: name,
        available: true,
      }))
    : [],
  hotelPolicy: listPolicies(hotel),
  hotelPolicies: describePolicies(hotel),
  filterAmenities: describeBadges(hotel),
  uniqueUrl: getHotelPath(hotel),
  creditCards: [
    { ccid: 'AX', ccName: 'American Express' },
    { ccid: 'DS', ccName: 'Discover' },
    { ccid: 'MC', ccName: 'Master Card' },
    { ccid: 'VI', ccName: 'Visa Card' },
  ],
  hotelName: hotel.name,
  hotelAddressLine: hotel.street,
  hotelCity: hotel.town,
  hotelState: hotel.regionName,
  hotelPostalCode: hotel.postalCode,
  hotelCountryName: hotel.countryName,
  altPropertyID: hotel.code,
  hotelId: null,
  amenitiesDetails: sections.hasAmenities ? describeAmenities(hotel) : [],
  roomAmenities: sections.hasRoomAmenities ? describeRoomAmenities(hotel) : [],
  TierNum: getTierNumber(hotel),
  tierNum: getTierNumber(hotel),
  textingNumber: hotel.amenityCodes.includes('DGRMKY') ? hotel.phone : null,
  restrictions: { adultsOnly: null },
});
