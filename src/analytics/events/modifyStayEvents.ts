/*
 * Builds the link, button and hero image events sent while a stay is being changed. Callers name
 * the component themselves, since these controls stand on several screens, and usually take the
 * URL from the table here. Optional texts are filled in before the event is made, so their keys
 * are present even without a value.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import type { ButtonClick, Described, LinkClick } from './clickEvents';
import { createEvent } from './createEvent';

/** Where the controls lead while a stay is being changed. */
export const modifyStayAnalyticsUrls = {
  rateDetails: 'app://modify-stays/rate-details',
  editDates: 'app://modify-stays/edit-dates',
  editSpecialRates: 'app://modify-stays/edit-special-rates',
  changeReservation: 'app://modify-stays/rooms',
  chooseDifferentDates: 'app://modify-stays/pricing-calendar',
  cancelChanges: 'app://modify-stays/cancel-changes',
  completeReservation: 'app://modify-stays/complete-reservation',
  roomDetails: 'app://modify-stays/room-details',
  totalForStay: 'app://modify-stays/total-for-stay',
  bookAnotherRoom: 'app://modify-stays/confirmation/book-another-room',
  addToCalendar: 'app://modify-stays/confirmation/add-to-calendar',
  cancelBooking: 'app://modify-stays/confirmation/cancel-booking',
  viewReservationDetails: 'app://modify-stays/confirmation/view-reservation-details',
  close: 'app://modify-stays/confirmation/close',
} as const;

/**
 * The header and the component must be given; the rest of the click may be left out.
 */
type Texts<Click extends { headerText: string }> = Described & Pick<Click, 'headerText'> & Partial<Click>;

/**
 * Null stands for a missing text or URL. Fields are picked by name, so extra ones on the argument
 * are not sent.
 */
export const createModifyStayLinkClickEvent = ({
  headerText,
  linkText,
  linkUrl,
  componentDescription,
}: Texts<LinkClick>): AnalyticsEvent =>
  createEvent('linkClick', {
    headerText,
    linkText: linkText ?? null,
    linkUrl: linkUrl ?? null,
    componentDescription,
  });

/**
 * Unlike a link's text, a button's missing text becomes an empty string. Defaults replace only
 * undefined.
 */
export const createModifyStayButtonClickEvent = ({
  headerText,
  buttonText = '',
  buttonUrl = null,
  componentDescription,
}: Texts<ButtonClick>): AnalyticsEvent =>
  createEvent('buttonClick', { headerText, buttonText, buttonUrl, componentDescription });

export const createModifyStayHeroImageClickEvent = (
  hero: Described & { type: string; propertyName: string },
): AnalyticsEvent => createEvent('heroImageClick', hero);
