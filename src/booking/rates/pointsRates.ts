import { readNumber } from './readNumber';
import { getRedemptionTypeRate, RedemptionType } from './redemption';

interface Rate {
  redemptionType?: string | null;
  redemptionQuantity?: number | string | null;
}

type Rates<R extends Rate = Rate> = readonly R[] | null | undefined;

const isGiven = (quantity: Rate['redemptionQuantity']): boolean =>
  quantity !== undefined && quantity !== null && quantity !== '';

const findPointsRates = <R extends Rate>(roomRates: Rates<R>, type: RedemptionType): R[] =>
  (roomRates ?? []).filter(
    (rate) => getRedemptionTypeRate(rate.redemptionType) === type && isGiven(rate.redemptionQuantity),
  );

const getFirstQuantity = (roomRates: Rates, type: RedemptionType): number | undefined =>
  readNumber(findPointsRates(roomRates, type)[0]?.redemptionQuantity);

/** Whether points can pay for a night, alone or with money. */
export const hasValidPointsRate = (roomRates: Rates): boolean =>
  (roomRates ?? []).some(
    ({ redemptionType, redemptionQuantity }) =>
      getRedemptionTypeRate(redemptionType) !== RedemptionType.CASH && isGiven(redemptionQuantity),
  );

/** What a night costs in points alone. */
export const getPropertyPointsPrice = (roomRates: Rates): number | undefined =>
  getFirstQuantity(roomRates, RedemptionType.NIVARO);

interface PricedProperty {
  allRoomRates?: Rates;
  tierPoints?: string | null;
}

/** The points tier in which a hotel counts. */
export function getPropertyTierValue({ allRoomRates, tierPoints }: PricedProperty): number | undefined {
  const tier = Number.parseInt(tierPoints ?? '', 10);
  return (
    getFirstQuantity(allRoomRates, RedemptionType.NIVARO) ??
    getFirstQuantity(allRoomRates, RedemptionType.TESSARO) ??
    (Number.isNaN(tier) ? undefined : tier)
  );
}

function findFewestPoints<R extends Rate>(rates: readonly R[]): R | undefined {
  const getPoints = (rate: R | undefined) => readNumber(rate?.redemptionQuantity) ?? Infinity;
  return rates.reduce<R | undefined>((best, rate) => (getPoints(rate) < getPoints(best) ? rate : best), undefined);
}

/**
 * The rate with the fewest points of each kind. Take the money of a price in points and money from the same rate:
 * another rate's money and these points may not be on sale together.
 */
export const getBestPointsRates = <R extends Rate>(roomRates: Rates<R>): { nivaro?: R; tessaro?: R } => ({
  nivaro: findFewestPoints(findPointsRates(roomRates, RedemptionType.NIVARO)),
  tessaro: findFewestPoints(findPointsRates(roomRates, RedemptionType.TESSARO)),
});
