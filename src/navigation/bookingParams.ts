import type { DateFormatKind } from '@/content/dates/dateFormats';
import type { CarouselImage } from '@/content/images/types';
import type { BookingState } from '@/store/slices/bookingState';
import type { AdditionalGuest } from '@/store/types/guest';
import type { SearchCriteria } from '@/store/types/search';
import type {
  AccessibleAmenity,
  HotelAmenity,
  OfferedStay,
  RateWithPlan,
  SelectedProperty,
  SelectedRate,
  SelectedRoom,
} from '@/store/types/selection';

/** The stay with which the rooms of a hotel open, written into the booking once. */
export interface BookingSeed extends Pick<
  SearchCriteria,
  'startDate' | 'endDate' | 'adults' | 'children' | 'destination' | 'roomCount'
> {
  selectedProperty: SelectedProperty;
}

/** All that the room's page shows: it asks nobody. */
export interface RoomDetailsParams {
  roomTypeCode: string;
  roomName: string;
  roomDescription?: string;
  hotelAmenities?: HotelAmenity[];
  accessibleAmenities?: AccessibleAmenity[];
  images?: CarouselImage[];
  isAccessible?: boolean;
  /** Rooms left. */
  numberOfUnits?: number;
}

interface RateParams {
  rate: RateWithPlan;
  room: SelectedRoom;
  /** Else the room's own. */
  roomName?: string;
}

/** A rate that can be taken, for the stay that it was asked for. */
export interface OfferedRateParams extends RateParams {
  readOnly?: false;
  stay: OfferedStay;
  /** The stay that is being changed. */
  modifyStayConfirmationNumber?: string;
}

/** A rate that was booked. */
interface BookedRateParams extends RateParams {
  readOnly: true;
  stay: Pick<SearchCriteria, 'startDate' | 'endDate' | 'roomCount'>;
  property?: Pick<SelectedProperty, 'hotelName' | 'brand' | 'address1' | 'city' | 'state' | 'postalCode'>;
}

export type RateDetailsParams = OfferedRateParams | BookedRateParams;

type RateTotals = 'totalAmountBeforeTax' | 'totalTaxAmount' | 'totalAmountAfterTax' | 'currencyCode' | 'taxes';

/** A chosen rate is given whole. Of one that was booked before, a reservation tells only the totals and the name. */
export interface RoomRateDetailsParams {
  selectedRate: Pick<SelectedRate, RateTotals> & Partial<SelectedRate>;
  roomCount: number;
  selectedRoom: Pick<SelectedRoom, 'roomName' | 'roomDescription'>;
  selectedProperty: Pick<SelectedProperty, 'hotelName'>;
  startDate: string;
  endDate: string;
  adultCount: number;
  childCount: number;
}

export interface StayDateRange {
  checkInDate: string;
  checkOutDate: string;
}

/** A canceled stay as its confirmation shows it. */
export interface CancellationConfirmationCard {
  propertyName?: string;
  /** In one line. */
  propertyAddress: string;
  /** As the reservation holds them. */
  dateRange: Partial<StayDateRange>;
  adults: number;
  children: number;
  dateFormatShape?: DateFormatKind;
  guestEmail?: string;
  guestPhone?: string;
  /** Whose telephone numbers the guest's is one of. */
  guestCountry?: string;
  guestFirstName?: string;
  guestLastName?: string;
  isInstantHold: boolean;
  propertyCode?: string;
  brandId?: string;
  /** A line for each room. */
  cancellationConfirmationNumber: string;
  /** Written for the guest. */
  cancelledAt: string;
}

export interface ConfirmationParams {
  /** The stay that was booked or changed. */
  confirmationCode?: string;
  isReservationModified?: boolean;
  /** The stay that a link names. */
  confirmationId?: string;
  isCorviaRate?: boolean;
  /** Written with its currency. */
  corviaSavingsAmount?: string;
  currencyCode?: string;
  /** Only when a stay was canceled; the page then shows nothing of the others. */
  cancellationConfirmation?: {
    confirmationCode: string;
    card: CancellationConfirmationCard;
  };
}

export interface HoldConfirmationParams {
  /** As it was when the room was held. */
  booking: BookingState;
  confirmationCode: string;
  /** One for each room. */
  confirmationCodes: string[];
  propertyName: string;
  propertyAddress: string;
  /** "yyyy-MM-dd". */
  dateRange: StayDateRange;
}

interface CardApplicant {
  firstName: string;
  lastName: string;
  street: string;
  city: string;
  state: string;
  country: string;
  postalCode: string;
  email: string;
  phone: string;
  phoneCountryCode: string;
  phoneType: 'mobile';
  smsStayConsent: boolean;
  marketingSmsConsent: boolean;
  additionalGuests: AdditionalGuest[];
}

/** What the card partner's application page reads from its storage; the names are that page's. */
export interface BarclaysBridgeHandoff {
  version: 1;
  source: 'barclays';
  stateId: string;
  /** ISO 8601, UTC. */
  createdAt: string;
  offerId: string;
  prescreenId?: string;
  /** Null for a member, whom the page knows by the session. */
  guestInformation: CardApplicant | null;
  bookingDetails: { brandId: string; brandTier: 'ZAN'; locale: string };
  bridgeUrl: string;
  isAuthenticated: boolean;
  appliedCardCpcCode: string;
  appliedCardKind: 'debit' | 'credit';
  appliedOfferType: string;
  appliedOfferUrl: string;
}

export interface BarclaysApplyWebViewParams {
  bridgeUrl: string;
  stateId: string;
  handoff: BarclaysBridgeHandoff;
}
