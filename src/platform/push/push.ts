import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  AndroidImportance,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type NotificationResponse,
  requestPermissionsAsync,
  setNotificationChannelAsync,
} from 'expo-notifications';

import type { PushMessage } from './types';

export const requestPushPermission = async (): Promise<boolean> => (await requestPermissionsAsync()).granted;

/** The text by which a push service reaches this device; empty when there is none. */
export async function getPushToken(): Promise<string> {
  const { data } = await getDevicePushTokenAsync();
  return typeof data === 'string' ? data : '';
}

export function subscribeToPushToken(onToken: (token: string) => void): () => void {
  const listener = addPushTokenListener(({ data }) => onToken(typeof data === 'string' ? data : ''));
  return () => listener.remove();
}

/** Android shows a message only in a channel; other platforms have none. */
export async function createPushChannel(id: string, name: string): Promise<void> {
  await setNotificationChannelAsync(id, { name, importance: AndroidImportance.HIGH });
}

/** The tapped message that started the app, if one did. */
export function getLaunchMessage(): PushMessage | null {
  const response = getLastNotificationResponse();
  return response ? readMessage(response) : null;
}

export function subscribeToTappedMessages(onTap: (message: PushMessage) => void): () => void {
  const listener = addNotificationResponseReceivedListener((response) => onTap(readMessage(response)));
  return () => listener.remove();
}

function readMessage({ notification }: NotificationResponse): PushMessage {
  const { identifier, content } = notification.request;
  return { id: identifier, title: content.title ?? '', body: content.body ?? '', data: content.data ?? {} };
}
