import { useState } from 'react';

import { useDetailRetrieve, useDetailRetrieveSearchCriteria } from '@/booking/property/useDetailRetrieve';
import { useBookingDates } from '@/booking/pricing/useBookingDates';
import { useTranslatedDates } from '@/booking/dates/useTranslatedDates';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { getRedemptionTypeRate, RedemptionType } from '@/booking/rates/redemption';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { useGetZrCorviaSubscriptionAmount } from '@/content/deals/useGetZrCorviaSubscriptionAmount';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import type { RoomRate, RoomStay } from '@/services/availability/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectSelectedProperty, selectSelectedRate } from '@/store/slices/bookingSlice';

type Price = Partial<Pick<RoomRate, 'roomTypeCode' | 'totalAmountToDisplay'>>;

/** Against the cheapest other rate of the same room that is paid in money. */
export function getCorviaSavings(stay: Partial<RoomStay> | undefined, rate: Price): number {
  const prices = (stay?.roomRates ?? [])
    .filter(
      ({ redemptionType, roomTypeCode, ratePlanCode }) =>
        getRedemptionTypeRate(redemptionType) === RedemptionType.CASH &&
        roomTypeCode === rate.roomTypeCode &&
        !isCorviaRate(ratePlanCode),
    )
    .map(({ totalAmountToDisplay }) => totalAmountToDisplay);
  return prices.length > 0 ? Math.max(0, Math.min(...prices) - (rate.totalAmountToDisplay ?? 0)) : 0;
}

/** The hotel's rates, as the rooms screen has loaded them. Without a rate of the subscription nobody asks for them. */
function useRoomStay(): Partial<RoomStay> | undefined {
  const { startDate, endDate } = useBookingDates();
  const property = useAppSelector(selectSelectedProperty);
  const isAsked = isCorviaRate(useAppSelector(selectSelectedRate)?.ratePlanCode);
  const hotelCode = (isAsked && property?.hotelCode) || '';
  return useDetailRetrieve(useDetailRetrieveSearchCriteria(hotelCode, { startDate, endDate })).data[0];
}

/** What the subscription saves on the chosen stay, with its currency; empty where it saves nothing. */
export function useCorviaSavings(): string {
  const stay = useRoomStay();
  const rate = useAppSelector(selectSelectedRate);
  const savings = getCorviaSavings(stay, rate ?? {});
  return savings > 0 ? formatBookingCurrency(savings, rate?.currencyCode) : '';
}

/** What the subscription means for the chosen rate, as its card shows it. */
export function useCorviaSummaryCard() {
  const language = useAppSelector(selectLanguage);
  const stay = useRoomStay();
  const points = useAppSelector(selectSelectedRate)?.qualifiedPoints ?? 0;
  const [today] = useState(() => new Date());
  const { upgradeDate } = useTranslatedDates({
    upgradeDate: { value: today, format: getDateFormatForLocale(language, 'written') },
  });
  return {
    upgradeDate,
    bonusPoints: stay?.ratePlans?.find(({ ratePlanCode }) => isCorviaRate(ratePlanCode))?.bonusPoints ?? '',
    // It costs the same wherever the hotel is.
    subscriptionPrice: formatBookingCurrency(useGetZrCorviaSubscriptionAmount(), 'USD'),
    savingsAmount: useCorviaSavings(),
    qualifiedPointsFormatted: points > 0 ? formatPointsString(language, points) : '',
  };
}
