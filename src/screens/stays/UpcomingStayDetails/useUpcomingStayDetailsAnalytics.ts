import type { StayDetailsData } from '../shared/details/useStayDetails';
import { useStayReports } from '../shared/details/useStayReports';
import { staysAnalyticsUrls } from '../shared/events/staysEvents';

/** What reports call the buttons, whatever language the guest reads. */
const buttons = {
  modifyReservation: 'Modify Reservation',
  bookAnotherRoom: 'Book Another Room',
  addToCalendar: 'Add to Calendar',
  cancelReservation: 'Cancel Reservation',
} as const;

const rows = {
  roomDetails: 'Room Details',
  totalForStay: 'Total for Stay',
  cancellationPolicy: 'Cancellation Policy',
} as const;

const controls = { ...buttons, ...rows };

export type StayControl = keyof typeof controls;

/** Reports what the guest does with the stay. Its picture and its contact block report for themselves. */
export function useUpcomingStayDetailsAnalytics(stay: StayDetailsData) {
  const { reportButton } = useStayReports(stay, 'upcoming');
  return (control: StayControl) => {
    const headerText = control in buttons ? 'How Can We Help You?' : stay.propertyName;
    reportButton(headerText, controls[control], staysAnalyticsUrls[control]);
  };
}
