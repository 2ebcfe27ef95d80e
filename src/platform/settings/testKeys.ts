interface Credential {
  username: string;
  password: string;
}

/** What the hosts of the test environments ask for. */
export interface TestKeys {
  mobileDevKey?: string;
  basicAuth?: Credential;
  /** For the card issuer's test site. */
  cardIssuerBasicAuth?: Credential;
  helpCentreSecret?: string;
  /** For asking the places service itself. */
  placesKey?: string;
}

/** An app that was made for guests knows none. */
export const noTestKeys: TestKeys = {};
