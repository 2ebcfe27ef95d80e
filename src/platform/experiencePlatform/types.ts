export interface Consents {
  collect: { val: 'y' };
  marketing: { preferred: 'push'; push: { val: 'y' | 'n' } };
}

/** What the app calls of the experience platform. Everything fails when the platform can't be reached. */
export interface ExperiencePlatform {
  /** Events go to this environment from now on. */
  start: (environmentId: string) => Promise<void>;
  sendEvent: (data: Readonly<Record<string, unknown>>) => Promise<void>;
  setConsents: (consents: Consents) => Promise<void>;
  /** From now on whoever uses the device is known by this name as well: a member's number, for example. */
  addIdentity: (namespace: string, id: string) => Promise<void>;
  removeIdentity: (namespace: string, id: string) => Promise<void>;
  getIdentities: (namespace: string) => Promise<string[]>;
  /** The text by which journeys reach this device with pushes; `null` when they shall no longer. */
  setPushIdentifier: (token: string | null) => Promise<void>;
  /** Fetches the messages that are shown over the app. Only the vendor's own SDK can draw them. */
  refreshInAppMessages?: () => Promise<void>;
}
