import type { TextInputProps } from 'react-native';

/** Tells what fills in forms what a field holds. */
export const autoFill = {
  street: { autoComplete: 'address-line1' },
  streetDetails: { autoComplete: 'address-line2' },
  /** A word that the types of phones don't know. */
  city: { autoComplete: 'address-level2' as string as TextInputProps['autoComplete'] },
  phone: { autoComplete: 'tel-national' },
} satisfies Record<string, TextInputProps>;
