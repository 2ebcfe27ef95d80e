/** The window reaches below the keyboard, and a page in it doesn't know. */
export const coversWebPages: boolean = true;
