/*
 * Builds the events of the booking flow: status, alerts, clicks and form filling. Each ends in
 * createEvent with its data in one block. The two form builders share the type 'formFill', and
 * only `formStart` or `formField` tells them apart.
 */
import type { AnalyticsEvent } from '@/analytics/types';

import { describeButtonClicks, type Described, type LinkClick } from './clickEvents';
import { createEvent } from './createEvent';

export const createBookingEvent = (booking: { barclaysCcImpression: boolean; checkouts: boolean }): AnalyticsEvent =>
  createEvent('booking', booking);

interface BnplStatus {
  brandStatus: 'On' | 'Off';
  propertyStatus: 'On' | 'Off';
  serviceStatus: 'On' | 'Off';
  offerStatus: string;
}

export const createBnplStatusEvent = (status: BnplStatus): AnalyticsEvent => createEvent('bnplStatus', status);

export const createBookingAlertEvent = (value: string): AnalyticsEvent =>
  createEvent('alert', { type: 'Booking', value });

/**
 * 'Booking' applies when the caller names no component, whereas the button builder below has it
 * fixed.
 */
export const createBookingLinkClickEvent = ({
  componentDescription = 'Booking',
  ...link
}: LinkClick & Partial<Described>): AnalyticsEvent => createEvent('linkClick', { ...link, componentDescription });

export const createBookingButtonClickEvent = describeButtonClicks('Booking');

export const createFormFillStartEvent = (formName: string): AnalyticsEvent =>
  createEvent('formFill', { formStart: true, formName });

export const createFormFillFieldEvent = (formName: string, formField: string): AnalyticsEvent =>
  createEvent('formFill', { formField, formName });
