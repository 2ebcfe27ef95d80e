/*
 * Connects the phone's notifications to the app's links. Loading the module sets up how pushes are
 * shown and creates the channel; mounting the hook first follows the message that started the app
 * and then listens for taps. Both ways read messages through `readNewMessage`, which shares one
 * remembered id between them, so a message reported by both is followed once.
 */
import { useEffect, useEffectEvent } from 'react';

import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';
import {
  createPushChannel,
  getLaunchMessage,
  showPushesInFront,
  subscribeToTappedMessages,
} from '@/platform/push/push';
import type { PushMessage } from '@/platform/push/types';
import { useAppDispatch } from '@/store/hooks';
import {
  clearPendingNotification,
  type NotificationPayload,
  setPendingNotification,
} from '@/store/slices/notificationSlice';

import { extractNotificationData } from './pushData';
import { followNotification, routeNotificationTap } from './routeNotificationTap';

showPushesInFront();
createPushChannel('zandoroChannelId', 'Zandoro Rewards').catch((failure: unknown) =>
  console.warn('[Notifications] The channel could not be created:', failure),
);

/** Phones may report the message that has started the app twice. */
let lastMessageId: string | undefined;

/** Nothing for the message that was read last. */
function readNewMessage(message: PushMessage): NotificationPayload | undefined {
  const data = extractNotificationData(message, message);
  // The sender's own id goes before the phone's. An empty `_r` stays empty, as only a missing one
  // is replaced.
  const { _r: messageId = message.id } = data;
  // Only a direct repeat is dropped: a, b, a counts as three. Without an id nothing can be
  // compared, so the message passes.
  if (messageId && messageId === lastMessageId) return undefined;
  lastMessageId = messageId;
  const title = message.title ?? data.title ?? data.alert;
  // The alert goes before the body field here, but after the title field above. A message with
  // nothing but an alert shows it as both.
  const body = message.body ?? data.alert ?? data.body;
  return { messageId, title, body, data };
}

/**
 * A failure must not escape: it would end the effect before the hook has subscribed to taps.
 */
function readLaunchMessage(): NotificationPayload | undefined {
  try {
    const message = getLaunchMessage();
    return message ? readNewMessage(message) : undefined;
  } catch (failure) {
    console.warn('[Notifications] The message that started the app could not be read:', failure);
    return undefined;
  }
}

/** Leads whoever presses a notification to where it points, also when that has started the app. */
export function useNotifications(): void {
  const dispatch = useAppDispatch();
  const { data: config = bundledAppConfig } = useGetAppConfig();
  const isJourneyTold = config.featureFlags.sendAdobeJourneyData === 'true';

  // As an effect event this sees the latest flag although the effect subscribes only once.
  const open = useEffectEvent(async (message: PushMessage) => {
    const payload = readNewMessage(message);
    if (!payload) return;
    // Pending lasts from before the link goes out until the report has succeeded or been given up.
    dispatch(setPendingNotification(payload));
    await routeNotificationTap(payload, dispatch, isJourneyTold);
    dispatch(clearPendingNotification());
  });

  const openFirst = useEffectEvent(() => {
    const payload = readLaunchMessage();
    if (payload) followNotification(payload, 'cold-start-fallback', dispatch);
  });

  useEffect(() => {
    // Has to come before the subscription, so that the launch message's id is remembered when the
    // phone reports it again as a tap.
    openFirst();
    return subscribeToTappedMessages((message) => void open(message));
  }, []);
}
