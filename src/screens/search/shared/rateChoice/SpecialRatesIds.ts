/**
 * Gathers the test ids of the special rates' controls, as fixed strings and as a function where
 * the id depends on the rate.
 */
export const SpecialRatesIds = {
  applyButton: 'special-rates-screen-apply-button',
  closeButton: 'special-rates-screen-close-button',
  corporateCodeTextField: 'special-rates-screen-corporate-code-text-field',
  groupCodeTextField: 'special-rates-screen-group-code-text-field',
  // As unique as the type it is given: `'X'` becomes `radio-button-X`.
  radioButton: (rateType: string) => `radio-button-${rateType}`,
  /** The pricing calendar's button that opens the sheet. */
  toggleModalButton: 'special-rates-screen-toggle-modal-button',
} as const;
