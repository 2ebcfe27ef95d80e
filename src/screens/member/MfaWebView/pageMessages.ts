import { isRecord } from '@/content/records';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

export type MfaWebViewParams = RouteParams[typeof Screens.MfaWebView];

export interface PageMessage {
  event: string;
  payload: Record<string, unknown>;
}

/** Nothing for a text that is no message. */
export function readPageMessage(text: string): PageMessage | undefined {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch {
    return undefined;
  }
  if (!isRecord(message)) return undefined;
  const event = message.event ?? message.type;
  const payload = message.payload ?? message.data;
  return typeof event === 'string' ? { event, payload: isRecord(payload) ? payload : {} } : undefined;
}

/** An empty text when the page has none. */
const readText = (payload: Record<string, unknown>, names: readonly string[]): string => {
  const value = names.map((name) => payload[name]).find(Boolean);
  return typeof value === 'string' ? value : '';
};

export const getAuthCompleteAccessToken = (payload: Record<string, unknown>): string =>
  readText(payload, ['accessToken', 'access_token', 'authToken']);
export const getAuthCompleteRefreshToken = (payload: Record<string, unknown>): string =>
  readText(payload, ['refreshToken', 'refresh_token']);
export const getAuthCompleteIdToken = (payload: Record<string, unknown>): string =>
  readText(payload, ['idToken', 'id_token']);

/** Tells the page whose number it verifies, and with which code. */
export const writeContext = ({ oobCode, ...context }: MfaWebViewParams): string =>
  JSON.stringify({ payload: { ...context, oobToken: oobCode } });
