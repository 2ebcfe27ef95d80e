/*
 * Turns a quote into the price fields of the availability answers. summariseRate and detailRate
 * share describeAmounts, so a list and a room page show the same sums; the detailed form adds
 * policies, nightly prices and earned points. detailRoom describes the room that such a rate
 * refers to.
 */
import type { RateTax, RedemptionCode, RoomRate, RoomType, SummaryRoomRate } from '@/services/availability/types';

import { toAmount, toAmountText } from '../money';
import { toIso, toShort } from '../world/dates';
import { getDisplayed, getEarnedPoints, type Charge, type Quote } from '../world/prices';
import type { Payment } from '../world/ratePlans';
import { describeRoom, type Room } from '../world/rooms';
import { cancellationPolicies, getGuarantee } from './policies';

/** A price as the availability service tells it: short for lists of hotels, whole for the rooms of one. */

export const redemptionTypes: { [Kind in Payment]?: RedemptionCode } = { pointsAndCash: '29', points: '30' };

const describeCharge = ({ rule, amount, from, to }: Charge): RateTax => ({
  code: rule.code,
  amount: toAmountText(amount),
  percent: '',
  frequency: '',
  effectiveDate: toIso(from),
  expireDate: toIso(to),
  chargeFrequency: '1',
  type: rule.type,
  name: rule.name,
});

/**
 * Rounds before converting, so nights times average can miss the total: 10000 over 3 nights gives
 * 3333 each, or 9999. Expects at least one night.
 */
const average = (total: number, nights: number): number => toAmount(Math.round(total / nights));

/**
 * Totals are converted from the quote, not from the averages. Without charges, totalTaxAmount is
 * absent, while taxes is an empty list.
 */
function describeAmounts(quote: Quote) {
  const displayed = getDisplayed(quote);
  const { stay, beforeTax, afterTax, fees, taxes, charges, hotel } = quote;
  return {
    priceDisplayType: hotel.country.priceDisplay,
    currencyCode: hotel.country.currency,
    averageAmountAfterTax: average(afterTax, stay.nights),
    averageAmountBeforeTax: average(beforeTax, stay.nights),
    averageAmountToDisplay: average(displayed, stay.nights),
    totalAmountToDisplay: toAmount(displayed),
    totalAmountBeforeTax: toAmount(beforeTax),
    totalAmountAfterTax: toAmount(afterTax),
    ...(charges.length > 0 && { totalTaxAmount: toAmount(fees + taxes) }),
    taxes: charges.map(describeCharge),
  };
}

/**
 * Quantities are text here and numbers in detailRate. Plans paid without points have no entry in
 * redemptionTypes and get no redemption fields; 30000 points over 3 nights give '30000' and
 * '10000'.
 */
export function summariseRate(quote: Quote, unitsLeft: number): SummaryRoomRate {
  const redemptionType = redemptionTypes[quote.plan.payment];
  return {
    ...describeAmounts(quote),
    ratePlanCode: quote.plan.code,
    roomTypeCode: quote.room.code,
    numberOfUnits: String(unitsLeft),
    ...(redemptionType && {
      redemptionType,
      totalRedemptionQuantity: String(quote.points),
      redemptionQuantity: String(quote.points / quote.stay.nights),
    }),
  };
}

/**
 * Each night's date is the check-in day plus its index, so nightly has to be in order of stay. A
 * discount or earned points of 0 are left out. The guarantee flag is 'Y' for points alone, not for
 * points with cash.
 */
export function detailRate(quote: Quote, unitsLeft: number): RoomRate {
  const { plan, stay, nightly, points } = quote;
  const redemptionType = redemptionTypes[plan.payment];
  const cancellation = cancellationPolicies[plan.cancellation];
  const guarantee = getGuarantee(plan);
  const earned = getEarnedPoints(quote);
  return {
    ...describeAmounts(quote),
    ratePlanCode: plan.code,
    roomTypeCode: quote.room.code,
    numberOfUnits: unitsLeft,
    ...(redemptionType && {
      redemptionType,
      totalRedemptionQuantity: points,
      redemptionQuantity: points / stay.nights,
    }),
    ...(plan.cardDiscount && { redemptionPercentage: plan.cardDiscount }),
    cancelPenaltyCode: cancellation.code,
    cancelPenaltyDescription: cancellation.text,
    guranteeCode: guarantee.code,
    guaranteePolicyDescription: guarantee.text,
    nightlyRate: nightly.map((price, index) => ({
      date: toShort(stay.checkIn + index),
      price: toAmount(price),
      fee: 0,
    })),
    gauranteeConfigFlag: plan.payment === 'points' ? 'Y' : 'N',
    cancelConfigFlag: 'N',
    ...(earned > 0 && { qualifiedPoints: earned }),
  };
}

/**
 * The first bed stands for the room in the single fields, with empty text if there is none;
 * bedTypes lists them all.
 */
export const detailRoom = (room: Room, unitsLeft: number): RoomType => ({
  roomTypeCode: room.code,
  bedTypeCode: room.beds[0]?.code ?? '',
  noOfUnits: unitsLeft,
  roomName: room.name,
  accessible: room.isAccessible,
  maxOccupancy: room.sleeps,
  roomDescription: describeRoom(room),
  bedTypes: room.beds.map(({ code, name, quantity }) => ({ bedTypeCode: code, bedTypeName: name, quantity })),
  bedTypeName: room.beds[0]?.name ?? '',
  nonSmoking: !room.isSmoking,
});
