export interface Consents {
  collect: { val: 'y' };
  marketing: { preferred: 'push'; push: { val: 'y' | 'n' } };
}

/** What the platform proposes to show at one place of the app, the best first. */
export interface Proposition {
  items?: PropositionItem[];
}

export interface PropositionItem {
  /** Names the kind of content. */
  schema?: string;
  data?: unknown;
  content?: unknown;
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
  /** Asks what to show at these places of the app, such as "offers/headline". */
  updatePropositions: (surfaces: readonly string[]) => Promise<void>;
  /** What was answered last for these places, by their names. */
  getPropositions: (surfaces: readonly string[]) => Promise<Record<string, Proposition[]>>;
  /** Fetches the messages that are shown over the app. Only the vendor's own SDK can draw them. */
  refreshInAppMessages?: () => Promise<void>;
  /** Links the running app to the platform's validation tool. Only the vendor's own SDK can. */
  startAssurance?: (sessionUrl: string) => Promise<void>;
}
