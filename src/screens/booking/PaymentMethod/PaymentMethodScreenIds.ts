/**
 * Test IDs for the radio buttons and the account fields of the payment method screen.
 */
export const PaymentMethodScreenIds = {
  creditCardRadio: 'payment-method-screen-credit-card-radio',
  zandoroDirectRadio: 'payment-method-screen-zandoro-direct-radio',
  directBillAccountNumberInput: 'payment-method-screen-direct-bill-account-number-input',
  poNumberInput: 'payment-method-screen-po-number-input',
} as const;
