/** An identity provider that speaks OpenID Connect. */
export interface IdentityProvider {
  domain: string;
  clientId: string;
  /** Where it answers, without a slash at the end. */
  address: string;
}

/** What the app keeps of a request while its page is open: the answer names the same state, and only the verifier redeems it. */
export interface RequestSecrets {
  state: string;
  codeVerifier: string;
  returnAddress: string;
}

/** Proves at the token request that the code was given to this app. */
export interface CodeGrant {
  code: string;
  codeVerifier: string;
  returnAddress: string;
}

export type AuthPageResult =
  /** The identity provider has led back to the app, by this address. */
  | { type: 'returned'; address: string }
  /** The guest has closed the page. */
  | { type: 'closed' }
  /** The browser let no second window open. */
  | { type: 'blocked' };

/** Shows the identity provider's page. The window opens at once; its address may take a moment to make. */
export type OpenAuthPage = (makeAddress: () => Promise<string>, returnAddress: string) => Promise<AuthPageResult>;

/** Sign-in and the verification of a phone number come back under different schemes. */
export type ReturnScheme = 'demo' | 'zandoro';

export type GetReturnAddress = (scheme: ReturnScheme, domain: string) => string;
