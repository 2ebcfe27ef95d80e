export interface UnfollowedAnswer {
  status: number;
  /** Where a redirect leads. */
  location: string | null;
}
