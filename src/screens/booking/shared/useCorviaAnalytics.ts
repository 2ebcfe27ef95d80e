/*
 * Provides a function that sends a booking link event under a fixed header and component
 * description, with the pressed link's text and address filled in by the caller.
 */
import { createBookingLinkClickEvent } from '@/analytics/events/bookingEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

/** Reports presses on links to the subscription's terms. */
export function useCorviaAnalytics() {
  const { dispatchEvent } = useAnalytics();
  return {
    dispatchTermsLinkClick: (linkText: string, linkUrl: string) =>
      dispatchEvent(
        createBookingLinkClickEvent({
          headerText: 'Zandoro Rewards Corvia',
          linkText,
          linkUrl,
          componentDescription: 'Zandoro Corvia',
        }),
      ),
  };
}
