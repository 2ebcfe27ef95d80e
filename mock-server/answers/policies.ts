/*
 * Translates a rate plan's terms into the codes and sentences that a price carries for
 * cancellation and for guarantee.
 */
import type { RatePlan } from '../world/ratePlans';

export type Policy = { code: string; text: string };

export const cancellationPolicies: { [Kind in RatePlan['cancellation']]: Policy } = {
  dayBefore: {
    code: '243',
    text: 'Cancel at least 24 hours before 3 PM on the day of arrival, or one night plus tax is charged.',
  },
  hold: { code: '0D0', text: 'The hold ends by itself at 6 PM on the day of arrival. Nothing is charged.' },
  never: { code: '100', text: 'This booking cannot be canceled or changed, and the full price is charged now.' },
};

export function getGuarantee(plan: RatePlan): Policy {
  // Checked before the payment, so a plan held without a card gets AC11 even if it is paid with
  // points.
  if (plan.isHeldWithoutCard) return { code: 'AC11', text: 'The room is held until 6 PM on the day of arrival.' };
  return plan.payment === 'points'
    ? { code: 'NON', text: 'Zandoro Rewards Redemption Guarantee' }
    : { code: 'CC', text: 'A valid credit card number and expiry date are needed to guarantee the booking.' };
}
