import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/app/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { useGetSpecialRates } from '@/booking/rates/useGetSpecialRates';
import { SpecialRateType } from '@/content/constants';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectCoupon, selectSpecialRate, selectSpecialRateType } from '@/store/slices/bookingSlice';

import { SummaryField } from './SummaryField';

const codeTypes: readonly string[] = [SpecialRateType.CORPORATE_CODE, SpecialRateType.GROUP_CODE];

/** "Corporate Code (1000037915)". The label that the store keeps may be in another language, or a link's own word. */
export function SpecialRates() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const storedLabel = useAppSelector(selectSpecialRate);
  const type = useAppSelector(selectSpecialRateType);
  const code = useAppSelector(selectCoupon);
  const rates = useGetSpecialRates().data?.specialRates?.items?.[0]?.items ?? [];
  const label = rates.find(({ rateType }) => rateType === type)?.label ?? storedLabel;
  return (
    <SummaryField
      label={t('book.search.specialRatesLabel')}
      onPress={() => navigation.navigate(Screens.SpecialRates)}
      testID={BookIds.specialRatesLabel}
      value={code && codeTypes.includes(type) ? `${label} (${code})` : label}
    />
  );
}
