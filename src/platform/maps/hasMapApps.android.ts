export const hasMapApps: boolean = true;
