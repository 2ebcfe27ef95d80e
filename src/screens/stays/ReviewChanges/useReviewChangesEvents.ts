/*
 * Turns presses on the change review into analytics events. Every handler builds one event with
 * the same component description and gives it to the dispatcher from useAnalytics. Most are button
 * events made by one shared helper; the rate details go out as a link event, which carries a link
 * text instead.
 */
import {
  createModifyStayButtonClickEvent,
  createModifyStayLinkClickEvent,
  modifyStayAnalyticsUrls as urls,
} from '@/analytics/events/modifyStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

const componentDescription = 'Review Changes';

/** What the guest presses on the screen. Reports know the texts in English only. */
export function useReviewChangesEvents() {
  const { dispatchEvent } = useAnalytics();
  const reportButton = (headerText: string, buttonText: string, buttonUrl?: string) =>
    dispatchEvent(createModifyStayButtonClickEvent({ headerText, buttonText, buttonUrl, componentDescription }));
  return {
    // wasExpanded is the state before the press: a section that stood open reports 'Collapse', a
    // closed one 'Expand'. No URL goes along.
    toggle: (headerText: string, wasExpanded: boolean) => reportButton(headerText, wasExpanded ? 'Collapse' : 'Expand'),
    rateDetails: (headerText: string) =>
      dispatchEvent(
        createModifyStayLinkClickEvent({
          headerText,
          linkText: 'Cancellation Room & Rate Details',
          linkUrl: urls.rateDetails,
          componentDescription,
        }),
      ),
    cancelChanges: () => reportButton('Review Changes', 'Cancel Changes', urls.cancelChanges),
    completeReservation: () => reportButton('Review Changes', 'Complete Reservation', urls.completeReservation),
  };
}
