import type { PushMessage } from './types';

/** The browser's page receives no pushes. */
export const requestPushPermission = async (): Promise<boolean> => false;
export const getPushToken = async (): Promise<string> => '';
export const subscribeToPushToken =
  (_onToken: (token: string) => void): (() => void) =>
  () =>
    undefined;
export const createPushChannel = async (_id: string, _name: string): Promise<void> => undefined;
export const getLaunchMessage = (): PushMessage | null => null;
export const subscribeToTappedMessages =
  (_onTap: (message: PushMessage) => void): (() => void) =>
  () =>
    undefined;
