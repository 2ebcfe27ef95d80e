import type { TextInputProps } from 'react-native';

/** Browsers' own word, which the types of phones don't know. */
export const cityAutoComplete = 'address-level2' as string as TextInputProps['autoComplete'];
