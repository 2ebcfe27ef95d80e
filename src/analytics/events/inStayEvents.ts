/*
 * Turns what a guest does around a current stay into analytics events. Screens take the URLs and
 * headers from the tables here, pass them with the texts shown, and get back an event with the
 * component's name filled in. The map event carries only its variant, and the alert holds the
 * component's name under `type`.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { type ButtonClick, describeLinkClicks } from './clickEvents';
import { createEvent } from './createEvent';

const IN_STAY_COMPONENT = 'In-Stay';
const APPLEBEES_INTEGRATION_COMPONENT = 'Applebees Integration';

/**
 * These name a control for the reports. The `as const` keeps each value as its own literal type.
 */
export const inStayAnalyticsUrls = {
  getDirections: 'app://in-stay/directions',
  shareStay: 'app://in-stay/share',
  seeAllStays: 'app://in-stay/see-all-stays',
  mobileCheckout: 'app://in-stay/checkout',
  memberPerk: 'app://in-stay/member-perk',
  checkedInAcknowledge: 'app://in-stay/checked-in/ok',
  smsTermsAccept: 'app://in-stay/sms-terms/accept',
  signIn: 'app://in-stay/sign-in',
} as const;

export const inStayAnalyticsHeaders = {
  lookingForAnotherStay: 'Looking for Another Stay',
  mobileCheckout: 'Checkout from your phone',
  checkedIn: "You're Checked-In",
  smsTerms: 'SMS Terms and Conditions',
  tiles: 'In-Stay',
  areaAttractions: 'Area Attractions',
} as const;

/** Of a tile or card. */
export const inStayCardUrl = (id: string): string => `app://in-stay/${id}`;

/** Positions count from 1, in the order shown. */
export const attractionAnalyticsLabel = (position: number, title: string): string => `${position}. ${title}`;

/** The header may be a hotel's name, which not every hotel has told. */
export const createInStayButtonClickEvent = (button: Partial<ButtonClick>): AnalyticsEvent =>
  createEvent('buttonClick', { ...button, componentDescription: IN_STAY_COMPONENT });

/**
 * Shares the link click builder, but the second argument files the result under "signInClick".
 */
export const createInStaySignInClickEvent = describeLinkClicks(IN_STAY_COMPONENT, 'signInClick');

interface CardClick {
  headerText: string;
  cardText: string;
  cardUrl?: string | null;
}

/**
 * The component's name comes after the spread, so a field of that name in the card can't replace
 * it.
 */
export const createInStayCardClickEvent = (card: CardClick): AnalyticsEvent =>
  createEvent('cardClick', { ...card, componentDescription: IN_STAY_COMPONENT });

/**
 * Links that leave for the partner are told apart by their own component name, not "In-Stay".
 */
export const createInStayApplebeesExitLinkEvent = (link: { linkText: string; linkUrl?: string | null }) =>
  createEvent('exitLink', { ...link, componentDescription: APPLEBEES_INTEGRATION_COMPONENT });

/** A pin on the map of attractions. */
export const createInStayMapInteractionEvent = (variant: string): AnalyticsEvent =>
  createEvent('mapInteraction', { variant });

export const createInStayIconClickEvent = (type: string): AnalyticsEvent =>
  createEvent('iconClick', { type, componentDescription: IN_STAY_COMPONENT });

interface DigitalRoomKeys {
  /** What came of it: one of the two. */
  received?: string;
  error?: string;
  siteId: string;
  confirmationNumber: string;
}

/**
 * Spreading `false` adds nothing, so an outcome that is undefined leaves no key behind. With
 * `received: 'yes'` alone, the event holds `received`, `siteId` and `confirmationNumber`, but no
 * `error`. An empty string is not undefined and is still sent.
 */
export const createInStayDigitalRoomKeysEvent = ({ received, error, ...stay }: DigitalRoomKeys): AnalyticsEvent =>
  createEvent('digitalRoomKeys', {
    ...(received !== undefined && { received }),
    ...(error !== undefined && { error }),
    ...stay,
  });

export const createInStayAlertEvent = (message: string): AnalyticsEvent =>
  createEvent('alert', { type: IN_STAY_COMPONENT, value: message });
