import type { PushMessage } from './types';

/** In browsers the local hotel company sends the messages, and the page shows them. */
export { subscribeToTappedMessages } from './companyPushes';

export const requestPushPermission = async (): Promise<boolean> => true;
/** The page itself is the device. */
export const getPushToken = async (): Promise<string> => 'page';
export const subscribeToPushToken =
  (_onToken: (token: string) => void): (() => void) =>
  () =>
    undefined;
export const createPushChannel = async (_id: string, _name: string): Promise<void> => undefined;
export const showPushesInFront = (): void => undefined;
/** No message starts the page. */
export const getLaunchMessage = (): PushMessage | null => null;
