/*
 * Drives the app's own service functions against the local company, all within one process. An
 * axios adapter turns each request of the app's client into a call on the company and its answer
 * back into an axios response, so the client's own handling of answers and errors is tested too.
 * The client has to be registered before the first test. All tests share one company, and each
 * finds a hotel by searching, with no fixed code.
 */
import axios, { AxiosError, type AxiosAdapter } from 'axios';

import { getCalendarRetrieve } from '@/services/availability/getCalendarRetrieve';
import { getDetailRetrieve } from '@/services/availability/getDetailRetrieve';
import { getSummaryRetrieve } from '@/services/availability/getSummaryRetrieve';
import { getPropertyFee, getRoomImages } from '@/services/availability/propertyContent';
import { ProductionApiClient } from '@/services/http/ProductionApiClient';
import { setApiClient } from '@/services/http/registry';
import { cancelReservation } from '@/services/reservations/cancelReservation';
import { confirmReservation } from '@/services/reservations/confirmReservation';
import { getRetrieveReservations } from '@/services/reservations/getRetrieveReservations';
import { modifyReservation } from '@/services/reservations/modifyReservation';
import { getMultiPropertySearch } from '@/services/search/getMultiPropertySearch';
import { getPropertyReviews } from '@/services/search/getPropertyReviews';
import { getPropertySearch } from '@/services/search/getPropertySearch';

import { createCompany } from './app';
import { cardToken } from './testing/guests';

/**
 * The fixed day keeps the stays in June ahead, whenever the tests run.
 */
const company = createCompany({ today: '2026-05-04' });

/** Hands the app's requests to the company without a network between them. */
const askCompany: AxiosAdapter = async (config) => {
  // Without the base URL, what remains is the path with its query, and that is all the company
  // needs to find the route.
  const address = axios.getUri({ ...config, baseURL: undefined });
  const answer = await company.request(address, {
    method: config.method?.toUpperCase(),
    headers: config.headers.toJSON() as Record<string, string>,
    body: config.data as string | undefined,
  });
  const headers = Object.fromEntries(answer.headers.entries());
  // The body stays text, because axios parses JSON only after the adapter has returned.
  const response = { data: await answer.text(), status: answer.status, statusText: '', headers, config };
  // Axios leaves it to the adapter to reject a failed status. Without this line, an error answer
  // would reach the services as a success. The response goes along, so that they can still read
  // what the company said.
  if (!answer.ok) throw new AxiosError(`Status ${answer.status}`, undefined, config, undefined, response);
  return response;
};

beforeAll(() => {
  const client = new ProductionApiClient();
  client.init({ baseURL: 'http://company.example', isDev: true });
  // The adapter takes the place of the network, so nothing is looked up under the address above.
  // It is set on the instance after init and before any service makes a request.
  client.getHttpInstance().defaults.adapter = askCompany;
  setApiClient(client);
});

const party = { adultCount: 2, childCount: 0, roomTypeNumberOfUnits: 1 };
const stay = { stayDateRangeStart: '2026-06-02', stayDateRangeEnd: '2026-06-05' };
/**
 * The same three nights as in stay, with the month first, as the summary is asked in another date
 * format than the calendar and the details.
 */
const summaryStay = { stayDateRangeStart: '06-02-2026', stayDateRangeEnd: '06-05-2026' };

async function searchHotels() {
  const found = await getMultiPropertySearch({
    useLimitedProperties: false,
    recordsPerPage: 200,
    pageNumber: 1,
    distanceUnit: 'mile',
    radius: 15,
    language: 'en-us',
    latitude: 28.538,
    longitude: -81.379,
    checkin_date: '2026-06-02',
    checkout_date: '2026-06-05',
  });
  // A search that fails gives an empty list, which findHotel then reports as an error of its own.
  return found.status === 'OK' ? (found.availability.altSell.availability ?? []) : [];
}

async function findHotel() {
  const hotels = await searchHotels();
  const hotelCode = hotels.map((hotel) => hotel.hotelCode);
  const { roomStays } = await getSummaryRetrieve({ hotelCode, ...summaryStay, ...party });
  // The summary may list hotels without any rate, so the first one with a rate is taken. Its code
  // leads back to the entry from the search, which also holds the name and brand that the tests
  // need.
  const free = roomStays.find(({ roomRates }) => roomRates.length > 0)?.basicPropertyInfo.hotelCode;
  const hotel = hotels.find((one) => one.hotelCode === free);
  if (!hotel) throw new Error('No hotel has a room');
  return hotel;
}

// The steps build on each other: the confirmation from the booking is needed for the change, and
// the dates after the change for finding and canceling the stay.
test('the app’s own operations find, price, book, change and cancel a stay', async () => {
  const { hotelCode, hotelName, brand } = await findHotel();
  const [rooms] = (await getDetailRetrieve({ hotelCode, ...stay, ...party })) ?? [];
  const rate = rooms?.roomRates.find(({ ratePlanCode }) => ratePlanCode === 'RROD');
  const roomIds = rooms?.roomTypes.map(({ roomTypeCode }) => roomTypeCode) ?? [];
  // Images have to come back for exactly the room types asked for, and in the same order.
  expect((await getRoomImages({ brandId: brand, propertyId: hotelCode, roomIds })).map(({ roomId }) => roomId)).toEqual(
    roomIds,
  );
  expect((await getPropertySearch({ propertyId: hotelCode, channelId: 'mobile' })).properties[0]?.name).toBe(hotelName);

  const guest = {
    ccToken: cardToken,
    customerFirstName: 'Ada',
    customerLastName: 'Berg',
    customerEmail: 'ada@guests.example',
  };
  // Bookings write their dates in a third form, with slashes, and want the hotel both as a bare
  // code and with its brand in front.
  const order = {
    ...guest,
    hotelId: hotelCode,
    propertyID: brand + hotelCode,
    ratePlanCode: rate?.ratePlanCode,
    roomTypeCode: rate?.roomTypeCode,
    totalAfterTax: rate?.totalAmountAfterTax,
    checkInDate: '06/02/2026',
    checkOutDate: '06/05/2026',
    noOfRooms: 1,
    noOfAdults: 2,
    noOfChildren: 0,
  };
  const booked = await confirmReservation(order);
  const confirmation = booked.roomDetails?.[0]?.confirmation ?? '';
  // Check-out moves from June 5 to June 4, so three nights become two. The total is left out,
  // since it was the price of three.
  const longer = { ...order, confirmation, checkOutDate: '06/04/2026', totalAfterTax: undefined };
  expect((await modifyReservation(longer)).modify?.confirmation).toBe(confirmation);

  const own = {
    confirmation,
    firstName: 'Ada',
    lastName: 'Berg',
    checkinDate: '06/02/2026',
    checkoutDate: '06/04/2026',
    hotelCode,
    hotelBrand: brand,
    reservationChannel: 'mobile',
    language: 'en-us',
    deviceType: 'mobileapp',
  };
  const { retrieve } = await getRetrieveReservations(own);
  expect(retrieve?.rooms[0]).toMatchObject({ CheckInDate: '2026-06-02', CheckOutDate: '2026-06-04' });
  // These are the dates from before the change. The company has to refuse them, which shows that
  // it compares the request with the stay as it now stands.
  const asBefore = { ...own, checkoutDate: '06/05/2026' };
  await expect(cancelReservation(asBefore)).rejects.toThrow('This request contradicts itself.');
  expect(await cancelReservation(own)).toMatchObject({ status: 'OK' });
  // The stay has just been canceled, so the same request fails the second time.
  await expect(cancelReservation(own)).rejects.toThrow('This reservation cannot be canceled.');
  await expect(getRetrieveReservations({ ...own, lastName: 'Other' })).rejects.toThrow('Reservation not found');
});

test('a special rate that the hotel doesn’t sell is a soft error of the calendar', async () => {
  const { hotelCode } = await findHotel();
  const calendar = { hotelCode, ...stay };
  expect((await getCalendarRetrieve(calendar)).hotelStayAvailability.length).toBeGreaterThan(0);
  // The rejection is caught as a value, so that it can be questioned. The same calendar without
  // the code has just been answered, so the code is what makes the difference.
  const failure = await getCalendarRetrieve({ ...calendar, promotionCode: '0000000000' }).catch(
    (error: unknown) => error,
  );
  expect((failure as { isHardError: () => boolean }).isHardError()).toBe(false);
});

test('reviews have a last page, and a resort names its fee', async () => {
  const { hotelCode, brand } = await findHotel();
  const question = {
    propertyId: hotelCode,
    brandId: brand,
    sortKey: 'reviewsResponseDate',
    sortOrder: 'DESC',
  } as const;
  const first = (await getPropertyReviews({ ...question, page: 1, pageSize: 10 })).data.searchProperties.properties;
  const { totalPages = 0, totalRecords = 0 } = first.pagination ?? {};
  const last = await getPropertyReviews({ ...question, page: totalPages, pageSize: 10 });
  // With 23 reviews the last page holds 23 % 10 = 3. With 20 the remainder is 0, and the last page
  // is a full one of 10.
  expect(last.data.searchProperties.properties.reviews).toHaveLength(totalRecords % 10 || 10);
  const resort = (await searchHotels()).find((hotel) => hotel.brand === 'DV');
  // The property is named by its brand in small letters, a colon and the code, unlike in the other
  // calls.
  expect(await getPropertyFee({ propertyId: `dv:${resort?.hotelCode}`, locale: 'en-us' })).toEqual({
    resortFee: 'This hotel charges a resort fee of 25 USD for each room and night.',
  });
});
