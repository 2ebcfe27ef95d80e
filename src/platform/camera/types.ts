/** "blocked" when the device won't ask the guest any more. */
export type CameraPermission = 'granted' | 'denied' | 'blocked';
