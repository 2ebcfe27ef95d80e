/** Apple's phones and browsers have no application for a place's `geo:` address. Browsers don't even say so. */
export const hasMapApps: boolean = false;
