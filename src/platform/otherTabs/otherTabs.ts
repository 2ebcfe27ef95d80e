/** An app on a phone has no second page of itself. */
export const subscribeToOtherTabs = (_onChange: () => void) => (): void => undefined;
export const reloadPage = (): void => undefined;
