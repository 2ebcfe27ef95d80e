import type { Query, QueryKey } from '@tanstack/react-query';

import type { MemberReservationsResponse } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';

/**
 * Writes what this phone has booked, changed or canceled into the member's stays. An answer that tells it already, or
 * something newer, stays as it is.
 */
type StayNews = (stays: MemberReservationsResponse | undefined) => MemberReservationsResponse;

/** By then the service has heard of it too. */
const LATE_MS = 5 * 60_000;

/** Kept with the cache's entry of the member's stays: both go when the member does. */
const newsOf = new WeakMap<Query, { news: readonly StayNews[]; toldAt: number }>();

/** Each may build upon those before, so they end together. */
function readNews(queryKey: QueryKey): readonly StayNews[] {
  const query = queryClient.getQueryCache().find({ queryKey });
  const { news = [], toldAt = 0 } = (query && newsOf.get(query)) ?? {};
  return Date.now() - toldAt < LATE_MS ? news : [];
}

/** The service may name a stay minutes after it was booked: its answer would take it from the guest's eyes. */
export const addStayNews = (queryKey: QueryKey, answer: MemberReservationsResponse): MemberReservationsResponse =>
  readNews(queryKey).reduce((stays, write) => write(stays), answer);

/** Shows the news at once, and in each answer of the next minutes that doesn't tell it yet. */
export function tellStayNews(queryKey: QueryKey, write: StayNews): void {
  queryClient.setQueryData(queryKey, write);
  const query = queryClient.getQueryCache().find({ queryKey });
  if (query) newsOf.set(query, { news: [...readNews(queryKey), write], toldAt: Date.now() });
}
