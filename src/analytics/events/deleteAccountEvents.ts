/*
 * Builds the events of deleting an account, from clicks to the form's start, fields, submission
 * and error. Form events carry the form's name, and the finer types share the `formFill` and
 * `formSubmit` blocks.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { describeButtonClicks, describeLinkClicks } from './clickEvents';
import { createEvent } from './createEvent';

const COMPONENT = 'Account - Delete Account';
const FORM = { formName: 'Delete Account' };

export const createDeleteAccountLinkClickEvent = describeLinkClicks(COMPONENT);
export const createDeleteAccountSignInClickEvent = describeLinkClicks(COMPONENT, 'signInClick');
export const createDeleteAccountButtonClickEvent = describeButtonClicks(COMPONENT);

/**
 * The third argument is needed: without it createEvent would name the block 'formFill.formStart',
 * after the type.
 */
export const createDeleteAccountFormStartEvent = (): AnalyticsEvent =>
  createEvent('formFill.formStart', { formStart: true, ...FORM }, 'formFill');

/** The field's name, never what was typed. */
export const createDeleteAccountFormFieldEvent = (formField: string): AnalyticsEvent =>
  createEvent('formFill.formField', { formField, ...FORM }, 'formFill');

export const createDeleteAccountFormSubmitEvent = (): AnalyticsEvent => createEvent('formSubmit', FORM);

export const createDeleteAccountFormSubmitErrorEvent = (error: string): AnalyticsEvent =>
  createEvent('formSubmit.error', { ...FORM, error }, 'formSubmit');
