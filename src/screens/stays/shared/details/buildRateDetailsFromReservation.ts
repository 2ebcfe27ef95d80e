/*
 * Turns the answer of a reservation lookup into the rate, room and room name that the page of a
 * rate takes. It reads the first room of the answer and fills what that room doesn't tell with
 * empty texts, zeros or plain defaults. The nights are listed before the rate is put together,
 * because their number also spreads the points over the stay. Amounts may come as texts or numbers
 * and are read into numbers on the way.
 */
import { readNumber } from '@/booking/rates/readNumber';
import { DateUtils } from '@/content/dates/DateUtils';
import { roundToCents } from '@/content/money/roundToCents';
import type { NightlyRateEntry, RateTax } from '@/services/availability/types';
import type { ReservedTax, RetrievedRoom, RetrieveReservationResponse } from '@/services/reservations/types';
import type { RateWithPlan, SelectedRoom } from '@/store/types/selection';

type Room = Partial<RetrievedRoom>;

/** The booked rate as the page of a rate shows it. None when the reservation doesn't tell its room. */
export function buildRateDetailsFromReservation({ retrieve }: RetrieveReservationResponse) {
  const room = retrieve?.rooms?.[0];
  return room ? { rate: buildRate(room), room: buildRoom(room), roomName: room.Description ?? '' } : null;
}

const buildRoom = (room: Room): SelectedRoom => ({
  roomTypeCode: room.roomTypeCode ?? '',
  bedTypeCode: '',
  noOfUnits: room.Units ?? 1,
  roomName: room.Description ?? '',
  accessible: false,
  maxOccupancy: readNumber(room.maxOccupancy) ?? 0,
  roomDescription: room.roomTypeDescription ?? '',
  bedTypes: [],
  bedTypeName: '',
  nonSmoking: room.nonSmokingFlag ?? false,
});

function buildRate(room: Room): RateWithPlan {
  // Needed twice below: as the list itself, and by its length as the number of nights for the
  // points.
  const nightlyRate = listNights(room);
  const ratePlanCode = room.RatePlanCode ?? '';
  return {
    priceDisplayType: 'Standard',
    ratePlanCode,
    roomTypeCode: room.roomTypeCode ?? '',
    numberOfUnits: room.Units ?? 1,
    AbsoluteDeadline: '',
    cancelPenaltyCode: '',
    cancelPenaltyDescription: room.cancelPolicyDesc ?? '',
    guranteeCode: '',
    guaranteePolicyDescription: room.depositPolicy ?? '',
    gauranteeConfigFlag: '',
    cancelConfigFlag: '',
    currencyCode: room.CurrencyCode ?? 'USD',
    ...readTotals(room),
    ...readPoints(room, nightlyRate.length),
    taxes: listTaxes(room),
    nightlyRate,
    ratePlan: {
      ratePlanCode,
      ratePlanName: room.ratePlanName ?? '',
      ratePlanDescription: room.ratePlanDesc ?? '',
      accrualIndicator: 'false',
      autoEnrollmentIndicator: 'false',
    },
  };
}

/**
 * The tax isn't read but worked out: 225 after tax less 200 before it gives 25. Rounding to cents
 * removes the traces that subtracting decimal fractions leaves.
 */
function readTotals({ TotalBeforeTax, TotalAfterTax }: Room) {
  const beforeTax = readNumber(TotalBeforeTax) ?? 0;
  const afterTax = readNumber(TotalAfterTax) ?? 0;
  return {
    averageAmountAfterTax: 0,
    averageAmountBeforeTax: 0,
    averageAmountToDisplay: 0,
    totalAmountToDisplay: afterTax,
    totalAmountBeforeTax: beforeTax,
    totalAmountAfterTax: afterTax,
    totalTaxAmount: roundToCents(afterTax - beforeTax),
  };
}

/** What a rate says of the points that pay for it. */
export function readPoints(room: Pick<Room, 'points' | 'TotalAfterTax'>, nights: number) {
  const points = readNumber(room.points) ?? 0;
  // The redemption keys are absent here, not undefined, so a stay paid with money alone has no
  // `redemptionType`.
  if (points <= 0) return { qualifiedPoints: points };
  // 30,000 points over three nights give 10,000 a night. With no nights listed the divisor is 1,
  // which avoids a division by zero. The type is '29' when money is due as well, such as 45.10,
  // and '30' when the total is 0.
  return {
    qualifiedPoints: points,
    redemptionType: (readNumber(room.TotalAfterTax) ?? 0) > 0 ? '29' : '30',
    redemptionQuantity: Math.round(points / (nights || 1)),
    totalRedemptionQuantity: points,
  } as const;
}

const listNights = ({ dateRateMap = {}, dateTaxAmountMap = {} }: Room): NightlyRateEntry[] =>
  Object.keys(dateRateMap)
    .sort()
    .map((day) => ({
      date: DateUtils.normalizeDateFormat(day),
      price: readNumber(dateRateMap[day]) ?? 0,
      fee: readNumber(dateTaxAmountMap[day]) ?? 0,
    }));

/** Not a number where none is told. */
export const readTaxAmount = ({ taxPercent }: ReservedTax): number =>
  Number.parseFloat(String(taxPercent ?? '').replace(/[^\d.]/g, ''));

/** Without its days or its amount a tax can't be shown. */
const listTaxes = ({ taxList = [] }: Room): RateTax[] =>
  taxList.flatMap((tax, index) => {
    const { taxType, effectiveDate, expireDate, chargeFrequency } = tax;
    const amount = readTaxAmount(tax);
    // "$12.50" was read as 12.5, while a missing amount is NaN and drops the tax. An amount of 0
    // is finite and stays.
    if (!effectiveDate || !expireDate || !Number.isFinite(amount)) return [];
    // The index is the place in the reservation's list, dropped taxes included. It keeps two taxes
    // of one type apart.
    return {
      code: `${taxType ?? 'charge'}-${index}`,
      name: taxType ?? '',
      amount: String(amount),
      percent: '',
      frequency: '',
      type: '',
      effectiveDate,
      expireDate,
      chargeFrequency: String(chargeFrequency ?? 1),
    };
  });
