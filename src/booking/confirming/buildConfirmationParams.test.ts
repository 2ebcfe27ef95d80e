/*
 * Checks the order that is built from the state, field by field and then by the sequence of its
 * last fields. A case names what differs from a plain booking by a guest with a card; `build` lays
 * that over the state of the store and calls the function under test. Nothing is dispatched or
 * sent, so the cases don't depend on each other.
 */
import { initialBookingState } from '@/store/slices/bookingState';
import type { BookingState } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate } from '@/store/types/selection';

import { buildConfirmationParams } from './buildConfirmationParams';

/**
 * What a case leaves out keeps the default of `build`: no user, no link, a card, and the nights
 * from 2 to 5 June.
 */
interface Case {
  rate?: Partial<SelectedRate>;
  booking?: Partial<BookingState>;
  trackingParams?: Record<string, string>;
  user?: { name: string; membership_number: string };
  isInstantHold?: boolean;
}

/**
 * The fields of `rate` join the default rate. Those of `booking` come last and replace a default
 * as a whole, so a case that sets `paymentMethodDisplay` must give the complete object.
 */
function build({ rate, booking, trackingParams = {}, user, isInstantHold }: Case) {
  const state = store.getState();
  // Without a user this is undefined, and spreading it leaves the auth state of the store as it
  // is.
  const session = user && { user: { sub: '1', ...user }, accessToken: 'a', refreshToken: 'r', idToken: 'i' };
  return buildConfirmationParams(
    {
      ...state,
      auth: { ...state.auth, ...session },
      deeplink: { ...state.deeplink, trackingParams },
      booking: {
        ...initialBookingState,
        startDate: '2026-06-02',
        endDate: '2026-06-05',
        selectedProperty: { hotelCode: '06929', hotelId: '06929', brand: 'TV', tierNum: '3' },
        selectedRate: { ratePlanCode: 'RROD', ...rate } as SelectedRate,
        paymentMethodDisplay: { paymentMethodType: 'creditCard', ccToken: 'card' },
        ...booking,
      },
    },
    { isInstantHold },
  );
}

/**
 * It still carries the token of a card, to show that none gets into an order that an account pays.
 */
const account = { paymentMethodType: 'zandoroDirect', ccToken: 'old', directBillAccountNumber: 'ZD1' } as const;
const greta = { name: 'Greta', membership_number: '7' };
/**
 * Stands in the rows for a field that the order must leave out.
 */
const none = undefined;

// Some numbers explain themselves by the three nights: 15,000 points a night make 45,000. With
// points and cash a total of 0 counts as given, so it wins over the quantity of 5. Ages are sorted
// as texts, which puts 10 before 2.
test.each<[string, Case, object]>([
  [
    'a guest with a card',
    {},
    { ccToken: 'card', isTokenBooking: true, propertyID: 'TV06929', checkInDate: '06/02/2026', childAge: '0' },
  ],
  [
    'a price with its tax',
    { rate: { totalAmountBeforeTax: 1, totalAmountAfterTax: 2 } },
    { totalBeforeTax: 1, totalAfterTax: 2 },
  ],
  [
    'ages in the order of their texts',
    { booking: { childrenAges: [2, 10, 0, null] } },
    { childAge: '0-10-2', channelId: 'mobile', corpCode: '', PARTNER_ID: none },
  ],
  [
    'points alone',
    { rate: { redemptionType: '30', redemptionQuantity: 15_000 } },
    {
      zonFNSChecked: 'Y',
      propertyTierPoints: 45_000,
      propertyTier: '3',
      ccToken: none,
      isTokenBooking: false,
      pac: none,
    },
  ],
  [
    'points and cash',
    { rate: { redemptionType: '29', redemptionQuantity: 5, totalRedemptionQuantity: 0, averageAmountBeforeTax: 80.5 } },
    { pac: 'Y', pacPoints: 5, pacRate: 80.5, propertyTierPoints: 0, ccToken: 'card', zonFNSChecked: none },
  ],
  [
    'a hold',
    { isInstantHold: true, booking: { guestInformation: { specialRequests: 'A cot' } } },
    { ccToken: '', isTokenBooking: false, paymentmethodradio: 'credit', specialRequests: none, enroll: 'next' },
  ],
  [
    'a company’s account',
    { booking: { paymentMethodDisplay: account } },
    { ccToken: none, isTokenBooking: false, paymentmethodradio: 'directbill', dbNo: 'ZD1', dbPrj: '' },
  ],
  ['a guest from the US', {}, { enroll: 'enroll', zrLoginFlag: 'Y' }],
  ['one who said no', { booking: { enrollInZandoroRewards: false } }, { enroll: 'next', zrLoginFlag: 'N' }],
  [
    'one who wants to hear from the company alone',
    { booking: { guestInformation: { subscribeMarketing: true } } },
    { optInMarketing: 'yes', optInOffers: 'no' },
  ],
  [
    'one whose keyboard added blanks',
    { booking: { guestInformation: { firstName: 'Ida ', lastName: ' van Dam ' } } },
    { customerFirstName: 'Ida', customerLastName: 'van Dam' },
  ],
  ['one from Canada', { booking: { guestInformation: { country: 'CA' } } }, { enroll: 'next' }],
  [
    'one from Canada at a rate that enrols',
    { rate: { autoEnrollmentIndicator: true }, booking: { guestInformation: { country: 'CA' } } },
    { enroll: 'enroll' },
  ],
  [
    'a member',
    { user: greta, booking: { enrollInZandoroRewards: true } },
    { enroll: 'next', customerZRNumber: '7', customerZRN: '7', customerCCName: 'Greta' },
  ],
  ...[greta, none].map((user): [string, Case, object] => [
    `who agreed to the subscription, as ${user?.name}`,
    {
      user,
      rate: { ratePlanCode: 'SZR1C' },
      booking: { corviaTermsAccepted: true, guestInformation: { corviaAutoRenewalConsent: true } },
    },
    { includeCorvia: user !== none },
  ]),
  [
    'a guest whom a link brought',
    { trackingParams: { CID: 'mail', IATA: '1', corpCode: 'ACME', groupCode: 'G', ICID: 'P' } },
    { channelId: 'mail', iata: '1', corpCode: 'ACME', groupCode: 'G', PARTNER_ID: 'P' },
  ],
])('%s', (_name, booking, expected) => {
  // Compares just the fields that the row names. `toEqual` treats an absent field like an
  // undefined one, so `none` fits both.
  const sent = Object.entries(build(booking)).filter(([name]) => name in expected);
  expect(Object.fromEntries(sent)).toEqual(expected);
});

// A wish made of blanks is left out like a missing one, and then the partner's code is the last
// field.
test.each([
  [' A cot ', ['PARTNER_ID', 'specialRequests']],
  [' ', ['includeCorvia', 'PARTNER_ID']],
])('what the guest asks for comes last: %j', (specialRequests, last) => {
  // An object keeps such keys in the sequence in which they were first set, so the sequence of the
  // keys is that of the fields in the order.
  const order = build({ trackingParams: { ICID: 'P' }, booking: { guestInformation: { specialRequests } } });
  expect(Object.keys(order).slice(-2)).toEqual(last);
});
