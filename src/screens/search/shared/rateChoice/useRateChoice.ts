import { useState } from 'react';

import { isCorporateCodeInvalid } from '@/booking/rates/specialRates';
import { useGetSpecialRates } from '@/booking/rates/useGetSpecialRates';
import type { SpecialRate } from '@/content/types';
import { useLocale } from '@/content/useLocale';

export interface RateRow extends SpecialRate {
  selected: boolean;
}

/** What the guest has chosen since the editor opened. Without a `code` the suggested one stands in the field. */
interface Choice {
  rateType: string;
  code?: string;
}

/**
 * A working copy of a special rate and its code. Nothing of it is kept until the guest applies it.
 * `suggestCode` names the code that a row begins with.
 */
export function useRateChoice(storedType: string, suggestCode: (rateType: string) => string) {
  const { t } = useLocale();
  const { data } = useGetSpecialRates();
  const [choice, setChoice] = useState<Choice>();
  const { rateType, code } = choice ?? { rateType: storedType };
  const rates = data?.specialRates?.items?.[0]?.items ?? [];
  const ratesState: RateRow[] = rates.map((rate) => ({ ...rate, selected: rate.rateType === rateType }));
  const couponState = code ?? suggestCode(rateType);

  return {
    ratesState,
    selectedRate: ratesState.find(({ selected }) => selected),
    couponState,
    setCouponState: (text: string) => setChoice({ rateType, code: text }),
    handleSelect: (index: number) => {
      const chosen = rates[index];
      if (chosen) setChoice({ rateType: chosen.rateType });
    },
    forgetChoice: () => setChoice(undefined),
    corporateCodeShowError: isCorporateCodeInvalid(couponState),
    corporateCodeErrorMessage: t('components.toast.specialRates.invalidCorporateCode'),
  };
}
