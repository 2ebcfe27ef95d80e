import {
  addNotificationResponseReceivedListener,
  addPushTokenListener,
  AndroidImportance,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  type NotificationResponse,
  type NotificationTrigger,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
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
  await setNotificationChannelAsync(id, {
    name,
    importance: AndroidImportance.MAX,
    enableLights: true,
    enableVibrate: true,
    vibrationPattern: [0, 250, 250, 250],
  });
}

/** Without this, phones keep back what comes while the app is in front. */
export const showPushesInFront = (): void =>
  setNotificationHandler({
    handleNotification: async () => ({
      shouldPlaySound: true,
      shouldShowBanner: true,
      shouldShowList: true,
      shouldSetBadge: false,
    }),
  });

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
  const { identifier, content, trigger } = notification.request;
  const { title, body, data } = content;
  return { id: identifier, title, body, data: data ?? {}, payload: readPayload(trigger) };
}

/** iOS and Android keep it in different places. */
function readPayload(trigger: NotificationTrigger): Record<string, unknown> {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return {};
  return trigger.payload ?? trigger.remoteMessage?.data ?? {};
}
