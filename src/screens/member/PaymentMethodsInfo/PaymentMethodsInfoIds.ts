/**
 * Test ids by which tests find the payment methods screen's button and card.
 */
export const PaymentMethodsInfoIds = {
  managePaymentButton: 'manage-payment-button',
  savedCardContainer: 'saved-card-container',
} as const;
