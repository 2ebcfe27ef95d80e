/*
 * Gives the stays screens their analytics events: clicks on links, buttons and hero images,
 * favorite toggles, and views of an empty list. Callers pass what was pressed, the builders for
 * links and buttons fill in missing texts and addresses, and createEvent makes the event. The
 * names of the lists feed both the component description and the page name of an empty list, so
 * renaming one changes both in the reports.
 */
import type { Described } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import { getAnalyticsMapping } from '@/analytics/pages/getAnalyticsMapping';
import type { AnalyticsEvent } from '@/analytics/types';

/** Where the controls of the stays lead. */
export const staysAnalyticsUrls = {
  upcomingCard: 'app://stays/upcoming/card',
  pastCard: 'app://stays/past/card',
  cancelledCard: 'app://stays/cancelled/card',
  searchHotels: 'app://book',
  callHotel: 'tel:',
  messageHotel: 'sms:',
  modifyReservation: 'app://stays/upcoming/modify-reservation',
  bookAnotherRoom: 'app://stays/book-another-room',
  addToCalendar: 'app://stays/add-to-calendar',
  cancelReservation: 'app://stays/upcoming/cancel-reservation',
  roomDetails: 'app://stays/upcoming/room-details',
  totalForStay: 'app://stays/upcoming/total-for-stay',
  cancellationPolicy: 'app://stays/upcoming/cancellation-policy',
  feedback: 'app://stays/past/feedback',
  callMemberServices: 'tel:member-services',
} as const;

interface StaysLinkClick extends Described {
  headerText: string;
  linkText?: string;
  linkUrl?: string;
}

/**
 * A missing text or address is sent as null, so both keys are present in the event.
 */
export const createStaysLinkClickEvent = ({ linkText, linkUrl, ...link }: StaysLinkClick): AnalyticsEvent =>
  createEvent('linkClick', { ...link, linkText: linkText ?? null, linkUrl: linkUrl ?? null });

interface StaysButtonClick extends Described {
  headerText: string;
  buttonText?: string;
  buttonUrl?: string;
}

/**
 * Unlike a link, a button without a text reports an empty one; only its address becomes null.
 */
export const createStaysButtonClickEvent = ({ buttonText, buttonUrl, ...button }: StaysButtonClick): AnalyticsEvent =>
  createEvent('buttonClick', { ...button, buttonText: buttonText ?? '', buttonUrl: buttonUrl ?? null });

/**
 * The value tells the state after the press, so a stay that has just become a favorite reports
 * 'Favorite On'.
 */
export const createStaysToggleEvent = (toggle: { type: string; isFavoriteAfterToggle: boolean }): AnalyticsEvent =>
  createEvent('toggle', { type: toggle.type, value: toggle.isFavoriteAfterToggle ? 'Favorite On' : 'Favorite Off' });

interface StaysHeroImageClick extends Described {
  type: string;
  propertyName?: string;
}

export const createStaysHeroImageClickEvent = (image: StaysHeroImageClick): AnalyticsEvent =>
  createEvent('heroImageClick', { ...image });

/** The lists of the stays, as reports call them. */
export type StayType = 'upcoming' | 'past' | 'cancelled';

/**
 * Typed as a Record so that a new StayType without a name here fails the type check.
 */
const listNames: Record<StayType, string> = { upcoming: 'Upcoming', past: 'Past', cancelled: 'Cancelled' };

export const getStaysListDescription = (stayType: StayType): string => `${listNames[stayType]} Stays`;

/**
 * The address uses the lower-case key and the page name the capitalised one: 'past' gives an
 * address ending in '/past/empty-state' and the name 'Stays-Past-Empty-State'.
 */
export const createStaysEmptyStatePageViewEvent = ({ stayType }: { stayType: StayType }): AnalyticsEvent =>
  createEvent('pageView', {
    pageURL: `${getAnalyticsMapping('stays').pageURL}/${stayType}/empty-state`,
    pageName: `Stays-${listNames[stayType]}-Empty-State`,
    pageType: 'Empty State',
    componentDescription: getStaysListDescription(stayType),
  });
