/*
 * Makes the analytics events for presses on a stay's page. Nothing is sent while rendering: each
 * returned function sends one event when called, with the stay as it was at that render. Calls and
 * messages go through the same button report, with the hotel's address as header.
 */
import { useAnalytics } from '@/analytics/useAnalytics';

import {
  createStaysButtonClickEvent,
  createStaysHeroImageClickEvent,
  createStaysToggleEvent,
  getStaysListDescription,
  staysAnalyticsUrls,
  type StayType,
} from '../events/staysEvents';
import type { StayDetailsData } from './useStayDetails';

/**
 * State and postal code are joined by a space. With both empty, trimming leaves an empty text,
 * which the filter drops along with other empty parts, so no stray comma remains.
 */
const joinAddress = (stay: StayDetailsData): string =>
  [stay.propertyAddress, stay.propertyCity, `${stay.propertyState} ${stay.propertyPostalCode}`.trim()]
    .filter(Boolean)
    .join(', ');

/** Reports what guests press on a stay's page, under the list that the stay stands in. */
export function useStayReports(stay: StayDetailsData, stayType: StayType) {
  const { dispatchEvent } = useAnalytics();
  const componentDescription = getStaysListDescription(stayType);
  const reportButton = (headerText: string, buttonText: string, buttonUrl: string) =>
    dispatchEvent(createStaysButtonClickEvent({ headerText, buttonText, buttonUrl, componentDescription }));
  const { callHotel, messageHotel } = staysAnalyticsUrls;
  const { propertyName, propertyPhone } = stay;
  return {
    reportButton,
    reportCall: () => reportButton(joinAddress(stay), 'Call Hotel', callHotel + propertyPhone),
    reportMessage: () => reportButton(joinAddress(stay), 'Message Hotel', messageHotel + propertyPhone),
    // Negated because the event tells the state after the press, while `stay` still holds the one
    // before.
    reportHeart: () =>
      dispatchEvent(createStaysToggleEvent({ type: componentDescription, isFavoriteAfterToggle: !stay.isFavorite })),
    reportPicture: () =>
      dispatchEvent(createStaysHeroImageClickEvent({ type: 'Hero Image', propertyName, componentDescription })),
  };
}
