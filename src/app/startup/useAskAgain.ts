import { focusManager, type Query, QueryClient, useQueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { useEffect } from 'react';

import { readStoredTokens } from '@/auth/session/loyaltyCredentials';
import { isRefreshDue } from '@/auth/session/renewSession';
import { getFailureBody, refusesToken } from '@/services/errors';
import { hasMark, type QueryFamily } from '@/store/queryKeys';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 60_000;

const isKept = hasMark('kept');

/** What the first screens show besides the content that is kept. */
const families: readonly QueryFamily[] = [
  'GET_MOBILE_LANGUAGES',
  'GET_GEO_LOCATION',
  'GET_SERVICE_NUMBER',
  'GET_HOME_SCREEN',
  'GET_HOMEPAGE_ALERTS',
  'GET_CREDIT_CARD_OFFER_MAPPINGS',
  'GET_MEMBER_PROFILE',
  'GET_MEMBER_PREFERENCES',
  'GET_MEMBER_PROMOTIONS',
  'GET_MEMBER_RESERVATIONS',
  'GET_AJO_DATA',
];

const isOfStart = (query: Query): boolean => isKept(query) || families.includes(query.queryKey[0]);

/** Of a service that is busy, or doesn't know the session, which may be renewed by the next time. */
const passingStatuses = [401, 408, 429];

const getStatus = (error: Error): number | undefined => [error, error.cause].find(isAxiosError)?.response?.status;

const refusesSession = (error: Error): boolean => getStatus(error) === 401 || refusesToken(getFailureBody(error));

/** The identity provider may be out of reach for longer than the services. */
function isRenewalMissing(): boolean {
  const { accessToken } = readStoredTokens();
  return accessToken !== '' && isRefreshDue(accessToken);
}

/** The service was out of reach, in trouble or made no sense. Whatever else it says, it would say again. */
function isPassing(error: Error): boolean {
  const status = getStatus(error) ?? 500;
  return status < 400 || status >= 500 || passingStatuses.includes(status);
}

/** The screens know nothing of it: a query without data that is fetched again would take its card or notice away. */
const askAside = ({ queryKey, options: { queryFn } }: Query): Promise<unknown> =>
  new QueryClient().fetchQuery({ queryKey, queryFn, gcTime: 0, networkMode: 'always' });

/** False once it would bring the same refusal again. */
async function renew(query: Query, pauseMs: number): Promise<boolean> {
  const { state } = query;
  if (state.status !== 'error' || state.fetchStatus !== 'idle' || !focusManager.isFocused()) return true;
  try {
    const answer = await askAside(query);
    // Meanwhile the member may have signed out, or the guest have tried again.
    if (query.isActive() && query.state === state) query.setData(answer);
    return true;
  } catch (error) {
    // Each time the session is renewed for it, if that can be. Then the service must mean something else by now.
    if (pauseMs === LONGEST_PAUSE_MS && refusesSession(error as Error) && !isRenewalMissing()) return false;
    return isPassing(error as Error);
  }
}

/**
 * A few seconds of trouble at the start would spoil the whole visit. What the first screens have asked for in vain is
 * asked again, with growing pauses, while the app is in front.
 */
export function useAskAgain(): void {
  const client = useQueryClient();
  useEffect(() => {
    const timers = new Map<Query, ReturnType<typeof setTimeout>>();

    const plan = (query: Query, pauseMs: number) => {
      if (timers.has(query)) return;
      const timer = setTimeout(() => void ask(query, pauseMs), pauseMs);
      timers.set(query, timer);
    };
    async function ask(query: Query, pauseMs: number) {
      const isWorthwhile = await renew(query, pauseMs);
      timers.delete(query);
      const isOpen = query.isActive() && query.state.status !== 'success';
      if (isOpen && isWorthwhile) plan(query, Math.min(pauseMs * 2, LONGEST_PAUSE_MS));
    }

    const end = client.getQueryCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'error') return;
      if (isOfStart(event.query) && isPassing(event.action.error)) plan(event.query, FIRST_PAUSE_MS);
    });
    return () => {
      end();
      timers.forEach(clearTimeout);
    };
  }, [client]);
}
