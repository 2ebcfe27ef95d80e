import type { ComponentType } from 'react';

export interface GuestMessagingSettings {
  appId: string;
  environment: string;
  flavor: string;
  logLevel: string;
}

/** What the vendor knows of a hotel, and which of its services the hotel offers. Older fields stand in for newer ones. */
export interface MessagingHotel {
  name?: string;
  /** "15:00:00", "1500" or "3:00 PM". */
  checkInTime?: string;
  checkOutTime?: string;
  /** Holds something where the hotel tells its guests how to get online. */
  wifiInfo?: Record<string, string>;
  hasMobileKeyRequest?: boolean;
  hasMobileKeyDemo?: boolean;
  hasTipping?: boolean;
  tipConfiguration?: { canBeTipped?: boolean };
  /** Holds something where guests can write to the hotel. */
  chatChannels?: Record<string, unknown>;
  checkInConfiguration?: { hasCheckInMobile?: boolean };
}

export interface MessagingReservation {
  /** By which the vendor finds it again. */
  id?: string;
  isCheckedIn?: boolean;
  checkOut?: { slug?: string };
}

export interface CheckInDetails {
  /** A time, once the guest has sent the check-in. */
  submittedAt?: string;
}

export interface MobileKey {
  isActivated?: boolean;
}

export interface CheckOutDetails {
  /** A time, once the guest has checked out. */
  completedAt?: string;
}

export interface GuestIdentifier {
  type: 'lastName';
  value: string;
}

/** A view of the vendor's that fills its parent. */
export interface StayViewProps {
  hotelSlug: string;
  confirmationNumber: string;
  reservationIdentifier: GuestIdentifier;
  onDismiss: () => void;
}

/** Of what an event tells, all that the app reads. */
export interface ViewEventData {
  keyType?: string;
  message?: string;
  error?: string;
  description?: string;
}

export type ViewEventHandler = (name: string, data: ViewEventData) => void;

export interface CheckInViewProps extends StayViewProps {
  onComplete: () => void;
  onEvent: ViewEventHandler;
}

export interface ProvisionedKey {
  keyType?: string;
  status?: string;
}

export interface MobileKeyViewProps extends StayViewProps {
  onKeyProvisioned: (key: ProvisionedKey) => void;
  onEvent: ViewEventHandler;
}

export interface CheckOutViewProps {
  hotelSlug: string;
  checkOutSlug: string;
  onDismiss: () => void;
  onComplete: () => void;
}

/** What the app uses of the guest-messaging vendor's SDK. The records it gives are handed back to it as they came. */
export interface GuestMessaging {
  /** Again with other settings when these have changed. All that follows works once it has started. */
  start: (settings: GuestMessagingSettings) => Promise<void>;
  /** A hotel is known by a name made of its code: see `getCanaryHotelSlug`. */
  getHotel: (hotelSlug: string) => Promise<MessagingHotel>;
  getReservation: (
    hotel: MessagingHotel,
    confirmationNumber: string,
    identifier: GuestIdentifier,
  ) => Promise<MessagingReservation>;
  getCheckInDetails: (reservation: MessagingReservation) => Promise<CheckInDetails>;
  getMobileKeys: (reservation: MessagingReservation) => Promise<MobileKey[]>;
  getCheckOutDetails: (hotel: MessagingHotel, checkOutSlug: string) => Promise<CheckOutDetails>;
  CheckInFlowView: ComponentType<CheckInViewProps>;
  MobileKeyView: ComponentType<MobileKeyViewProps>;
  ChatView: ComponentType<StayViewProps>;
  TippingView: ComponentType<StayViewProps>;
  UpsellsView: ComponentType<StayViewProps>;
  CheckOutFlowView: ComponentType<CheckOutViewProps>;
}
