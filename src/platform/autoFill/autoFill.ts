import type { TextInputProps } from 'react-native';

/**
 * Tells what fills in forms what a field holds: Android by the first word, iPhones by the second. React Native knows the
 * browsers' words for a street too, but tells Android that its first line is a state and its second a city.
 */
export const autoFill = {
  street: { autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  streetDetails: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  phone: { autoComplete: 'tel-national', textContentType: 'telephoneNumber' },
} satisfies Record<string, TextInputProps>;
