/*
 * Gives the screen one function for each press that it reports, so that callers needn't know
 * headings, texts or URLs. Two helpers build the link and button events, and both add the same
 * component description before dispatching.
 */
import {
  createModifyStayButtonClickEvent,
  createModifyStayHeroImageClickEvent,
  createModifyStayLinkClickEvent,
  modifyStayAnalyticsUrls as urls,
} from '@/analytics/events/modifyStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

const componentDescription = 'Modify Stay';

/** What the guest presses on the screen. Reports know the texts in English only. */
export function useModifyStayEvents(propertyName: string) {
  const { dispatchEvent } = useAnalytics();
  // Link events carry the hotel's name as their heading; button events name the section that was
  // edited.
  const reportLink = (linkText: string, linkUrl: string) =>
    dispatchEvent(
      createModifyStayLinkClickEvent({ headerText: propertyName, linkText, linkUrl, componentDescription }),
    );
  const reportButton = (headerText: string, buttonText: string, buttonUrl: string) =>
    dispatchEvent(createModifyStayButtonClickEvent({ headerText, buttonText, buttonUrl, componentDescription }));
  return {
    heroImage: () =>
      dispatchEvent(createModifyStayHeroImageClickEvent({ type: 'Hero Image', propertyName, componentDescription })),
    rateDetails: () => reportLink('Cancellation Room & Rate Details', urls.rateDetails),
    editDates: () => reportButton('Dates', 'Edit Dates', urls.editDates),
    editSpecialRates: () => reportButton('Special Rates', 'Edit Special Rates', urls.editSpecialRates),
    // Counts as a link rather than a button, so its heading is the hotel's name as well.
    changeReservation: () => reportLink('View All Rates', urls.changeReservation),
  };
}
