/**
 * Sample input and answers for looking up one reservation. The parameters come in a normal, a
 * special and an empty form, each also bundled with the base URL. The answers cover a reservation
 * that was found, one that was not, and failures. The confirmation 'ABC123' stands both in the
 * normal parameters and in the successful answer, so change the two together.
 */
export const mockBaseUrl = 'https://api.example.com';

export const mockParams = { firstName: 'Sample', lastName: 'Guest', confirmation: 'ABC123' };
/**
 * The accented letters must be percent-encoded in a URL, whereas the hyphen and the underscore may
 * stay as they are.
 */
export const mockParamsWithSpecialChars = { firstName: 'Zoé', lastName: 'Núñez-Groß', confirmation: 'ABC-123_456' };
export const mockEmptyParams = { firstName: '', lastName: '', confirmation: '' };

export const mockTestParams = { baseUrl: mockBaseUrl, params: mockParams };
export const mockTestParamsWithSpecialChars = { baseUrl: mockBaseUrl, params: mockParamsWithSpecialChars };
export const mockTestParamsEmpty = { baseUrl: mockBaseUrl, params: mockEmptyParams };

/**
 * Turns field names into an object that has null under each, ready to be spread. The names are
 * plain strings, so a misspelt one just becomes another key with null.
 */
const leaveEmpty = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, null]));

const street = '100 Sample Street';
const hotelName = 'Sample Inn and Suites Orlando';

/**
 * Keys spread in later would replace equal ones set earlier. The state and country are 'FL' and
 * 'US' in the `hotel...` fields, but are spelled out in `state` and `country`.
 */
const property = {
  id: 'PROP001',
  name: hotelName,
  imageList: [],
  ...leaveEmpty('propertyThumbnailImage', 'alertPriority', 'url', 'videos', 'description', 'alertMessage'),
  propertyId: '53041',
  hotelId: '53041',
  brand: 'Zandoro',
  brandTier: 'TV Inn and Suites',
  synxis: true,
  sabreId: 'SABRE001',
  address1: street,
  ...leaveEmpty('address2', 'address3'),
  city: 'Orlando',
  state: 'Florida',
  stateCode: 'FL',
  postalCode: '10001',
  country: 'United States',
  countryCode: 'US',
  phone1: '+1-444-555-0150',
  phone2: '+1-444-555-0151',
  fax: '+1-444-555-0152',
  ...leaveEmpty('email', 'rating', 'reviewCount'),
  checkInTime: '1600',
  checkOutTime: '1200',
  longitude: '-81.207217',
  latitude: '28.588528',
  directBillSupported: true,
  ...leaveEmpty('attractions', 'diningOptions', 'tierPoints', 'brandDinningFlag', 'phInFlag'),
  preArrivalFlag: false,
  preArrivalEmail: null,
  roomAmenityList: [],
  accessibleAmenities: [],
  ...leaveEmpty('hotelPolicy', 'hotelPolicies', 'hotelFees', 'amenityCompare', 'amenityBrand', 'TierNum'),
  ...leaveEmpty('brandName', 'stateName', 'countryName', 'ratingUrl', 'uri'),
  uniqueUrl: 'tavrel-inn/orlando-florida/sample-inn-and-suites-orlando/overview',
  ...leaveEmpty('amenities', 'creditCards', 'images', 'promotions', 'restaurants', 'dining', 'attractionsList'),
  hotelName,
  hotelAddressLine: street,
  hotelCity: 'Orlando',
  hotelState: 'FL',
  hotelPostalCode: '10001',
  hotelCountryName: 'US',
  ...leaveEmpty('altPropertyID', 'amenitiesDetails', 'roomAmenities', 'tierNum'),
};

/**
 * `cancellable`, `modifiable` and `hit` are strings, while `pacRatePlan` and
 * `modificationRestricted` are booleans. A string 'false' would count as true in a plain
 * condition, so the strings have to be compared.
 */
export const mockSuccessResponse = {
  status: 'OK',
  channel: 'web',
  retrieve: {
    confirmation: 'ABC123',
    cancellation: '',
    cancellable: 'true',
    modifiable: 'true',
    pacRatePlan: false,
    rooms: [],
    discreteRooms: [],
    customer: {
      FirstName: 'Sample',
      LastName: 'Guest',
      Address: '12 Sample Street',
      City: 'New York',
      State: 'NY',
      PostalCode: '10001',
      Country: 'US',
      Email: 'guest@guests.example',
      PhoneNumber: '2125550150',
      Comments: null,
      customerZRN: 'ZRN123',
    },
    services: [],
    property,
    reservationChannel: 'web',
    errorCode: null,
    errorText: null,
    directBillNumber: '',
    directBillProjectNumber: '',
    directBillVCCExpiryDate: '',
    pmsConfirmationNumber: 'PMS123',
  },
  hit: 'true',
  modificationRestrictedBrands: '',
  modificationRestricted: false,
};

/** The blank at the end of `errmsg` is the service's own. */
export const mockReservationNotFoundResponse = {
  status: 'Error',
  errmsg: 'Reservation NOT Found ',
  statusCode: 111,
  errorCode: null,
  errorMessage: '111',
  InternalErrorCode: '111',
  InternalErrorMessage: 'No results',
  ServicePath: '/TQRServices/services/booking/RQA-V1/retrieveReservation',
};

/**
 * Has only an `error` field, without the status and codes of the response above.
 */
export const mockErrorResponse = { error: 'Reservation not found' };
/**
 * This and the next are error objects to reject or throw with, not bodies of an answer. They are
 * created once, so their stack traces point to this module.
 */
export const mockNetworkError = new Error('Network error');
export const mockJsonError = new Error('Invalid JSON');
