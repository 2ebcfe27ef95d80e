export interface DevMenuItem {
  name: string;
  callback: () => void;
}

/** Browsers bring developer tools of their own. */
export const addDevMenuItems = async (_items: DevMenuItem[]): Promise<void> => undefined;
