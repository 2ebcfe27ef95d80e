import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/app/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { isCodeType } from '@/booking/rates/specialRates';
import { useGetSpecialRates } from '@/booking/rates/useGetSpecialRates';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectCoupon, selectSpecialRate, selectSpecialRateType } from '@/store/slices/bookingSlice';

import { SummaryField } from './SummaryField';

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
      value={code && isCodeType(type) ? `${label} (${code})` : label}
    />
  );
}
