import { getChosenState } from '@/booking/choice/chosenState';
import { buildConfirmationParams } from '@/booking/confirming/buildConfirmationParams';
import { DateUtils } from '@/content/dates/DateUtils';
import { handleDeepLinkUrl } from '@/deeplinks/handling/handleDeepLinkUrl';
import { buildModifyReservationRequest } from '@/screens/stays/ReviewChanges/request/buildModifyReservationRequest';
import { getToday } from '@/store/slices/bookingDates';
import { setEnvironment } from '@/store/slices/appSlice';
import * as booking from '@/store/slices/bookingSlice';
import { clearTrackingParams, setTrackingParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';
import type { CurrentStay } from '@/store/types/currentStay';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../jest/connectToCompany';
import { offerStay } from '../../jest/offerStay';
import { stopClock } from '../../jest/stopClock';

connectToCompany();
const web = 'https://www.zandoro.example';
const room = { roomTypeCode: 'NK1', roomName: 'King' } as SelectedRoom;
const rate = { ratePlanCode: 'CORP', totalAmountBeforeTax: 290.59, totalAmountAfterTax: 311.88 } as SelectedRate;
const currentStay = { confirmationNumber: '81', guestInfo: { lastName: 'Winther' } } as CurrentStay;

/** Without dates, as whoever looks for a room tonight. */
function choose(stay?: CurrentStay) {
  store.dispatch(booking.discardBookingModificationState());
  store.dispatch(setTrackingParams({ corpCode: 'ACME', CID: 'MAIL' }));
  store.dispatch(booking.setChildren(2));
  store.dispatch(booking.setSelectedProperty({ hotelCode: '11720', hotelId: '11720', brand: 'TI' }));
  store.dispatch(booking.setSelectedRoomAndRate({ room, rate, stay: offerStay(), currentStay: stay }));
}

/** Which campaign led here is told of the last link. */
function readOrders() {
  const state = getChosenState(store.getState());
  const { channelId: _first, ...order } = buildConfirmationParams(state);
  const { channelId: _second, ...change } = buildModifyReservationRequest(state, { confirmationNumber: '81' });
  return { order, change };
}

// Without screens the links only write.
beforeEach(() => (['info', 'error'] as const).forEach((level) => jest.spyOn(console, level).mockImplementation()));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const dispatch =
  (...actions: Parameters<typeof store.dispatch>[0][]) =>
  async () =>
    actions.forEach((action) => store.dispatch(action));
const follow = (path: string) => () => handleDeepLinkUrl(web + path);
const dates = { startDate: '2028-03-01', endDate: '2028-03-04' };

test.each<[string, () => Promise<void>]>([
  ['a link to the rooms of another hotel', follow('/hotels/87041/rooms-rates?checkin=2028-02-01&adults=2&rooms=2')],
  ['a link to another hotel', follow('/hotels/87041?groupCode=GATHRA26&checkin=2028-02-01&checkout=2028-02-04')],
  ['a link to a search', follow('/search?destination=Rome&adults=3&children=2&useZRPoints=true')],
  ['a link to the search form', follow('/?destination=Rome&corpCode=OTHER')],
  ['a link to an offer, with a code of its own', follow('/zandoro-rewards/hotel-deals/nothing?corpCode=OTHER')],
  ['the end of a link’s codes', dispatch(clearTrackingParams())],
  ['a hotel opened since', dispatch(booking.setSelectedProperty({ hotelCode: '87041', brand: 'TV' }))],
  [
    'dates and a rate applied on a calendar',
    dispatch(
      booking.setStartDate(dates.startDate),
      booking.setEndDate(dates.endDate),
      booking.setPropertyDates({ ...dates, specialRate: 'AAA' }),
    ),
  ],
  ['another party', dispatch(booking.setAdults(4), booking.setChildren(1), booking.setRoomCount(2))],
  ['midnight', async () => void stopClock('2099-01-01T00:01:00')],
])('between the choice and the press %s changes nothing of what is sent', async (_name, happen) => {
  for (const stay of [undefined, currentStay]) {
    choose(stay);
    const chosen = readOrders();
    const checkInDate = DateUtils.formatDate(getToday(), 'MM/dd/yyyy');
    const expected = { hotelId: '11720', checkInDate, noOfAdults: 1, noOfChildren: 2 };
    expect(chosen).toMatchObject({ order: { ...expected, corpCode: 'ACME' }, change: expected });
    // oxlint-disable-next-line no-await-in-loop
    await happen();
    expect(readOrders()).toEqual(chosen);
    jest.useRealTimers();
  }
});

test.each([
  ['its booking', booking.endChoice()],
  ['the discard', booking.discardBookingModificationState()],
  ['another environment', setEnvironment('stage')],
])('a choice ends whole with %s', (_name, end) => {
  choose();
  store.dispatch(end);
  const { selectedRoom, selectedRate, choice } = getChosenState(store.getState()).booking;
  expect([selectedRoom, selectedRate, choice]).toEqual([null, null, null]);
});
