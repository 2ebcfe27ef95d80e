import type { ComponentType } from 'react';

export interface GuestMessagingSettings {
  appId: string;
  environment: string;
  flavor: string;
  logLevel: string;
}

/** A view of the vendor's that fills its parent. */
export interface StayViewProps {
  hotelSlug: string;
  confirmationNumber: string;
  reservationIdentifier: { type: 'lastName'; value: string };
  onDismiss: () => void;
  onComplete?: () => void;
  onEvent?: (name: string, data: Record<string, unknown>) => void;
}

export interface CheckOutViewProps {
  hotelSlug: string;
  checkOutSlug: string;
  onDismiss: () => void;
  onComplete?: () => void;
}

/** What the app uses of the guest-messaging vendor's SDK: check-in, room key, chat, tips, upgrades and check-out. */
export interface GuestMessaging {
  start: (settings: GuestMessagingSettings) => Promise<void>;
  CheckInFlowView: ComponentType<StayViewProps>;
  MobileKeyView: ComponentType<StayViewProps>;
  ChatView: ComponentType<StayViewProps>;
  TippingView: ComponentType<StayViewProps>;
  UpsellsView: ComponentType<StayViewProps>;
  CheckOutFlowView: ComponentType<CheckOutViewProps>;
}
