interface Browser {
  /** Where a page must name the browser in which it opens. */
  name?: string;
}

/** What shows pages over the app. */
export const findBrowser = async (): Promise<Browser | undefined> => ({});
