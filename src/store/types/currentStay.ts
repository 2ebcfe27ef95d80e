import type { GuestForm } from './guest';

/** A stay as it was booked, kept while its guest changes it. */
export interface CurrentStay {
  itineraryNumber?: string;
  isOneOfSeveral?: boolean;
  confirmationNumber: string;
  roomName: string;
  roomTypeCode: string;
  roomDescription?: string;
  bedType: string;
  rateName: string;
  ratePlan: string;
  specialRate: boolean;
  specialRateType: string;
  specialRateCode: string;
  /** Of all nights; 0 when they are paid in money alone. */
  points: number;
  /** Written out with its currency. */
  nightlyRate: string;
  partyAndRoomSummary: string;
  checkInDate: string;
  checkOutDate: string;
  totalRoomRate: number;
  totalTaxAmount: number;
  totalRevenue: number;
  currencyCode: string;
  roomCount: number;
  adults: number;
  adultCount: number;
  children: number;
  childCount: number;
  totalGuests: number;
  guestInfo: Omit<GuestForm, 'phoneCountryCode'>;
}
