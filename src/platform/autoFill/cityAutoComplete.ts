import type { TextInputProps } from 'react-native';

/** Tells what fills in forms that a field holds a city. Phones and browsers have a word for it each. */
export const cityAutoComplete: TextInputProps['autoComplete'] = 'postal-address-locality';
