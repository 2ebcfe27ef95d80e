export const LanguageSettingsIds = {
  instructions: 'language-settings-instructions',
  preferenceDropdown: 'language-preference-dropdown',
  saveButton: 'language-settings-save-button',
} as const;
