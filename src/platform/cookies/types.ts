export interface Cookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  /** ISO 8601 date and time. */
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}
