import { Linking } from 'react-native';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** False where no application takes the address. Android can't be asked before: it hides most applications from each other. */
export const tryToOpenUrl = (url: string): Promise<boolean> =>
  openUrl(url).then(
    () => true,
    () => false,
  );

/** Whether the system has a page about this app, where the guest allows it what it needs. */
export const hasAppSettings: boolean = true;
export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** The link that started the app, if one did. */
export const getInitialUrl = (): Promise<string | null> => Linking.getInitialURL();

export function subscribeToUrls(onUrl: (url: string) => void): () => void {
  const listener = Linking.addEventListener('url', ({ url }) => onUrl(url));
  return () => listener.remove();
}
