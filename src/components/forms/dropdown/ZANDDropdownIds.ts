/**
 * The test ID that `DropdownSheet` puts on its keyboard-avoiding view.
 */
export const ZANDDropdownIds = {
  zandDropdownModalKeyboardAvoiding: 'zand-dropdown-modal-keyboard-avoiding',
} as const;
