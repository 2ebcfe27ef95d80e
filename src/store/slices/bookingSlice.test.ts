/*
 * Each test dispatches booking actions and checks what the reducers leave in the state or what the
 * selectors answer. Nearly all go through `getStateAfter`, which builds a new store per call, so
 * no case inherits anything from another and the order of the actions within one call is the whole
 * story. The date tests also replace the clock, because empty dates are answered from today. The
 * last test keeps a single store, since it compares a selector's results before and after a
 * dispatch.
 */
import { setupStore } from '../store';
import type { CurrentStay } from '../types/currentStay';
import type { ChildAge, SearchCriteria } from '../types/search';
import type { SelectedRate, SelectedRoom } from '../types/selection';
import * as booking from './bookingSlice';
import { getStateAfter } from './getStateAfter';

const room = { roomTypeCode: 'NK1', roomName: 'King' } as SelectedRoom;
/**
 * Each call gives a new object, so two rates with the same code are equal but not identical. The
 * tests on consent below rely on this.
 */
const makeRate = (ratePlanCode: string) => ({ roomTypeCode: 'NK1', ratePlanCode }) as SelectedRate;

/**
 * These values differ from those of the initial state (2 adults against 1, 2 rooms against 1, pets
 * and points true against false), so a field that is wrongly reset or not restored shows up. The
 * ages match `children`: two entries, with null for an age not given yet.
 */
const criteria: SearchCriteria = {
  destination: { description: 'Lisbon, Portugal', mainText: 'Lisbon', secondaryText: 'Portugal', placeId: 'p1' },
  startDate: '2027-03-30',
  endDate: '2027-04-02',
  adults: 2,
  children: 2,
  childrenAges: [4, null],
  bringingPets: true,
  roomCount: 2,
  specialRate: 'Group Code',
  specialRateType: 'group-code',
  coupon: 'WED27',
  bookWithPoints: true,
};

const stay = { ...criteria, selectedProperty: { hotelCode: '00123' } };

/**
 * A date and time without an offset is read as local time, so the calendar day is the same in
 * whichever time zone the tests run.
 */
const setClock = (text: string) => jest.useFakeTimers({ now: new Date(text) });

describe('dates', () => {
  // The fake clock would otherwise stay in force for the tests that follow.
  afterEach(() => jest.useRealTimers());

  test('a search without dates moves on with the calendar while the app stays open', () => {
    setClock('2027-12-31T23:59:00');
    // The state is built once and read under two clocks. A selector that remembered its answer for
    // as long as the state stayed the same would fail the second reading.
    const state = getStateAfter();
    const read = () => [booking.selectStartDate(state), booking.selectEndDate(state)];
    expect(read()).toEqual(['2027-12-31', '2028-01-01']);
    setClock('2028-02-28T00:01:00');
    // 2028 is a leap year, so the day after 28 February is the 29th. The first reading crosses the
    // end of a year in the same way.
    expect(read()).toEqual(['2028-02-28', '2028-02-29']);
  });

  // A missing check-out becomes the day after check-in, across the end of a month too: 31 May
  // gives 1 June. A missing check-in becomes today, and a later check-out is kept. Month 13 and 30
  // February count as missing, and so does text in another form than year-month-day: 05/21/2027 is
  // later than today, yet the answer is 11 May.
  test.each([
    ['2027-05-31', '2027-06-03', '2027-05-31', '2027-06-03'],
    ['2027-05-31', '', '2027-05-31', '2027-06-01'],
    ['', '2027-05-12', '2027-05-10', '2027-05-12'],
    ['2027-13-01', '2027-02-30', '2027-05-10', '2027-05-11'],
    ['2027-05-20T00:00:00', '05/21/2027', '2027-05-10', '2027-05-11'],
  ])('check-in %p and check-out %p on 2027-05-10 give %s to %s', (start, end, checkIn, checkOut) => {
    setClock('2027-05-10T12:00:00');
    // Dates can arrive one by one or with a whole search, and both ways must give the same answer.
    for (const state of [
      getStateAfter(booking.setStartDate(start), booking.setEndDate(end)),
      getStateAfter(booking.setSearchCriteria({ ...criteria, startDate: start, endDate: end })),
    ]) {
      expect([booking.selectStartDate(state), booking.selectEndDate(state)]).toEqual([checkIn, checkOut]);
    }
  });

  const dates = { startDate: '2027-06-01', endDate: '2027-06-05' };
  // A single date leaves `propertyDates` alone only if it equals the one stored there; an empty
  // date counts as a different one. A whole new search drops them even with equal dates, as the
  // last row shows.
  test.each([
    ['the same check-in', booking.setStartDate('2027-06-01'), dates],
    ['the same check-out', booking.setEndDate('2027-06-05'), dates],
    ['another check-in', booking.setStartDate('2027-06-02'), null],
    ['no check-out', booking.setEndDate(''), null],
    ['a new search', booking.setSearchCriteria({ ...criteria, ...dates }), null],
  ])("%s: what remains of the hotel's own dates", (_name, action, expected) => {
    expect(booking.selectPropertyDates(getStateAfter(booking.setPropertyDates(dates), action))).toEqual(expected);
  });
});

describe('party', () => {
  // The list of ages is cut or filled with null to match the count, but never beyond eight: four
  // ages and a count of 10 give four ages and four nulls. Zero and negative counts empty it.
  test.each<[ChildAge[], number, ChildAge[]]>([
    [[5, null, 7, 9], 3, [5, null, 7]],
    [[5, null, 7, 9], 10, [5, null, 7, 9, null, null, null, null]],
    [[5], 0, []],
    [[5], -1, []],
  ])('ages %j with %i children become %j', (childrenAges, count, expected) => {
    const state = getStateAfter(booking.setSearchCriteria({ ...criteria, childrenAges }), booking.setChildren(count));
    expect(booking.selectChildrenAges(state)).toEqual(expected);
    // Only the list is limited. The count is stored as given, so with 10 or -1 it differs from the
    // length of the list.
    expect(booking.selectChildren(state)).toBe(count);
  });

  // Setting an age fills the places before it with null, so index 3 on an empty list gives four
  // entries. Index 7 is the last one accepted; 8 and -1 change nothing.
  test.each<[number, ChildAge[]]>([
    [3, [null, null, null, 4]],
    [7, [null, null, null, null, null, null, null, 4]],
    [8, []],
    [-1, []],
  ])('the age of child %i', (index, expected) => {
    expect(booking.selectChildrenAges(getStateAfter(booking.setChildAge({ index, age: 4 })))).toEqual(expected);
  });

  test('there are never more additional guests than rooms', () => {
    const ada = { firstName: 'Ada', lastName: '' };
    const nobody = { firstName: '', lastName: '' };
    const actions = [
      booking.setRoomCount(2),
      booking.setAdditionalGuestsCount(5),
      booking.updateAdditionalGuest({ index: 0, firstName: 'Ada' }),
      booking.updateAdditionalGuest({ index: 2, firstName: 'Eve' }),
    ];
    // Five guests are asked for, but two rooms allow two. The update at index 2 therefore finds no
    // guest and is ignored, and the one at index 0 leaves the last name empty. `toMatchObject`
    // compares the length of arrays, so a third guest would fail here.
    expect(getStateAfter(...actions).booking).toMatchObject({
      additionalGuestsCount: 2,
      additionalGuests: [ada, nobody],
    });
    // Lowering the count alone keeps the names already entered.
    expect(getStateAfter(...actions, booking.setAdditionalGuestsCount(1)).booking).toMatchObject({
      additionalGuestsCount: 1,
      additionalGuests: [ada, nobody],
    });
    // Fewer rooms do cut the list, and adding rooms again does not bring the second guest back.
    expect(getStateAfter(...actions, booking.setRoomCount(1), booking.setRoomCount(3)).booking).toMatchObject({
      additionalGuestsCount: 1,
      additionalGuests: [ada],
    });
  });
});

test('search and pricing calendar share one code', () => {
  // Each rate keeps its own type and its own applied code, but there is one `coupon`, so the later
  // 222 replaces 111.
  const applied = [booking.applyProfileSpecialRate('111'), booking.applyProfilePricingCalendarSpecialRate('222')];
  expect(getStateAfter(...applied).booking).toMatchObject({
    specialRate: 'Corporate Code',
    autoAppliedCorpCode: '111',
    pricingCalendarSpecialRateType: 'corporate-code',
    autoAppliedPricingCalendarCorpCode: '222',
    coupon: '222',
  });
  // Resetting the search's rate empties the shared `coupon`, while the calendar's type stays as it
  // was.
  expect(getStateAfter(...applied, booking.resetSpecialRate()).booking).toMatchObject({
    specialRateType: 'standard',
    pricingCalendarSpecialRateType: 'corporate-code',
    coupon: null,
  });
});

test('leaving an edit of the search brings back what was searched; submitting it does not', () => {
  const begin = [
    booking.setSearchCriteria(criteria),
    booking.beginRoomsSearchEdit({ propertyDestinationDescription: 'Zandoro Harbour' }),
  ];
  // `setChildren(0)` also empties the ages, so the cancel has to bring back [4, null] as well as
  // the count.
  const edit = [booking.setStartDate('2027-07-01'), booking.setChildren(0), booking.resetSpecialRate()];
  expect(booking.selectDestination(getStateAfter(...begin))).toEqual({
    description: 'Zandoro Harbour',
    mainText: 'Zandoro Harbour',
    secondaryText: '',
  });
  expect(getStateAfter(...begin, ...edit, booking.cancelRoomsSearchEdit()).booking).toMatchObject({
    ...criteria,
    roomsSearchEdit: null,
  });
  // Ending the edit gives up the saved search, so the cancel after it has nothing to restore.
  expect(
    getStateAfter(...begin, ...edit, booking.endRoomsSearchEdit(), booking.cancelRoomsSearchEdit()).booking,
  ).toMatchObject({
    startDate: '2027-07-01',
    coupon: null,
    destination: { mainText: 'Zandoro Harbour' },
  });
});

test("the rate of a hotel's calendar counts while its search is edited, and for no other hotel", () => {
  const { startDate, endDate } = criteria;
  const propertyDates = { startDate, endDate, specialRate: 'AAA', specialRateType: 'AAA' as const };
  const own = { specialRate: 'Senior', specialRateType: 'senior' as const };
  const applied = [
    booking.setSelectedProperty({ hotelCode: '00123' }),
    booking.setSearchCriteria({ ...criteria, ...own }),
    booking.setPropertyDates(propertyDates),
  ];
  const edited = [...applied, booking.beginRoomsSearchEdit({ propertyDestinationDescription: 'Zandoro Harbour' })];
  // During the edit the rate stored in `propertyDates` takes the place of the search's own senior
  // rate.
  expect(getStateAfter(...edited).booking).toMatchObject({ specialRate: 'AAA', specialRateType: 'AAA' });
  // Outside an edit another check-in drops `propertyDates`. After the cancel they are there again,
  // together with the senior rate and the first check-in.
  const left = [...edited, booking.setStartDate('2027-07-01'), booking.cancelRoomsSearchEdit()];
  expect(getStateAfter(...left).booking).toMatchObject({ ...own, startDate, propertyDates });

  // Hotels are told apart by `hotelCode`: the same code with a brand added is still the same
  // hotel.
  const [same, other] = ['00123', '00456'].map((hotelCode) => booking.setSelectedProperty({ hotelCode, brand: 'TV' }));
  expect(getStateAfter(...applied, same!).booking.propertyDates).toEqual(propertyDates);
  expect(getStateAfter(...applied, other!).booking.propertyDates).toBeNull();
});

describe('choosing a room and a rate', () => {
  // The room and rate come first, because choosing them clears the guest, the card and the
  // consents set by the actions below.
  const agreed = [
    booking.setSelectedRoomAndRate({ room, rate: makeRate('FLEX'), stay }),
    booking.updateGuestInformation({ firstName: 'Ada', corviaAutoRenewalConsent: true }),
    booking.updateGuestInformationField({ field: 'email', value: 'ada@guest.example' }),
    booking.setCorviaTermsAccepted(true),
    booking.setEnrollInZandoroRewards(false),
    booking.setPaymentMethodDisplay({ paymentMethodType: 'creditCard', lastDigits: '1111' }),
  ];

  test('clears the guest, the card and every consent, even when the same ones are chosen again', () => {
    const state = getStateAfter(...agreed, booking.setSelectedRoomAndRate({ room, rate: makeRate('FLEX'), stay }));
    expect(state.booking).toMatchObject({
      guestInformation: null,
      paymentMethodDisplay: null,
      corviaTermsAccepted: false,
    });
    // Undefined and not false, since false would stand for a choice the guest has made.
    expect(booking.selectEnrollInZandoroRewards(state)).toBeUndefined();
  });

  // The renewal consent belongs to the rate plan. A new object with the code FLEX keeps it, SAVER
  // withdraws it, and the name and email stay either way.
  test.each([
    ['FLEX', true],
    ['SAVER', false],
  ])('another rate alone, %s, leaves the consent to the renewal %p', (code, corviaAutoRenewalConsent) => {
    expect(booking.selectGuestInformation(getStateAfter(...agreed, booking.setSelectedRate(makeRate(code))))).toEqual({
      firstName: 'Ada',
      email: 'ada@guest.example',
      corviaAutoRenewalConsent,
    });
  });

  test('another hotel takes the amenities with it', () => {
    const pool = { name: 'Piscina', nameEn: 'Pool' };
    // No hotel is chosen when the amenities are set, so going from none to one already empties
    // them.
    const state = getStateAfter(
      booking.setHotelAmenities([pool]),
      booking.setAccessibleAmenities([pool]),
      booking.setSelectedProperty({ hotelCode: '00123' }),
    );
    expect(state.booking).toMatchObject({ hotelAmenities: [], accessibleAmenities: [] });
  });
});

test('ending the change of a stay leaves nine things as they are and empties the rest', () => {
  const currentStay = { confirmationNumber: '81', roomName: 'King' } as CurrentStay;
  // These run after `emptied`, since choosing a room there would clear the enrollment and the
  // accepted terms. Of the three dismissals one entry remains: a repeated number and an empty one
  // are not stored.
  const left = [
    booking.setSearchType('voice'),
    booking.setUsedCurrentLocationForSearch(true),
    booking.setPricingCalendarRatePlanCode('FLEX'),
    booking.setEnrollInZandoroRewards(true),
    booking.setCorviaTermsAccepted(true),
    booking.setCurrentStay(currentStay),
    booking.setRetrievedRoomName('King'),
    booking.markFluentAdDismissed('81'),
    booking.markFluentAdDismissed('81'),
    booking.markFluentAdDismissed(''),
    booking.setFluentAdSuppressedByRoute(true),
  ];
  // The property dates follow the search, which would drop them. The edit is still open at the
  // end, and discarding must not restore its saved search as a cancel would.
  const emptied = [
    booking.setSelectedRoomAndRate({ room, rate: makeRate('FLEX'), stay }),
    booking.setSelectedProperty({ hotelCode: '00123' }),
    booking.setHotelCode('00123'),
    booking.setSearchCriteria(criteria),
    booking.setPropertyDates(criteria),
    booking.beginRoomsSearchEdit({ propertyDestinationDescription: 'Zandoro Harbour' }),
    booking.applyProfilePricingCalendarSpecialRate('222'),
    booking.setAdditionalGuestsCount(1),
    booking.updateGuestInformation({ firstName: 'Ada' }),
    booking.setPaymentMethodDisplay({ paymentMethodType: 'creditCard', lastDigits: '1111' }),
  ];
  // The expected value starts from a new store's booking and the comparison covers the whole
  // slice, so a field left over from `emptied` fails the test.
  expect(getStateAfter(...emptied, ...left, booking.discardBookingModificationState()).booking).toEqual({
    ...getStateAfter().booking,
    searchType: 'voice',
    usedCurrentLocationForSearch: true,
    pricingCalendarRatePlanCode: 'FLEX',
    enrollInZandoroRewards: true,
    corviaTermsAccepted: true,
    currentStay,
    retrievedRoomName: 'King',
    fluentDismissedConfirmations: ['81'],
    fluentAdSuppressedByRoute: true,
  });
});

test("the booking screen's record changes only with what it shows", () => {
  const store = setupStore();
  const before = booking.selectBookingScreenState(store.getState());
  store.dispatch(booking.setStartDate('2027-06-01'));
  // `toBe` asks for the very same object: a changed check-in must not produce a new record, or
  // whatever compares by reference would update for nothing.
  expect(booking.selectBookingScreenState(store.getState())).toBe(before);
  store.dispatch(booking.setAdults(2));
  expect(booking.selectBookingScreenState(store.getState())).toEqual({ ...before, adults: 2 });
});
