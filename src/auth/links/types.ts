/** What a caller knows of a link that it opens. */
export interface LinkMetadata {
  /** "SALESFORCE_HELP" for the help centre, else a partner as the content names it. */
  partnerId?: string;
  /** "deeplink" for a link from outside the app. */
  source?: string;
  /** Further fields of the partner's sign-in form. */
  postStaticParams?: Record<string, string>;
  /** The page for a guest who isn't signed in. */
  unauthUrl?: string;
}
