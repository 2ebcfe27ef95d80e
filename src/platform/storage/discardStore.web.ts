/** Browsers write the store unencrypted and forget its key with the page: nothing in it is ever lost that way. */
export const discardStore = (_id: string): void => undefined;
