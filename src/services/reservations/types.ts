import type { PropertySearchResult } from '../search/types';

type Field = string | number | boolean | null | undefined;

interface CustomerFields {
  customerFirstName?: Field;
  customerLastName?: Field;
  customerAddress?: Field;
  customerCity?: Field;
  customerStateCode?: Field;
  customerCountryCode?: Field;
  customerPostalCode?: Field;
  customerEmail?: Field;
  customerPhone?: Field;
}

interface BookedRate {
  totalBeforeTax?: Field;
  totalAfterTax?: Field;
  ratePlanCode?: Field;
  roomTypeCode?: Field;
  /** "MM/dd/yyyy". */
  checkInDate?: Field;
  checkOutDate?: Field;
  noOfRooms?: Field;
  noOfAdults?: Field;
  noOfChildren?: Field;
  /** Brand code followed directly by the hotel's. */
  propertyID?: Field;
  hotelBrand?: Field;
  refBrand?: Field;
  hotelId?: Field;
  /** The tracking channel that a link brought, else "mobile". */
  channelId?: Field;
}

/** A stay to book or a room to hold. Absent fields are not sent, empty ones are. */
export interface ConfirmReservationRequest extends CustomerFields, BookedRate {
  /** A stored card's token pays. */
  isTokenBooking?: Field;
  ccToken?: Field;
  paymentmethodradio?: 'directbill' | 'credit';
  dbNo?: Field;
  dbPrj?: Field;
  zonFNSChecked?: Field;
  pac?: Field;
  pacPoints?: Field;
  pacRate?: Field;
  propertyTierPoints?: Field;
  propertyTier?: Field;
  /** Ages joined by "-", or "0". */
  childAge?: Field;
  customerCCName?: Field;
  optInMarketing?: 'yes' | 'no';
  optInOffers?: 'yes' | 'no';
  customerZRNumber?: Field;
  customerZRN?: Field;
  zrLoginFlag?: 'Y' | 'N';
  iata?: Field;
  groupCode?: Field;
  enroll?: 'enroll' | 'next';
  corpCode?: Field;
  includeCorvia?: Field;
  caesarsEnrollFlag?: Field;
  dateOfBirth?: Field;
  PARTNER_ID?: Field;
  /** What the guest asks of the hotel. */
  specialRequests?: string;
}

export interface ModifyReservationRequest extends CustomerFields, BookedRate {
  confirmation: string;
  deviceType?: Field;
  srcBrand?: Field;
  language?: Field;
  reservationChannel?: Field;
}

export interface CancelReservationRequest {
  firstName: string;
  lastName: string;
  confirmation: string;
  email?: string;
  /** "MM/dd/yyyy". */
  checkinDate: string;
  checkoutDate: string;
  hotelCode: string;
  hotelBrand: string;
  reservationChannel: string;
  language: string;
  deviceType: string;
}

export interface RetrieveReservationRequest {
  confirmation: string;
  firstName: string;
  lastName: string;
}

/** One entry for each booked room; the first proves the booking. */
export interface ConfirmedRoom {
  confirmation: string;
  isCancellable: 'yes' | 'no';
  isModifiable: 'yes' | 'no';
}

/** What the service says of a stay that was booked, changed or canceled. All amounts are texts. */
export interface BookingRecord {
  confirmation: string;
  itineraryNumber?: string;
  roomName?: string;
  roomTypeDescription?: string;
  nRooms?: string;
  nAdults?: number | string;
  nChildren?: number | string;
  childAge?: string | null;
  totalBeforeTax?: string;
  amountAfterTax?: string;
  tax?: string;
  points?: number;
  pricePerRoom?: string;
  currencyCode?: string;
  currencySymbol?: string;
  brandCode?: string;
  checkinDate?: string;
  checkoutDate?: string;
  checkinTime?: string;
  checkoutTime?: string;
  rateCode?: string;
  roomCode?: string;
  hotelCode?: string;
  hotelName?: string;
  hotelAddress?: string;
  hotelPhone?: string;
  ratePlan?: string;
  rateDesc?: string;
  rateCancel?: string;
  cancellable?: string;
  modifiable?: string;
  reservationChannel?: string;
}

export interface ConfirmReservationResponse {
  status?: string;
  booking?: BookingRecord;
  roomDetails: ConfirmedRoom[];
  welcome?: unknown;
  errorCode?: string | null;
  errorText?: string | null;
  errorMessage?: string | null;
  hit?: string;
}

export interface ModifyReservationResponse {
  status?: string;
  modify: BookingRecord;
  roomDetails?: ConfirmedRoom[];
  errmsg?: string | null;
  errorCode?: string | null;
}

export interface CancelReservationResponse {
  status: 'OK';
  /** The cancellation number, or a record that holds it. */
  cancellation: string | Record<string, unknown>;
  errorText?: string | null;
}

export interface ReservationCustomer {
  FirstName: string;
  LastName: string;
  Address: string;
  City: string;
  State: string;
  PostalCode: string;
  Country: string;
  Email: string;
  PhoneNumber: string;
  Comments: string | null;
  /** The member number. */
  customerZRN: string;
}

export interface ReservedTax {
  /** Its name. */
  taxType?: string;
  /** The amount, whatever the name says; it may carry a currency's sign. */
  taxPercent?: string | number;
  effectiveDate?: string;
  expireDate?: string;
  chargeFrequency?: string | number;
}

export interface RetrievedRoom {
  /** "yyyy-MM-dd", or another form that the date reader knows. */
  CheckInDate: string;
  CheckOutDate: string;
  PropertyCode: string;
  BrandId: string;
  /** The room's name. */
  Description: string;
  roomTypeDescription: string;
  roomTypeCode: string;
  RatePlanCode: string;
  ratePlanName: string;
  ratePlanDesc: string;
  /** Rooms. */
  Units: number;
  nAdults: number;
  nChildren: string;
  /** Decimal texts. */
  TotalBeforeTax: string;
  TotalAfterTax: string;
  CurrencyCode: string;
  cancelPolicyDesc: string;
  depositPolicy: string;
  /** Each day's price and tax. */
  dateRateMap: Record<string, string | number>;
  dateTaxAmountMap: Record<string, string | number>;
  taxList: ReservedTax[];
  points: number | string;
  maxOccupancy: number | string;
  nonSmokingFlag: boolean;
}

export interface RetrievedReservation {
  confirmation: string;
  cancellation: string;
  /** Yes is "y", "yes" or "true" in any letter case; so for the next. */
  cancellable: string;
  modifiable: string;
  pacRatePlan: boolean;
  /** The first describes the stay. */
  rooms: Partial<RetrievedRoom>[];
  /** One for each room. */
  discreteRooms: {
    cancellable?: string;
    modifiable?: string;
    cancelConfirmNumber?: string;
    room?: Partial<RetrievedRoom>;
  }[];
  customer: ReservationCustomer;
  services: unknown[];
  property: Partial<PropertySearchResult>;
  reservationChannel: string;
  errorCode: string | null;
  errorText: string | null;
  directBillNumber: string;
  directBillProjectNumber: string;
  directBillVCCExpiryDate: string;
  pmsConfirmationNumber: string;
}

/** A reservation that isn't found comes as `status` "Error" without `retrieve`. */
export interface RetrieveReservationResponse {
  status: string;
  channel?: string;
  retrieve?: RetrievedReservation;
  hit?: string;
  modificationRestrictedBrands?: string;
  modificationRestricted?: boolean;
  errmsg?: string;
  statusCode?: number;
  errorCode?: string | null;
  errorMessage?: string;
  InternalErrorCode?: string;
  InternalErrorMessage?: string;
  ServicePath?: string;
}

export interface PreScreenOfferParams {
  /** One offer's id. */
  offerIds: string;
  firstName: string;
  lastName: string;
  primaryPhoneNumber?: string;
  emailAddress?: string;
  addressLine1?: string;
  city?: string;
  state?: string;
  zip?: string;
}

export interface PreScreenOfferResult {
  offerId: string;
  prescreenId: string;
  decisionStatus: string;
}

export type ReservationStatus = 'Reserved' | 'Cancelled';

/** The room of a reservation. A canceled one may carry no more than the fields that are not optional. */
export interface ReservationRoom {
  status: ReservationStatus;
  /** The room's reservation number, as a rule the confirmation number. */
  gnr: string;
  cancellationNumber: string;
  /** "yyyy-MM-dd". */
  checkInDate: string;
  checkOutDate: string;
  propertyCode: string;
  brandId: string;
  firstName: string;
  lastName: string;
  pmsConfirmationNumber?: string;
  ratePlan?: string;
  rateCode?: string;
  roomType?: string;
  /** Nights, as text like all counts and amounts here. */
  los?: string;
  noOfRooms?: string;
  noOfAdults?: string;
  noOfChildren?: string;
  pointsUsed?: string;
  roomRevenue?: string;
  roomRate?: string;
  totalTaxAmount?: string;
  rateSupressionFlag?: string;
  awardNumber?: string;
  channel?: string;
  roomTitle?: string;
  roomDesc?: string;
  rateDesc?: string;
  addressLine?: string;
  cityName?: string;
  state?: string;
  countryCode?: string;
  zip?: string;
  phone?: string;
  email?: string;
}

/** One booked room under one confirmation number. */
export interface Reservation {
  bookingDate: string;
  confirmationNumber: string;
  /** Joins rooms that were booked together. */
  itineraryNumber: string;
  /** The app's own note that there may be other rooms: guests have no list in which they could stand. */
  isOneOfSeveral?: boolean;
  /** The app's own note that it has written this, and the service hasn't told it yet. */
  isNews?: boolean;
  status: ReservationStatus;
  modifiable: string;
  cancellable: string;
  cancellationNumber?: string;
  /** "yyyy-MM-dd". */
  cancellationDate?: string;
  rooms: ReservationRoom;
}

/** Whether a restaurant delivers to a hotel. */
export interface DeliveryAvailability {
  /** The partner's code, such as "APPB". */
  brand: string;
  available: boolean;
  /** Tells the partner where to. Nobody else can read it. */
  encryptedPayload: string;
}

export interface ReservationProperty {
  status: string;
  phone: string;
  imgurl?: string;
  brandId: string;
  propertyCode: string;
  ordId?: string;
  propertyName: string;
  propertyAddress: string;
  propertyCity: string;
  propertyState: string;
  propertyPostalCode: string;
  propertyCountryCode: string;
  latitude: string;
  longitude: string;
  currency: { code: string; decimalPosition: string };
  /** "HH:mm:ss". */
  checkInTime: string;
  checkOutTime: string;
  /** "-05:00". */
  gmtOffset?: string;
  timezone?: string;
  tzDefaulted?: boolean;
  statusCode?: string;
  updated?: string;
  preArrivalFlag?: string;
  preArrivalEmail?: string;
  /** "Y" when the hotel offers it. */
  mobileCheckIn?: string;
  pmsType?: string;
  deliveryAvailability?: DeliveryAvailability[];
}

/** A reservation stands in `all` and in those of the others that fit. */
export interface ReservationLists {
  all: Reservation[];
  past?: Reservation[];
  future?: Reservation[];
  cancelled?: Reservation[];
  current?: Reservation[];
}

export interface MemberReservationsBody {
  zonRewardsNumber: string;
  channel: string;
  /** Keyed by brand id directly followed by property code. */
  property: Record<string, ReservationProperty>;
  reservations: ReservationLists;
}

/** The body for a member without reservations. */
export interface NoReservationsBody {
  success: string;
  data: [];
}

export interface MemberReservationsResponse {
  success: boolean;
  statusCode: number;
  body: MemberReservationsBody | NoReservationsBody;
}
