/** Which links the app knows, and what it does with them. One document on the company's web service host. */
export interface DeepLinkConfig {
  /** Dotted numbers: "1.10" is newer than "1.9". */
  version: string;
  owner?: string;
  lastUpdatedBy?: string;
  cacheTtlSeconds: number;
  caseInsensitiveParams?: boolean;
  /** The company's own hosts; "*.zandoro.example" stands for the domain and every host below it. */
  internalDomains: string[];
  /** Hosts that only lead on to another address, such as the one that counts clicks in e-mails. */
  preprocessUrls: { pattern: string; type: '301' | '302' }[];
  urlMappings: { from: string; to: string; tag?: string }[];
  parameterMappings: { from: string; to: string }[];
  deeplinkWhiteList: { pattern: string; viewIn: 'webview' | 'external'; match: 'host' | 'path' | 'full' }[];
  screenMappings: { pattern: string; screen: string; requiresAuth?: boolean }[];
}
