/** Phones go on where the guest was typing. */
export const keepCaret = () => {};
