/** What the app calls of the advertising partner's SDK. */
export interface Advertising {
  start: (settings: { apiKey: string; referrer: string }) => Promise<void>;
}
