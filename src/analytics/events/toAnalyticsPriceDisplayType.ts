const known = ['RRT', 'CMA', 'TPD', 'TNF'] as const;

export type AnalyticsPriceDisplayType = (typeof known)[number];

/** How a price was shown: with which taxes and fees. */
export const toAnalyticsPriceDisplayType = (value: string | null | undefined): AnalyticsPriceDisplayType =>
  known.find((type) => type === value) ?? 'TNF';
