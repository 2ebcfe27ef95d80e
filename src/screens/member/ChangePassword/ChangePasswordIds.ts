export const ChangePasswordIds = {
  currentInput: 'change-password-current-input',
  newInput: 'change-password-new-input',
  confirmInput: 'change-password-confirm-input',
  mismatchError: 'change-password-mismatch-error',
  error: 'change-password-error',
  criteriaBox: 'password-criteria-box',
  saveButton: 'change-password-save-button',
} as const;
