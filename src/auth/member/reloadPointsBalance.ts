import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { selectAvailablePoints, setAvailablePoints } from '@/store/slices/loyaltySlice';
import { store } from '@/store/store';

import { asMember } from '../session/asMember';
import { getMemberNumber } from '../session/session';
import { getAvailablePoints } from './memberProfile';

/** Asks how many points the member has now. Never fails: nothing when no answer comes while the member is there. */
export async function reloadPointsBalance(): Promise<number | undefined> {
  const { language } = store.getState().app;
  const ask = () => loyaltyService.getMemberProfile({ language, includeCurrencies: true });
  const profile = await asMember(getMemberNumber(), ask).catch(() => undefined);
  const points = profile && getAvailablePoints(profile);
  if (points !== undefined && points !== selectAvailablePoints(store.getState())) {
    store.dispatch(setAvailablePoints(points));
    // The screens read the balance of the profile.
    void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
  }
  return points;
}
