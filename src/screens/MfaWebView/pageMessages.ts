/*
 * Translates between the web page's JSON texts and the app's own types. Incoming text is parsed
 * and checked before use, and tokens are then picked from its payload; outgoing route parameters
 * are wrapped in a payload of the same kind.
 */
import type { RouteParams } from '@/app/navigation/routeParams';
import type { Screens } from '@/app/navigation/screens';
import type { AuthTokens } from '@/auth/types';
import { isRecord } from '@/services/http/isEmpty';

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
  // Two spellings are understood: { type, data } reads like { event, payload }. The fallback
  // applies only to null or undefined.
  const event = message.event ?? message.type;
  const payload = message.payload ?? message.data;
  return typeof event === 'string' ? { event, payload: isRecord(payload) ? payload : {} } : undefined;
}

/**
 * The first truthy value among the names decides. If it is no string, the later names are not
 * tried.
 */
const readText = (payload: Record<string, unknown>, names: readonly string[]): string => {
  const value = names.map((name) => payload[name]).find(Boolean);
  return typeof value === 'string' ? value : '';
};

/** What the page lacks is an empty text. */
export const readTokens = (payload: Record<string, unknown>): AuthTokens => ({
  accessToken: readText(payload, ['accessToken', 'access_token', 'authToken']),
  refreshToken: readText(payload, ['refreshToken', 'refresh_token']),
  idToken: readText(payload, ['idToken', 'id_token']),
});

/** Tells the page whose number it verifies, and with which code. */
export const writeContext = ({ oobCode, ...context }: MfaWebViewParams): string =>
  JSON.stringify({ payload: { ...context, oobToken: oobCode } });
