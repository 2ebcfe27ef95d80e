/** Phones have the fonts built in (see the font plugin in the app's configuration): there is nothing to wait for. */
export const loadFonts = (): Promise<void> => Promise.resolve();
