/** How a rate is paid. */
export const RedemptionType = {
  CASH: 0,
  /** In points alone. */
  NIVARO: 1,
  /** In points and money. */
  TESSARO: 2,
} as const;
export type RedemptionType = (typeof RedemptionType)[keyof typeof RedemptionType];

export function getRedemptionTypeRate(redemptionType: string | null | undefined): RedemptionType {
  if (redemptionType === '30') return RedemptionType.NIVARO;
  return redemptionType === '29' ? RedemptionType.TESSARO : RedemptionType.CASH;
}
