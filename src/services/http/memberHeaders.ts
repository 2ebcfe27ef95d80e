import type { RawAxiosRequestHeaders } from 'axios';

import type { MemberHeaderFields } from '../member/types';

import { SupportedLanguages } from './constants';
import { isEmpty } from './isEmpty';
import { buildLogLocale } from './logLocale';

/**
 * Headers of an operation for a signed-in member. The app's own request step puts the session's Cookie in place of this
 * one before a request leaves.
 */
export function buildMemberServiceHeaders(
  member: MemberHeaderFields,
  headers: RawAxiosRequestHeaders = {},
): RawAxiosRequestHeaders {
  const { accessToken = '', refreshToken = '' } = member;
  const tokens = `refresh_token=${refreshToken};access_token=${accessToken}`;
  return { ...headers, Cookie: `${tokens};loglocale=${writeLogLocale(member)};` };
}

/** Headers of an operation before sign-in. */
export function buildPreAuthServiceHeaders(
  caller: MemberHeaderFields = {},
  headers: RawAxiosRequestHeaders = {},
): RawAxiosRequestHeaders {
  return { 'Content-Type': 'application/json', ...headers, Cookie: `loglocale=${writeLogLocale(caller)}` };
}

function writeLogLocale({ language = SupportedLanguages.EN_US, channel, platform, seed }: MemberHeaderFields): string {
  return JSON.stringify(buildLogLocale({ language, channel, platform, seed: isEmpty(seed) ? undefined : seed }));
}

const headerFields = ['accessToken', 'refreshToken', 'language', 'seed', 'channel', 'platform'] as const;

/** Parts what travels in the member's headers from what the operation itself sends. */
export function splitMemberFields<T extends MemberHeaderFields>(
  params: T,
): { member: MemberHeaderFields; rest: Omit<T, keyof MemberHeaderFields> } {
  const member: MemberHeaderFields = {};
  const rest: T = { ...params };
  for (const field of headerFields) {
    if (params[field] !== undefined) member[field] = params[field];
    delete rest[field];
  }
  return { member, rest };
}
