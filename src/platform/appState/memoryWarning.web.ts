/** Browsers give no such warning. */
export const subscribeToMemoryWarning =
  (_onWarning: () => void): (() => void) =>
  () =>
    undefined;
