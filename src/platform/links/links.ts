import { Linking } from 'react-native';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}
export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);
/** Whether the system has a page about this app, where the guest allows it what it needs. */
export const hasAppSettings: boolean = true;
export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Whether an application of the device shows the store from which the app came. */
export const hasStoreApp: boolean = true;

/** The link that started the app, if one did. */
export const getInitialUrl = (): Promise<string | null> => Linking.getInitialURL();

export function subscribeToUrls(onUrl: (url: string) => void): () => void {
  const listener = Linking.addEventListener('url', ({ url }) => onUrl(url));
  return () => listener.remove();
}
