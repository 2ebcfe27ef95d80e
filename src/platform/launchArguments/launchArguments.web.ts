export type LaunchArgumentValues = Record<string, string | boolean | undefined>;

/** A page is started with its address: `?skipSplash=true`. */
export const getLaunchArguments = (): LaunchArgumentValues =>
  Object.fromEntries(new URLSearchParams(window.location.search));
