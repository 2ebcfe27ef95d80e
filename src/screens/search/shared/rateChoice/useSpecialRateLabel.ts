import { isCodeType } from '@/booking/rates/specialRates';
import { useGetSpecialRates } from '@/booking/rates/useGetSpecialRates';
import type { SearchCriteria } from '@/store/types/search';

type ChosenRate = Pick<SearchCriteria, 'specialRate' | 'specialRateType' | 'coupon'>;

/** "Corporate Code (1000037915)". The label that the store keeps may be in another language, or a link's own word. */
export function useSpecialRateLabel({ specialRate, specialRateType, coupon }: ChosenRate): string {
  const rates = useGetSpecialRates().data?.specialRates?.items?.[0]?.items ?? [];
  const label = rates.find(({ rateType }) => rateType === specialRateType)?.label ?? specialRate;
  return coupon && isCodeType(specialRateType) ? `${label} (${coupon})` : label;
}
