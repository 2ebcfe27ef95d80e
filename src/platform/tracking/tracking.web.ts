/** Browsers have no advertising id. */
export const requestTrackingPermission = async (): Promise<boolean> => false;
export const getAdvertisingId = (): string => '';
