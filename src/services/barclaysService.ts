import { writeId } from '@/content/records';
import type { PreScreenOutcome } from '@/store/slices/barclaysSlice';

import { preScreenOffer } from './reservations/preScreenOffer';
import type { PreScreenOfferParams, PreScreenOfferResult } from './reservations/types';

export const PRE_SCREEN_TIMEOUT_MS = 30_000;

const refusals = ['DECLINED', 'PENDED', 'CANCEL'];

function readOutcome({ decisionStatus, prescreenId, offerId }: PreScreenOfferResult): PreScreenOutcome {
  const [preScreenId, approvedId] = [writeId(prescreenId), writeId(offerId)];
  if (decisionStatus === 'APPROVED' && preScreenId && approvedId) {
    return { qualified: true, preScreenId, offerId: approvedId };
  }
  return { qualified: false, blocksReapply: refusals.includes(writeId(decisionStatus).trim().toUpperCase()) };
}

async function askPartner({ offerIds, firstName, lastName, ...contact }: PreScreenOfferParams) {
  const known = Object.fromEntries(Object.entries(contact).filter(([, text]) => text));
  try {
    const request = { offerIds, firstName, lastName, ...known };
    return readOutcome(await preScreenOffer(request, { timeout: PRE_SCREEN_TIMEOUT_MS }));
  } catch {
    return { qualified: false, blocksReapply: false } as const;
  }
}

let held: Promise<PreScreenOutcome> | undefined;

/** The partner that issues the programme's credit cards. Nobody is asked about twice in one visit of the booking screen. */
export const barclaysService = {
  /** Whether the guest may have a card. Never fails: without an answer the guest isn't pre-approved, no more. */
  preScreenOffer: (params: PreScreenOfferParams): Promise<PreScreenOutcome> => (held ??= askPartner(params)),
};

/** The next question goes out anew. */
export const resetPreScreenCache = (): void => {
  held = undefined;
};

/** Whether an answer still belongs to the visit, and to the guest, that it was asked for. */
export const isCurrentPreScreen = (answer: Promise<PreScreenOutcome>): boolean => answer === held;
