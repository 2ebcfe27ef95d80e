import { barclaysService, isCurrentPreScreen } from '@/services/barclaysService';
import type { PreScreenOfferParams } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import { setPreScreenOutcome } from '@/store/slices/barclaysSlice';

/** Asks the card partner and keeps its answer, unless the visit has ended or somebody else has signed in by then. */
export function usePreScreenGuest() {
  const dispatch = useAppDispatch();
  return async (request: PreScreenOfferParams): Promise<void> => {
    const answer = barclaysService.preScreenOffer(request);
    const outcome = await answer;
    if (isCurrentPreScreen(answer)) dispatch(setPreScreenOutcome(outcome));
  };
}
