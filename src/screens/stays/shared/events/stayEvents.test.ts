/*
 * Checks the parameters of the cancel and modify events against small fixed stays. The fixtures
 * build on each other: booked feeds the cancellation of a fresh booking, and modified adds the
 * response, the old stay and a total to it, so changing a value in booked affects several tests.
 * Amounts are compared exactly, which makes a sum that isn't rounded to cents fail.
 */
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import type { ModifyReservationResponse } from '@/services/reservations/types';
import type { CurrentStay } from '@/store/types/currentStay';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import {
  createCancelReservationEventParamsFromBooking,
  createCancelReservationEventParamsFromReservation,
} from './cancelReservationEvents';
import { createModifyReservationEventParams } from './modifyReservationEvents';

// Months count from 0, so this is noon on 1 May 2026. The booking window up to 4 May is expected
// to be 2: the part of a day is not counted.
jest.useFakeTimers({ now: new Date(2026, 4, 1, 12) });

/**
 * Has neither a total after tax nor an average, which sends the tests through the fallbacks: 200.3
 * as the sum with tax, and 90.1 as the daily rate for 2 nights.
 */
const rate = {
  totalAmountBeforeTax: 180.2,
  totalTaxAmount: 20.1,
  ratePlanCode: 'RROD',
  ratePlanName: 'Flexible',
  currencyCode: 'USD',
} as SelectedRate;
/**
 * The spaces show the clean-up of texts: ' Pier ' becomes 'Pier' and the blank city becomes null.
 * With no hotelId the hotelCode serves as siteId, and with no brandTier the brand serves as tier.
 */
const booked = {
  confirmationNumber: '1',
  selectedProperty: { hotelCode: '06929', brand: 'TV', hotelName: ' Pier ', city: ' ' },
  selectedRate: rate,
  selectedRoom: { roomName: 'King', bedTypeCode: 'K' } as SelectedRoom,
  startDate: '2026-05-04',
  endDate: '2026-05-06',
  roomCount: 1,
  adults: 2,
  children: 1,
};
/**
 * Three nights against the two of the new booking. It has no specialRate, so the event must report
 * false.
 */
const currentStay = {
  confirmationNumber: '1',
  checkInDate: '2026-05-04',
  checkOutDate: '2026-05-07',
  totalRoomRate: 200.1,
  totalTaxAmount: 10,
  totalRevenue: 210.1,
} as CurrentStay;
const response: ModifyReservationResponse = { modify: { confirmation: '2' } };
const modified = { ...booked, response, currentStay, totalForStay: 200.3 };

test('a change tells both stays and the difference to the cent', () => {
  expect(createModifyReservationEventParams(modified)).toMatchObject({
    originalItineraryNumber: '1',
    newItineraryNumber: '2',
    totalInclusive: 200.3,
    netChangeExclusive: -19.9,
    netChangeInclusive: -9.8,
    newBookingWindow: 2,
    roomUpgradeAmount: 0,
    roomUpgradeTaxesAndFeesAmount: 10.1,
    roomUpgradeTotalAmountForUpgrade: 0,
    confirmations: [
      {
        originalConfirmationNumber: '1',
        newConfirmationNumber: '2',
        originalRoomNights: 3,
        newRoomNights: 2,
        newTotalGuests: 3,
        averageDailyRate: 90.1,
        siteId: '06929',
        propertyName: 'Pier',
        propertyCity: null,
        originalSpecialRate: false,
      },
    ],
  });
});

// An empty confirmation, not a missing one, is what makes the old number count again.
test('a change that keeps its number tells it twice', () => {
  const kept = { ...modified, response: { modify: { confirmation: '' } } };
  expect(createModifyReservationEventParams(kept)).toMatchObject({
    newItineraryNumber: '1',
    confirmations: [{ newConfirmationNumber: '1' }],
  });
});

test('a canceled reservation tells what the whole stay would have cost', () => {
  // A length of stay of '0' forces the nights to be counted from the dates, and the blank rate
  // name passed below gives way to rateDesc. The daily rate is 200.1 over 2 nights, 100.05, not
  // the roomRate of 100. The check-in day and the brand expected below come from makeReservation.
  const rooms = { roomRate: '100', roomRevenue: '200.10', totalTaxAmount: '30.20', los: '0', rateDesc: 'Flexible' };
  expect(createCancelReservationEventParamsFromReservation(makeReservation('1', { rooms }), undefined, ' ')).toEqual(
    expect.objectContaining({
      itineraryNumber: '1',
      canceledTotalExclusive: 200.1,
      cancellationTotalInclusive: 230.3,
      propertyName: null,
      confirmations: [
        expect.objectContaining({
          rateName: 'Flexible',
          roomNights: 2,
          rooms: 1,
          adults: 1,
          children: 0,
          totalGuests: 1,
          averageDailyRate: 100.05,
          checkIn: '2026-07-01',
          tierBrandId: 'TV',
        }),
      ],
    }),
  );
});

test('a canceled booking tells its rate', () => {
  expect(createCancelReservationEventParamsFromBooking(booked)).toMatchObject({
    itineraryNumber: '1',
    tierBrand: 'TV',
    canceledTotalInclusive: 200.3,
    confirmations: [{ roomName: 'King', ratePlan: 'RROD', roomNights: 2, totalGuests: 3, currencyCode: 'USD' }],
  });
});
