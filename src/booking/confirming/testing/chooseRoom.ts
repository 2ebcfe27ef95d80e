/*
 * Fills the store for a booking test: it looks for a rate of the wanted plan among open hotels of
 * the mock server, then dispatches the hotel, the dates, the party and the room with its rate. The
 * guest and the card come last, through enterGuest, which a test can also call alone to fill the
 * form again without touching the chosen room.
 */
import {
  setAdults,
  setEndDate,
  setPaymentMethodDisplay,
  setRoomCount,
  setSelectedProperty,
  setSelectedRoomAndRate,
  setStartDate,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { offerStay } from '../../../../jest/offerStay';
import { cardToken, type Company, findOpenHotels, getRates } from '../../../../mock-server/testing/guests';
import { findHotel } from '../../../../mock-server/world/hotels';

/** As the service asks for days. */
const writeDay = (day: string) => `${day.slice(5)}-${day.slice(0, 4)}`;

/** Chooses a room of the local company, its guest and a card that pays. */
export async function chooseRoom(company: Company, roomCount = 1, plan = 'RROD') {
  const party = { roomTypeNumberOfUnits: String(roomCount) };
  // Rooms are held for tonight only.
  const [startDate, endDate] = plan === 'SMO1' ? ['2026-05-04', '2026-05-05'] : ['2026-06-02', '2026-06-05'];
  // Only the first 20 hotels are asked: a plan that only later ones offer ends in the error below.
  const hotels = (await findOpenHotels(company)).slice(0, 20);
  const offers = await Promise.all(
    hotels.map(async (hotelCode) => {
      // The dates are turned round for this call only, "2026-06-02" into "06-02-2026"; the store
      // gets them with the year first.
      const rates = await getRates(company, hotelCode, writeDay(startDate), writeDay(endDate), party);
      return rates.filter(({ ratePlanCode }) => ratePlanCode === plan).map((rate) => ({ hotelCode, rate }));
    }),
  );
  // Promise.all keeps the order of the hotels, so the first hotel with a matching rate wins,
  // whichever answer comes first.
  const [offer] = offers.flat();
  if (!offer) throw new Error(`No hotel offers ${plan}`);
  const { hotelCode, rate } = offer;
  const brand = findHotel(hotelCode)?.brand.code;
  store.dispatch(setSelectedProperty({ hotelCode, hotelId: hotelCode, brand, hotelName: 'Zandoro Pier' }));
  store.dispatch(setStartDate(startDate));
  store.dispatch(setEndDate(endDate));
  store.dispatch(setAdults(2));
  store.dispatch(setRoomCount(roomCount));
  const room = { roomTypeCode: rate.roomTypeCode, roomName: 'King' } as Parameters<
    typeof setSelectedRoomAndRate
  >[0]['room'];
  store.dispatch(setSelectedRoomAndRate({ room, rate, stay: offerStay() }));
  enterGuest();
}

/** Whoever takes another room begins with an empty form. */
export function enterGuest() {
  store.dispatch(updateGuestInformation({ firstName: 'Greta', lastName: 'Winther', email: 'greta@guests.example' }));
  store.dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ccToken: cardToken }));
}
