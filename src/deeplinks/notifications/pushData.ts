import { decodeSfmcExtraMessage } from './decodeSfmcExtraMessage';

type Fields = Readonly<Record<string, unknown>>;
export type PushData = Record<string, string>;

/** Under this key Android's push-marketing SDK keeps its whole message. */
const PACKED_MESSAGE = 'com.salesforce.marketingcloud.notifications.EXTRA_MESSAGE';

/** Where a link may stand; the first counts. */
const linkKeys = ['url', '_od', '_pl', 'actionUri', 'adb_uri', 'uri'];

const keepTexts = (fields: Fields): PushData =>
  Object.fromEntries(Object.entries(fields).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));

/** What the sender has given along, wherever the phone has put it. */
export function extractNotificationData(content: { data?: Fields }, trigger: { payload?: Fields }): PushData {
  const { data = {} } = content;
  const { payload = {} } = trigger;
  if (PACKED_MESSAGE in data) return keepTexts(payload);
  const packed = payload[PACKED_MESSAGE];
  if (typeof packed === 'object' && packed !== null) return decodeSfmcExtraMessage(packed as Fields);
  return keepTexts({ ...payload, ...data });
}

export function extractDeepLinkUrlWithKey({ data = {} }: { data?: Fields }): { url: string; key: string } | undefined {
  for (const key of linkKeys) {
    const value = data[key];
    const url = typeof value === 'string' ? value.trim() : '';
    if (url) return { url, key };
  }
  return undefined;
}

export const extractDeepLinkUrl = (payload: { data?: Fields }): string | undefined =>
  extractDeepLinkUrlWithKey(payload)?.url;

/** Journeys of the experience platform mark their messages; all others come from the push-marketing service. */
export const isAJONotification = ({ data = {} }: { data?: Fields }): boolean => '_xdm' in data || '_experience' in data;

export const getNotificationSource = (payload: { data?: Fields }): 'AJO' | 'SFMC' =>
  isAJONotification(payload) ? 'AJO' : 'SFMC';
