/*
 * Takes a pressed notification to its link, records it in the history and, for journey messages,
 * reports the opening. A tap enters through `routeNotificationTap`, which lets
 * `followNotification` emit the link and write the history before it awaits the report. Callers
 * that want neither report nor routing logs use `followNotification` directly. A report that keeps
 * failing ends in the log and doesn't reject the tap.
 */
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import {
  type NotificationHistoryEntry,
  type NotificationPayload,
  recordNotificationHistory,
} from '@/store/slices/notificationSlice';
import type { AppDispatch } from '@/store/store';

import { emitPushDeepLink } from '../entry/pushDeepLinkBridge';
import { extractDeepLinkUrl, extractDeepLinkUrlWithKey, getNotificationSource, isAJONotification } from './pushData';

const OPENED = 'pushTracking.applicationOpened';
const ATTEMPTS = 3;
const FIRST_DELAY_MS = 100;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Runs the action up to three times and passes on the last failure. The wait triples: 100 * 3 ** 0
 * = 100 ms after the first failure, 300 ms after the second, and none after the third.
 */
async function withRetry(action: () => Promise<void>, label: string, attempt = 1): Promise<void> {
  try {
    await action();
  } catch (failure) {
    if (attempt === ATTEMPTS) {
      console.error(`[Notifications] ${label} failed after ${ATTEMPTS} attempts`);
      throw failure;
    }
    const delay = FIRST_DELAY_MS * 3 ** (attempt - 1);
    console.warn(`[Notifications] ${label} failed (attempt ${attempt}/${ATTEMPTS}), retrying in ${delay} ms:`, failure);
    await wait(delay);
    await withRetry(action, label, attempt + 1);
  }
}

/** Tells the journey that its message was opened. */
async function trackAJONotificationOpened(messageId = ''): Promise<void> {
  const event = { eventType: OPENED, pushNotificationTracking: { pushProviderMessageID: messageId } };
  try {
    await withRetry(() => experiencePlatform.sendEvent(event), `sendEvent ${OPENED}`);
    console.info('[Notifications] AJO push open tracked:', messageId);
  } catch (failure) {
    // The failure stops here, so that the caller waiting for the tap to finish can still tidy up
    // after it.
    console.error('[useNotifications] Failed to report the opened notification after retries:', failure);
  }
}

/** Hands on the link that the message carries, and notes for the developer menu what was pressed. */
export function followNotification(
  payload: NotificationPayload,
  source: NotificationHistoryEntry['source'],
  dispatch: AppDispatch,
): void {
  const link = extractDeepLinkUrlWithKey(payload);
  // The link goes out before anything is recorded. A message without one still gets its history
  // entry.
  if (link) emitPushDeepLink(link.url);
  const { messageId, title, body, data = {} } = payload;
  const timestamp = Date.now();
  // The time keeps entries apart when the same message is pressed again later; a message without
  // an id is named after its source instead.
  const id = `${messageId || (source === 'tap' ? 'tap' : 'cold-start')}-${timestamp}`;
  // Stays undefined without a link, and spreading that adds no keys to the entry.
  const found = link && { extractedUrl: link.url, extractedUrlKey: link.key };
  dispatch(recordNotificationHistory({ id, timestamp, source, title, body, data, ...found }));
}

/** The guest's screen comes first: whatever becomes of the report, nobody waits for it. */
export async function routeNotificationTap(
  payload: NotificationPayload,
  dispatch: AppDispatch,
  sendAdobeJourneyDataEnabled: boolean,
): Promise<void> {
  const { messageId } = payload;
  console.info('[Notifications] Routing notification tap — source:', getNotificationSource(payload), messageId);
  if (!extractDeepLinkUrl(payload)) {
    console.warn('[Notifications] No deep link URL found in tapped notification payload — falling through to Home.');
  }
  followNotification(payload, 'tap', dispatch);
  if (isAJONotification(payload) && sendAdobeJourneyDataEnabled) await trackAJONotificationOpened(messageId);
  else console.info('[Notifications] SFMC notification handled:', messageId);
}
