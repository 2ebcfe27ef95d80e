/*
 * Builds the events of the enrollment form and the clicks around it. Steps with a finer type go
 * through createEventAs: `eventType` keeps the exact step, such as 'formFill.addAddress', while
 * `xdmData` carries the general 'formFill', which wins when the event is enriched. A plain
 * submission has only one type and uses createEvent.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { describeLinkClicks } from './clickEvents';
import { createEvent, createEventAs } from './createEvent';

const FORM = { formName: 'Enrollment' };

export const createEnrollmentFormStartEvent = (): AnalyticsEvent =>
  createEventAs('formFill', 'formFill.formStart', { formStart: true, ...FORM });

/** The field's name, never what was typed. */
export const createEnrollmentFormFieldEvent = (formField: string): AnalyticsEvent =>
  createEventAs('formFill', 'formFill.formField', { formField, ...FORM });

export const createEnrollmentAddAddressEvent = (addAddress: boolean): AnalyticsEvent =>
  createEventAs('formFill', 'formFill.addAddress', { addAddress, ...FORM });

type OptIn = 'email' | 'aboutMyStay' | 'brandOffers' | 'zandoroRewards' | 'sms' | 'zandoroOffers';

interface SubmittedForm {
  formName?: string;
  travelingForBusiness: boolean;
  acceptTerms: boolean;
  personalInformationProtectionOptIn: boolean;
  verifyAccountType: 'Phone' | 'Text Message';
  optInType: Record<OptIn, boolean>;
}

/**
 * `form` is spread last, so a `formName` in it replaces 'Enrollment'.
 */
export const createEnrollmentFormSubmitEvent = (form: SubmittedForm): AnalyticsEvent =>
  createEvent('formSubmit', { ...FORM, ...form });

/**
 * Shares the sent type 'formSubmit' with a real submission, so the `error` field is what marks a
 * failure in the data.
 */
export const createEnrollmentFormSubmitErrorEvent = (error: string): AnalyticsEvent =>
  createEventAs('formSubmit', 'formSubmit.error', { ...FORM, error });

export const createEnrollmentLinkClickEvent = describeLinkClicks('Enrollment');
export const createEnrollmentSignInClickEvent = describeLinkClicks('Enrollment', 'signInClick');

export const createEnrollmentJoinButtonClickEvent = (): AnalyticsEvent =>
  createEvent('buttonClick', {
    headerText: 'Join for Free',
    buttonText: 'Join Now',
    buttonUrl: 'app://join/enrollment',
    componentDescription: 'Enrollment',
  });
