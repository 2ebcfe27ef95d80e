import { toAmount } from '../money';
import { toIso } from './dates';
import { findHotel } from './hotels';
import { findPlan } from './ratePlans';
import { getCheckOut, getStayState, type Reservation } from './reservations';

const POINTS_PER_UNIT = 10;

/** What a stay that is over has earned or used up, as the programme's statement tells it. */
function describeTransaction(reservation: Reservation) {
  const hotel = findHotel(reservation.hotelCode);
  const isPaidWithPoints = findPlan(reservation.planCode)?.payment === 'points';
  const dollars = toAmount(reservation.beforeTax) / (hotel?.country.exchangeRate ?? 1);
  const amount = isPaidWithPoints ? 0 : Math.ceil(dollars * POINTS_PER_UNIT);
  const earn = { currencyTypeCode: 'POINTS', amount };
  return {
    transactionId: reservation.confirmation,
    transactionDateTime: `${toIso(getCheckOut(reservation) + 2)}T09:00:00Z`,
    translatedType: isPaidWithPoints ? 'Redemption' : 'Stay',
    typeCode: isPaidWithPoints ? 'R' : 'S',
    description: hotel?.name ?? '',
    transactionGroupDescription: hotel?.name ?? '',
    transactionGroupEarn: isPaidWithPoints ? [] : [earn],
    transactions: [
      {
        typeDescription: isPaidWithPoints ? 'Redemption' : 'Stay',
        description: isPaidWithPoints ? 'Free Night' : '',
        ...(isPaidWithPoints ? { spend: { spendAmount: reservation.points } } : { earn }),
      },
    ],
    stay: isPaidWithPoints
      ? []
      : [
          {
            ace03: reservation.hotelCode,
            ace03Description: hotel?.name ?? '',
            checkInDate: toIso(reservation.checkIn),
            checkOutDate: toIso(getCheckOut(reservation)),
            eligibleNights: reservation.nights,
            totalRevenueAmount: toAmount(reservation.beforeTax),
            isoCurrencyCode: reservation.currency,
            earn,
          },
        ],
  };
}

export const listActivity = (reservations: readonly Reservation[], today: number) =>
  reservations
    .filter((reservation) => getStayState(reservation, today) === 'past')
    .toSorted((one, other) => other.checkIn - one.checkIn)
    .map(describeTransaction);
