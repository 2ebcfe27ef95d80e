/** Phones show the focus by the keyboard and the cursor. */
export const textFieldRing = {};
export const listFieldRing = {};
