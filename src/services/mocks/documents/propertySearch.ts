/*
 * Builds the answer of a property search that found one hotel. Short tables at the top hold the
 * amenities and room types as tuples, and the exported object expands them into full records while
 * the module loads. Hotel amenities and room amenities go through the same helper, so their
 * records have the same fields. The check-in and check-out times are typed out in three places of
 * the object (the hotel itself, `hotelPolicy` and `hotelPolicies`), so a change to one has to be
 * made in the others too.
 */
import type { AmenityGroup, PropertySearchResponse } from '../../search/types';

/**
 * The answer repeats some facts under two field names. This one fills `name` and `hotelName`, and
 * the address and postal code below are doubled in the same way, so a constant keeps both copies
 * equal.
 */
const name = 'Tavrel Inn by Zandoro Orlando Downtown';
const address = '100 Sample Street';
const postalCode = '32801';
/**
 * Sent as `alertMessage` and again as `hotelPolicies.hotelAlertsMessage`, next to the priority
 * '3B', which is written out in both places.
 */
const alert =
  'At check-in each guest must show a government-issued photo ID and a credit card in their name. The card is charged for one night, and a refundable deposit may be held. Guests must be 21 or older. Thank you for staying.';
/**
 * Used alone in `hotelPolicies.petpolicy`, and behind the label in the `hotelPolicy` entry 'Pet
 * Policy#...'. Those entries part label and text with '#', so keep that character out of this
 * text.
 */
const petPolicy =
  'Up to two pets of 40 pounds or less are welcome per room for a non-refundable charge of 25.00 US dollars per pet and night. Service animals are always welcome and stay free of any charge.';

/**
 * Each row becomes a group that holds a single amenity. The rows ascend by `groupRank`, which may
 * be negative, while `rankId` follows no such order and may repeat: two rows have 1. Nothing sorts
 * them later, so the order here is the order in the answer.
 */
const hotelAmenities: [groupRank: number, rankId: number, name: string][] = [
  [-22, 4, 'Free Coffee & Breakfast Item'],
  [-12, 8, 'Free Parking'],
  [-11, 16, 'Pet Friendly'],
  [-10, 18, 'Pool - Outdoor'],
  [-8, 1, '100% Smoke-Free Hotel'],
  [-5, 1, 'On-Site Guest Laundry'],
  [16, 25, 'Business Center'],
  [28, 40, 'Early Check-in Available'],
  [29, 41, 'Late Check-out Available'],
  [36, 48, 'Elevators'],
  [41, 53, '24-Hour Front Desk'],
  [43, 55, 'Bus/Truck Parking'],
  [45, 57, 'RV Parking'],
  [51, 64, 'Rollaway Beds Available'],
  [52, 65, 'Cribs Available'],
  [54, 67, 'ATM'],
  [84, 100, 'Coffee/Tea Maker'],
  [85, 101, 'Hairdryer'],
];

/**
 * The codes are strings and the rows are ordered by name, not by code. Every row is sent with
 * `available: true`, so an amenity that the hotel lacks can't be expressed here.
 */
const accessibleAmenities: [code: string, name: string][] = [
  ['144', 'Accessible Business Center'],
  ['145', 'Accessible Car Self-Park'],
  ['139', 'Accessible Front Desk'],
  ['104', 'Accessible Guestroom Doorways with 32" of Clear Width'],
  ['143', 'Accessible Pool'],
  ['129', 'Accessible Public Entrance'],
  ['131', 'Accessible Route to Accessible Guestrooms'],
  ['50', 'Accessible Route to Accessible Parking'],
  ['130', 'Accessible Route to Front Desk'],
  ['135', 'Accessible Route to Pool'],
  ['146', 'Accessible Van Self-Park'],
  ['51', 'Accessible van parking'],
  ['149', 'Assistive Listening Devices for Meetings Upon Request'],
  ['136', 'Route From Accessible Public Entrance to Business Center is Accessible'],
  ['132', 'Route From Accessible Public Entrance to Venues Serving Food and Drink'],
  ['29', 'Service Animals Welcome'],
  ['71', 'Staff Trained in Service to Guests with Disabilities'],
  ['116', 'TTY Devices for Guest Use'],
  ['74', 'TVs with Closed Captioning'],
  ['141', 'Venues Serving Food and Drink are Wheelchair Accessible'],
];

/**
 * These twelve go to every room type after its own amenities. Duplicates are not removed, so NK2
 * lists both its own 'Hairdryer' and the 'Hair Dryer' from here.
 */
const inEveryRoom = [
  'Coffee/Tea Maker',
  'Bathroom Amenities',
  'Mini-Refrigerator',
  'Ironing Board',
  'Air Conditioning',
  'Free WiFi (high-speed)',
  'Microwave',
  'Hair Dryer',
  'Alarm Clock',
  'Desk',
  'Iron',
  'HDTV',
];

const accessibleFeatures = [
  'Bedroom is Wheelchair Accessible',
  'Visual Emergency Alarm',
  'Adjustable Height Hand-Held Shower Wand',
  'Closet Rods at Wheelchair Height',
  'Accessible Bathroom',
  'Bathtub Grab Bars',
  'Portable Bathtub Seats',
  'Raised Toilet Seat with Grab Bars',
  'Roll-In Shower',
  'Hearing Impaired Services Available',
];

/**
 * Takes the first eight of the ten features, which leaves out the roll-in shower and the services
 * for the hearing impaired.
 */
const withBathtub = accessibleFeatures.slice(0, 8);
/**
 * Takes the last eight, which leaves out the wheelchair accessible bedroom and the visual alarm.
 * The middle six are in both lists, so adding or moving a feature above shifts what either slice
 * contains.
 */
const withShower = accessibleFeatures.slice(-8);

/** By room type: what it has besides, and what makes it accessible. */
const roomTypes: [code: string, amenities: string[], features?: string[]][] = [
  ['PND1', ['Bathtub/Shower Combination'], withBathtub],
  ['NK2', ['Hairdryer', 'Safe']],
  ['PNK1', ['Bathroom Grab Bars'], withShower],
  ['PNK2', ['WC'], withShower],
  ['NK1', ['Rollaway Bed Available', 'Mini-refrigerator', 'Bathroom - Private']],
  ['NK3', []],
  ['NDD1', ['Adjoining Rooms']],
  ['NDD2', ['Hypoallergenic Pillows', 'TV - Color', 'Safe', 'Adjoining Rooms']],
  ['NDD3', []],
];

/**
 * Hotel amenities pass 'ENDC' as `inLangSource` and room amenities pass null. The English name is
 * a copy of the name.
 */
const toAmenity = (rankId: number, amenityName: string, inLangSource: string | null) => ({
  rankId,
  amenityName,
  amenityNameEN: amenityName,
  inLangSource,
  otaCode: null,
});

/** Each room type names its amenities in an order of its own. */
function describeRoomType([roomType, amenities, features = []]: (typeof roomTypes)[number], index: number) {
  // Rotates the common amenities by the position of the room type. NK2 has index 1, so its list
  // runs 'Hairdryer', 'Safe', then 'Bathroom Amenities' through 'HDTV', and 'Coffee/Tea Maker'
  // comes last. The two slices together still contain all twelve.
  const names = [...amenities, ...inEveryRoom.slice(index), ...inEveryRoom.slice(0, index)];
  // Ranks start at 1 and follow the rotated order: for NK2 'Hairdryer' gets 1 and 'Coffee/Tea
  // Maker' gets 14.
  const groupDetails = names.map((amenity, place) => toAmenity(place + 1, amenity, null));
  // A room type has one group with all its amenities, unlike the hotel's groups of one. `map`
  // supplies the index, so moving a row in `roomTypes` changes both its `groupRank` and its
  // rotation. A row without features gets an empty list.
  return {
    roomType,
    amenitiesDetails: [{ groupRank: index + 1, groupDetails }],
    featuresDetails: features.map((feature) => ({
      featureName: feature,
      featureNameEN: feature,
      inLangSource: 'en-US',
    })),
  };
}

/** Everything that the search index knows of one hotel. */
export const propertySearchSuccessMockData: PropertySearchResponse = {
  status: 'OK',
  errmsg: null,
  statusCode: null,
  errorCode: null,
  errorMessage: null,
  properties: [
    {
      id: '06929',
      name,
      propertyThumbnailImage: '',
      alertPriority: '3B',
      url: null,
      videos: null,
      imageList: [],
      description: '',
      alertMessage: alert,
      propertyId: '06929',
      brand: 'TV',
      brandTier: 'TV Inn',
      synxis: true,
      sabreId: '82910',
      address1: address,
      address2: '',
      address3: '',
      city: 'Orlando',
      state: 'Florida',
      stateCode: 'FL',
      postalCode,
      country: 'United States',
      countryCode: 'US',
      phone1: '407-5550142',
      phone2: '407-5550143',
      fax: '1-407-5550144',
      email: 'hotel06929@hotels.example',
      rating: 2.2,
      ratingSiteStatus: 'Active',
      ratingCount: 324,
      subRatings: {
        ratingRoomsAverage: 2.2,
        ratingServiceAverage: 2.8,
        ratingValueAverage: 2.7,
        ratingCleanlinessAverage: 2.3,
      },
      reviewCount: null,
      checkInTime: '1500',
      checkOutTime: '1100',
      longitude: '-81.379234',
      latitude: '28.542105',
      directBillSupported: true,
      attractions: '',
      diningOptions: '',
      tierPoints: '15000',
      brandDinningFlag: '',
      phInFlag: null,
      preArrivalFlag: false,
      preArrivalEmail: null,
      roomAmenityList: [],
      accessibleAmenities: accessibleAmenities.map(([accessibleCode, amenityName]) => ({
        accessibleCode,
        amenityName,
        amenityNameEN: amenityName,
        available: true,
      })),
      hotelPolicy: [
        'Check-In Time#1500',
        'Check-Out Time#1100',
        'Children Stay Free Policy#Yes And Child Max Age is 17',
        `Pet Policy#${petPolicy}`,
        'Smoke Free Policy#100% Non Smoking',
      ],
      hotelPolicies: {
        checkInTime: '1500',
        checkOutTime: '1100',
        childStayFree: 'true',
        childMaxAge: '17',
        petPolicyindicator: 'Y',
        petpolicy: petPolicy,
        smokeFreePolicy: 'Y',
        hotelAlertsPriority: '3B',
        hotelAlertsMessage: alert,
      },
      hotelFees: [],
      amenityCompare: [],
      amenityBrand: [],
      otherAmenities: [],
      filterAmenities: [],
      TierNum: '102',
      brandName: null,
      stateName: null,
      countryName: null,
      ratingUrl: '',
      uri: 'florida/orlando/tavrel-inn-by-zandoro-orlando-downtown',
      uniqueUrl: 'tavrel-inn/orlando-florida/tavrel-inn-orlando-downtown/overview',
      amenities: [],
      creditCards: [
        { ccid: 'AX', ccName: 'American Express' },
        { ccid: 'DC', ccName: 'Diners Club' },
        { ccid: 'DS', ccName: 'Discover' },
        { ccid: 'MC', ccName: 'Master Card' },
        { ccid: 'VI', ccName: 'Visa Card' },
        { ccid: 'JB', ccName: 'Japanese Credit Bureau' },
      ],
      images: [],
      promotions: [],
      restaurants: null,
      dining: { brandDining: null, onsiteRestaurants: [] },
      attractionsList: null,
      hotelName: name,
      hotelAddressLine: address,
      hotelCity: 'Orlando',
      hotelState: 'Florida',
      hotelPostalCode: postalCode,
      hotelCountryName: 'United States',
      altPropertyID: '06929',
      hotelId: null,
      amenitiesDetails: hotelAmenities.map(([groupRank, rankId, amenity]): AmenityGroup => ({
        groupRank,
        groupDetails: [toAmenity(rankId, amenity, 'ENDC')],
      })),
      roomAmenities: roomTypes.map(describeRoomType),
      tierNum: '102',
      textingNumber: null,
      drkMapId: null,
      restrictions: { adultsOnly: null },
    },
  ],
  hit: 'AWS',
};
