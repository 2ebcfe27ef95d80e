/** Names by which tests find what the screen shows. */
export const EnrollmentIds = {
  businessVerifyCheckboxContainer: 'enrollment-screen-business-verify-checkbox-container',
  businessVerifyCustomerTypeContainer: 'enrollment-screen-business-verify-customer-type-container',
  communicationPreferencesContainer: 'enrollment-screen-communication-preferences-container',
  communicationPreferencesContainerItem: 'enrollment-screen-communication-preferences-container-item',
  communicationPreferencesContainerItemTextLink: 'enrollment-screen-communication-preferences-container-item-text-link',
  cityInput: 'enrollment-screen-city-input',
  countryDropdown: 'enrollment-screen-country-dropdown',
  countrySelectedValue: 'enrollment-screen-country-selected-value',
  confirmPasswordInput: 'enrollment-confirm-password-input',
  passwordInput: 'enrollment-password-input',
  phoneNumberInput: 'enrollment-screen-user-phone',
  phoneTypeDropdown: 'enrollment-screen-phone-type-dropdown',
  phoneTypeSelectedValue: 'enrollment-screen-phone-type-selected-value',
  perksCarousel: 'perks-carousel',
} as const;
