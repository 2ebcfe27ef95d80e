/** What the app calls of the push-marketing service's SDK. */
export interface PushMarketing {
  /** Lets the service send pushes to this device. */
  enablePush: () => Promise<void>;
  /** Tells the service which member the device belongs to. */
  setContactKey: (membershipNumber: string) => Promise<void>;
}
