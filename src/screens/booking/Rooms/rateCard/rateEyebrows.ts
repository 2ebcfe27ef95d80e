/*
 * Picks the two short texts that stand above a rate's name and its price. The rate's flags are
 * first narrowed down to one key or none, and only then does the translator look up the pair that
 * belongs to that key.
 */
import { findText, type Translate } from '@/content/useLocale';

import type { RatesItemProps } from './RatesItem';

type Rate = Pick<
  RatesItemProps,
  | 'isAppExclusiveRate'
  | 'isCorviaRate'
  | 'isMemberRate'
  | 'isZRParticipant'
  | 'isAuthenticated'
  | 'isZandoroRewardsCorvia'
>;

const eyebrows = {
  appExclusive: ['appExclusiveRateEyebrowLeft', 'appExclusiveRateEyebrowRight'],
  subscriber: ['corviaRateEyebrowCorviaLeft', 'corviaRateEyebrowCorviaRight'],
  subscribe: ['corviaRateEyebrowNonCorviaLeft', 'corviaRateEyebrowNonCorviaRight'],
  join: ['joinForFree', 'membersSave'],
} as const;

function chooseEyebrows(rate: Rate): keyof typeof eyebrows | undefined {
  // Stands before the participation check, so an app-exclusive rate keeps its words even when
  // isZRParticipant is false.
  if (rate.isAppExclusiveRate) return 'appExclusive';
  if (!rate.isZRParticipant) return undefined;
  if (rate.isCorviaRate && rate.isZandoroRewardsCorvia) return 'subscriber';
  if (rate.isCorviaRate && rate.isAuthenticated) return 'subscribe';
  // A Corvia rate gets this far only when the guest is signed out, as the two lines above took the
  // others. A member rate seen by a signed-in guest has no words.
  return (rate.isCorviaRate || rate.isMemberRate) && !rate.isAuthenticated ? 'join' : undefined;
}

/** What a rate says of itself above its name and above its price. */
export function getRateEyebrows(rate: Rate, t: Translate) {
  const chosen = chooseEyebrows(rate);
  // With nothing chosen, the empty list leaves both sides undefined.
  const [left, right] = chosen ? eyebrows[chosen].map((name) => findText(t, `book.roomsAndRates.${name}`)) : [];
  return { left, right };
}
