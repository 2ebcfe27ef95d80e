import type { DetailRetrieveSearchCriteria, RoomRate, RoomStay } from '@/services/availability/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

const isSameOffer = (rate: RoomRate) => (other: RoomRate) =>
  other.ratePlanCode === rate.ratePlanCode &&
  other.roomTypeCode === rate.roomTypeCode &&
  other.totalAmountAfterTax === rate.totalAmountAfterTax &&
  other.redemptionQuantity === rate.redemptionQuantity &&
  other.totalRedemptionQuantity === rate.totalRedemptionQuantity;

/**
 * Whether the hotel still sells the rate at this price. Asks only when the list on the screen has become old; when that
 * fails, the booking itself will tell.
 */
export async function isStillOffered(rate: RoomRate, hotelCode: string | undefined): Promise<boolean> {
  const shown = {
    queryKey: [QueryKeys.GET_DETAIL_RETRIEVE],
    type: 'active',
    predicate: ({ queryKey: [, criteria] }: { queryKey: readonly unknown[] }) =>
      (criteria as DetailRetrieveSearchCriteria).hotelCode === hotelCode,
  } as const;
  const old = { ...shown, stale: true };
  if (queryClient.getQueryCache().findAll(old).length === 0) return true;
  await queryClient.refetchQueries(old);
  const stays = queryClient.getQueriesData<Partial<RoomStay>[]>(shown).flatMap(([, answer]) => answer ?? []);
  return stays.some(({ roomRates = [] }) => roomRates.some(isSameOffer(rate)));
}
