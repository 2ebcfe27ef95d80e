/*
 * Builds the click event of the payment methods page. Header and address fall back to the page's
 * own when the caller leaves them out, while the component description is set last and can't be
 * overridden.
 */
import type { ButtonClick } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';

export const PAYMENT_METHODS_INFO_BASE_URL = 'app://account-home/payment-methods';

/** The header's text stays English. */
export const createPaymentMethodsInfoButtonClickDataEvent = ({
  headerText = 'Payment Methods',
  buttonUrl = PAYMENT_METHODS_INFO_BASE_URL,
  ...button
}: Partial<ButtonClick>): AnalyticsEvent =>
  createEvent('buttonClick', {
    headerText,
    ...button,
    buttonUrl,
    componentDescription: 'Account - Payment Methods',
  });
