import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';

import type {
  CheckInDetails,
  CheckOutDetails,
  GuestMessaging,
  MessagingHotel,
  MessagingReservation,
  MobileKey,
  StayViewProps,
} from '../types';
import { CompanyView } from './CompanyView';

async function ask<Answer>(path: string): Promise<Answer> {
  const answer = await fetch(`${getLocalCompanyAddress()}/guest-messaging/${path}`);
  if (!answer.ok) throw new Error(`Guest messaging answered ${answer.status}`);
  return (await answer.json()) as Answer;
}

const getStay = ({ hotelSlug, confirmationNumber, reservationIdentifier }: StayViewProps) => ({
  hotelSlug,
  confirmationNumber,
  lastName: reservationIdentifier.value,
});

/** The local hotel company as the guest-messaging vendor: it keeps a record of each stay, and its pages are the views. */
export const companyMessaging: GuestMessaging = {
  start: async () => undefined,
  getHotel: (hotelSlug) => ask<MessagingHotel>(`hotels/${hotelSlug}`),
  getReservation: (_hotel, confirmationNumber, { value }) =>
    ask<MessagingReservation>(`stays/${confirmationNumber}?${new URLSearchParams({ lastName: value }).toString()}`),
  getCheckInDetails: ({ id = '' }) => ask<CheckInDetails>(`stays/${id}/check-in`),
  getMobileKeys: ({ id = '' }) => ask<MobileKey[]>(`stays/${id}/keys`),
  getCheckOutDetails: (_hotel, checkOutSlug) => ask<CheckOutDetails>(`check-outs/${checkOutSlug}`),

  CheckInFlowView: ({ onDismiss, onComplete, onEvent, ...stay }) => (
    <CompanyView
      name="check-in"
      onDismiss={onDismiss}
      onNotice={(notice) => {
        if (notice.kind === 'complete') onComplete();
        if (notice.kind === 'event') onEvent(notice.name, notice.data);
      }}
      stay={getStay({ onDismiss, ...stay })}
    />
  ),
  MobileKeyView: ({ onKeyProvisioned, onEvent, ...props }) => (
    <CompanyView
      isWithoutCloseButton
      name="key"
      onDismiss={props.onDismiss}
      onNotice={(notice) => {
        if (notice.kind === 'key') onKeyProvisioned(notice.key);
        if (notice.kind === 'event') onEvent(notice.name, notice.data);
      }}
      stay={getStay(props)}
    />
  ),
  ChatView: (props) => <CompanyView name="chat" onDismiss={props.onDismiss} stay={getStay(props)} />,
  TippingView: (props) => <CompanyView name="tips" onDismiss={props.onDismiss} stay={getStay(props)} />,
  UpsellsView: (props) => <CompanyView name="extras" onDismiss={props.onDismiss} stay={getStay(props)} />,
  CheckOutFlowView: ({ hotelSlug, checkOutSlug, onDismiss, onComplete }) => (
    <CompanyView
      name="check-out"
      onDismiss={onDismiss}
      onNotice={({ kind }) => kind === 'complete' && onComplete()}
      stay={{ hotelSlug, checkOutSlug }}
    />
  ),
};
