/** In a browser other pages open in a tab of their own, so that the app stays where it is. */
export async function openUrl(url: string): Promise<void> {
  if (/^(tel|mailto|sms):/i.test(url)) window.location.assign(url);
  else window.open(url, '_blank', 'noopener,noreferrer');
}

export const canOpenUrl = async (url: string): Promise<boolean> => /^(https?|tel|mailto|sms):/i.test(url);
export const hasAppSettings: boolean = false;
export const openAppSettings = async (): Promise<void> => undefined;
export const hasStoreApp: boolean = false;

/** The page's own address belongs to the web server, not to the app's links. A link can be tried as `?link=`. */
export const getInitialUrl = async (): Promise<string | null> =>
  new URLSearchParams(window.location.search).get('link');
export const subscribeToUrls =
  (_onUrl: (url: string) => void): (() => void) =>
  () =>
    undefined;
