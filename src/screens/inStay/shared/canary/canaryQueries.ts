import { queryOptions, skipToken } from '@tanstack/react-query';

import { guestMessaging } from '@/platform/guestMessaging/guestMessaging';
import type { GuestMessaging, GuestMessagingSettings } from '@/platform/guestMessaging/types';
import { TIMED_OUT, waitAtMost } from '@/services/waitAtMost';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

/** A stay's page keeps the place of the vendor's answers empty until then. */
const ANSWER_LIMIT_MS = 10_000;
/** Longer than that: on a bad line the vendor may still start in time for who asks next. */
const START_LIMIT_MS = 20_000;

async function waitForVendor<Answer>(limitMs: number, work: Promise<Answer>): Promise<Answer> {
  const answer = await waitAtMost(limitMs, work);
  if (answer === TIMED_OUT) throw new Error('The guest-messaging vendor did not answer');
  return answer;
}

let running: { config: GuestMessagingSettings; started: Promise<void> } | undefined;

/**
 * Once for each configuration, however long the answers to questions take. A start that failed, or never ended, is tried
 * again by whoever asks next.
 */
async function startCanary(vendor: GuestMessaging, config: GuestMessagingSettings): Promise<void> {
  if (running?.config !== config) running = { config, started: waitForVendor(START_LIMIT_MS, vendor.start(config)) };
  const mine = running;
  try {
    await mine.started;
  } catch (failure) {
    if (running === mine) running = undefined;
    throw failure;
  }
}

async function ask<Answer>(config: GuestMessagingSettings, vendor: GuestMessaging, lookUp: LookUp<Answer>) {
  await startCanary(vendor, config);
  return lookUp(vendor);
}

type LookUp<Answer> = (vendor: GuestMessaging) => Promise<Answer>;

/** A lookup that nobody can answer, because the vendor is absent or its question isn't known yet, stays pending. */
export const askCanary = <Answer>(config: GuestMessagingSettings, lookUp: LookUp<Answer> | undefined) => {
  const vendor = guestMessaging;
  if (!vendor || !lookUp) return skipToken;
  return () => waitForVendor(ANSWER_LIMIT_MS, ask(config, vendor, lookUp));
};

export const getCanaryHotelQuery = (config: GuestMessagingSettings, hotelSlug: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_CANARY_HOTEL, hotelSlug],
    queryFn: askCanary(config, (vendor) => vendor.getHotel(hotelSlug)),
    staleTime: Infinity,
    retry: false,
    ...failOffline,
  });
