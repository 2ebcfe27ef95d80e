/** Phones need nothing before the app. */
export const setUp = () => undefined;
