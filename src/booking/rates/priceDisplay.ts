import type { Translate } from '@/content/useLocale';

const labelKeys = {
  default: 'common.priceDisplayType.default',
  RRT: 'common.priceDisplayType.rrt',
  CMA: 'common.priceDisplayType.cma',
  TPD: 'common.priceDisplayType.tpd',
  TNF: 'common.priceDisplayType.tnf',
} as const;

/** What a price includes. With "CMA" and "TPD" the total for the stay is shown beside the price of a night. */
export type PriceDisplayType = keyof typeof labelKeys;

export const isPriceDisplayType = (value: unknown): value is PriceDisplayType =>
  typeof value === 'string' && Object.hasOwn(labelKeys, value);

interface PricedRate {
  priceDisplayType?: string | null;
}

export const getPriceDisplayType = (rate: PricedRate | null | undefined): PriceDisplayType =>
  isPriceDisplayType(rate?.priceDisplayType) ? rate.priceDisplayType : 'default';

export const usePriceDisplay = ({ roomRates }: { roomRates?: PricedRate | null }): PriceDisplayType =>
  getPriceDisplayType(roomRates);

export const getPriceDisplayTypeTranslation = (type: string | null | undefined, t: Translate): string =>
  t(labelKeys[isPriceDisplayType(type) ? type : 'default']);
