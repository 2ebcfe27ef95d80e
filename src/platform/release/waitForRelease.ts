/** A finger that presses a button leaves the field before it as it is: there is nothing to watch or to wait for. */
export const watchMouse = (): void => {};
export const waitForRelease = async (): Promise<void> => {};
