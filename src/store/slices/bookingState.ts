import { SpecialRateType } from '@/content/constants';

import type { CurrentStay } from '../types/currentStay';
import type { AdditionalGuest, GuestInformation, PaymentMethodDisplay } from '../types/guest';
import { SpecialRateNames } from '../types/rates';
import type { Destination, PropertyDates, RoomsSearchEdit, SearchCriteria } from '../types/search';
import type {
  AccessibleAmenity,
  Choice,
  HotelAmenity,
  SelectedProperty,
  SelectedRate,
  SelectedRoom,
} from '../types/selection';

/**
 * One booking from the search form to payment. An empty `startDate` or `endDate` means that no day is chosen: read
 * them through their selectors, which then answer with today and the day after check-in.
 */
export interface BookingState extends SearchCriteria {
  selectedProperty: SelectedProperty | null;
  /** The hotel of the stay that is being changed. */
  hotelCode: string;
  searchType: 'text' | 'voice' | null;
  selectedRoom: SelectedRoom | null;
  selectedRate: SelectedRate | null;
  additionalGuestsCount: number;
  additionalGuests: AdditionalGuest[];
  /** The member's own corporate code, when it was applied to the search without being asked for. */
  autoAppliedCorpCode: string | null;
  pricingCalendarSpecialRate: string;
  pricingCalendarSpecialRateType: SpecialRateType;
  autoAppliedPricingCalendarCorpCode: string | null;
  /** The rate plan whose daily prices the pricing calendar shows. */
  pricingCalendarRatePlanCode: string | null;
  hotelAmenities: HotelAmenity[];
  accessibleAmenities: AccessibleAmenity[];
  usedCurrentLocationForSearch: boolean;
  /** Missing until the guest has chosen: the booking screen then shows its own default. */
  enrollInZandoroRewards?: boolean;
  roomsSearchEdit: RoomsSearchEdit | null;
  paymentMethodDisplay: PaymentMethodDisplay | null;
  corviaTermsAccepted: boolean;
  fluentDismissedConfirmations: string[];
  fluentAdSuppressedByRoute: boolean;
  guestInformation: GuestInformation | null;
  propertyDates: PropertyDates | null;
  currentStay: CurrentStay | null;
  retrievedRoomName: string | null;
  choice: Choice | null;
}

export const emptyDestination: Destination = { description: '', mainText: '', secondaryText: '' };

const standardRate = {
  specialRate: SpecialRateNames[SpecialRateType.STANDARD],
  specialRateType: SpecialRateType.STANDARD,
};

export const initialBookingState: BookingState = {
  selectedProperty: null,
  hotelCode: '',
  destination: emptyDestination,
  searchType: null,
  startDate: '',
  endDate: '',
  adults: 1,
  children: 0,
  childrenAges: [],
  selectedRoom: null,
  selectedRate: null,
  additionalGuestsCount: 0,
  additionalGuests: [],
  bringingPets: false,
  roomCount: 1,
  ...standardRate,
  autoAppliedCorpCode: null,
  pricingCalendarSpecialRate: standardRate.specialRate,
  pricingCalendarSpecialRateType: standardRate.specialRateType,
  autoAppliedPricingCalendarCorpCode: null,
  pricingCalendarRatePlanCode: null,
  coupon: null,
  hotelAmenities: [],
  accessibleAmenities: [],
  bookWithPoints: false,
  usedCurrentLocationForSearch: false,
  roomsSearchEdit: null,
  paymentMethodDisplay: null,
  corviaTermsAccepted: false,
  fluentDismissedConfirmations: [],
  fluentAdSuppressedByRoute: false,
  guestInformation: null,
  propertyDates: null,
  currentStay: null,
  retrievedRoomName: null,
  choice: null,
};
