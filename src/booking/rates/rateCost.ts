import type { RoomRate } from '@/services/availability/types';

import { getRedemptionTypeRate, RedemptionType } from './redemption';

type Rate = Partial<
  Pick<
    RoomRate,
    | 'redemptionType'
    | 'redemptionQuantity'
    | 'totalRedemptionQuantity'
    | 'averageAmountToDisplay'
    | 'totalAmountAfterTax'
  >
>;

export const isPaidInPoints = ({ redemptionType }: Rate): boolean =>
  getRedemptionTypeRate(redemptionType) !== RedemptionType.CASH;

/** The points that the whole stay takes. */
export const getStayPoints = ({ totalRedemptionQuantity, redemptionQuantity = 0 }: Rate, nights: number): number =>
  totalRedemptionQuantity ?? redemptionQuantity * nights;

/** Whether the rate tells what a night and the stay cost. Without that it shows dashes, and nobody can choose it. */
export function hasPrice(rate: Rate): boolean {
  const isWithoutMoney = getRedemptionTypeRate(rate.redemptionType) === RedemptionType.NIVARO;
  return (
    (isWithoutMoney || Boolean(rate.averageAmountToDisplay && rate.totalAmountAfterTax)) &&
    (!isPaidInPoints(rate) || Boolean(rate.redemptionQuantity))
  );
}
