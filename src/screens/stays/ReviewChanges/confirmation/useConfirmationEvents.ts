/*
 * Reports presses on the confirmation of a change to analytics. Two local senders fill in the
 * parts that repeat, one for buttons and one for links, and the returned functions add the text
 * and the address of the pressed element. Callers need only pick the function for the press.
 */
import {
  createModifyStayButtonClickEvent,
  createModifyStayLinkClickEvent,
  modifyStayAnalyticsUrls as urls,
} from '@/analytics/events/modifyStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

/**
 * Goes into both kinds of event, so changing it affects the button and the link reports alike.
 */
const componentDescription = 'Modification Confirmation';

/** What the guest presses once the stay has changed. Reports know the texts in English only. */
export function useConfirmationEvents() {
  const { dispatchEvent } = useAnalytics();
  const reportButton = (buttonText: string, buttonUrl: string) =>
    dispatchEvent(
      createModifyStayButtonClickEvent({
        headerText: 'Reservation Updated!',
        buttonText,
        buttonUrl,
        componentDescription,
      }),
    );
  const reportLink = (linkText: string, linkUrl: string) =>
    dispatchEvent(
      createModifyStayLinkClickEvent({ headerText: "What's Next?", linkText, linkUrl, componentDescription }),
    );
  // A new object on each render, so it shouldn't serve as a dependency of an effect.
  return {
    roomDetails: () => reportButton('Room Details', urls.roomDetails),
    totalForStay: () => reportButton('Total for Stay', urls.totalForStay),
    close: () => reportButton('Close', urls.close),
    viewReservationDetails: () => reportButton('View Reservation Details', urls.viewReservationDetails),
    bookAnotherRoom: () => reportLink('Book Another Room', urls.bookAnotherRoom),
    addToCalendar: () => reportLink('Add to Calendar', urls.addToCalendar),
    // The reported text says Booking, although the function says Reservation.
    cancelReservation: () => reportLink('Cancel Booking', urls.cancelBooking),
  };
}
