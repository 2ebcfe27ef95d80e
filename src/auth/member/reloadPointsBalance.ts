import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { selectAvailablePoints, setAvailablePoints } from '@/store/slices/loyaltySlice';
import { store } from '@/store/store';

import { getAvailablePoints } from './memberProfile';

/** Asks how many points the member has now. Never fails: nothing when the answer doesn't come. */
export async function reloadPointsBalance(): Promise<number | undefined> {
  const { language } = store.getState().app;
  const profile = await loyaltyService.getMemberProfile({ language, includeCurrencies: true }).catch(() => undefined);
  const points = profile && getAvailablePoints(profile);
  if (points !== undefined && points !== selectAvailablePoints(store.getState())) {
    store.dispatch(setAvailablePoints(points));
    // The screens read the balance of the profile.
    void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
  }
  return points;
}
