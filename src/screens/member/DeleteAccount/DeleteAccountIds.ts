/** Names by which tests find what the screen shows. */
export const DeleteAccountIds = {
  customerCareLink: 'delete-account-customer-care-link',
  signInLink: 'delete-account-sign-in-link',
  signInButton: 'delete-account-sign-in-button',
  emailInput: 'delete-account-email-input',
  memberNumberInput: 'delete-account-member-number-input',
  reasonInput: 'delete-account-reason-input',
  requestButton: 'delete-account-request-button',
  confirmation: 'delete-account-confirmation',
  returnHomeButton: 'delete-account-return-home-button',
  signUpButton: 'delete-account-sign-up-button',
} as const;
