/*
 * Covers how a special rate gets into the booking state: from a link with its tracking data, from
 * typed corporate codes and from the member's profile. The link cases each run on a store of their
 * own, while the profile test uses the app's shared store and plays one long sequence in which
 * every step builds on the state left by the step before. Its steps can't be reordered or split
 * without setting that state up again.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { QueryKeys } from '@/store/queryKeys';
import { setCredentials } from '@/store/slices/authSlice';
import {
  resetSpecialRate,
  setCoupon,
  setPropertyDates,
  setSpecialRate,
  setSpecialRateType,
} from '@/store/slices/bookingSlice';
import { setupStore, store } from '@/store/store';

import { isCorporateCodeInvalid, isValidCorporateCode, sanitizeCorporateCodeInput } from '../rates/specialRates';
import { applySpecialRateContext } from './applySpecialRateContext';
import { useProfileSpecialRateSync } from './useProfileSpecialRateSync';

const readRate = ({ booking }: ReturnType<typeof store.getState>) => [
  booking.specialRateType,
  booking.specialRate,
  booking.coupon,
  booking.pricingCalendarSpecialRateType,
  booking.pricingCalendarSpecialRate,
];

// Tracking data wins over the link's own parameters: corporateId 'A' with corpCode 'B' gives 'B'.
// A number becomes text, so 12 gives '12'. A coupon is dropped where the rate takes none, and a
// group code without a coupon falls back to standard. 'toString' exists on every plain object, so
// a careless lookup by name would find it.
test.each([
  [{ corpCode: '0001' }, { groupCode: 'G' }, 'corporate-code', 'Corporate Code', '0001'],
  [{ corporateId: 12 }, null, 'corporate-code', 'Corporate Code', '12'],
  [{ corporateId: 'A' }, { corpCode: 'B' }, 'corporate-code', 'Corporate Code', 'B'],
  [{ specialRate: 'AAA' }, { groupCode: 'G' }, 'group-code', 'Group Code', 'G'],
  [{ specialRate: 'GOVT' }, undefined, 'government-per-diem', 'GOVT', ''],
  [{ specialRate: 'toString' }, undefined, 'standard', 'Standard', ''],
  [{ specialRateType: 'veteran/military', coupon: 'left' }, {}, 'veteran/military', 'Veteran/Military', ''],
  [{ specialRateType: 'corporate-code', coupon: '1000037915' }, {}, 'corporate-code', 'Corporate Code', '1000037915'],
  [{ specialRateType: 'group-code' }, {}, 'standard', 'Standard', ''],
  [{ specialRateType: 'toString', coupon: 'G' }, {}, 'standard', 'Standard', ''],
  [{}, undefined, 'standard', 'Standard', ''],
])('a link with %j and %j asks for %s "%s" "%s"', (params, tracking, type, name, coupon) => {
  const own = setupStore();
  // A rate and property dates from before, which the link has to replace even when it asks for
  // nothing special.
  own.dispatch(setSpecialRateType('senior'));
  own.dispatch(setPropertyDates({ startDate: '2027-06-03', endDate: '2027-06-05', specialRateType: 'AAA' }));
  applySpecialRateContext(params, tracking, own.dispatch);
  expect(readRate(own.getState())).toEqual([type, name, coupon, type, name]);
  expect(own.getState().booking.propertyDates).toBeNull();
});

// Cleaning keeps the digits 0 to 9 and doesn't shorten, so eleven digits stay eleven and are
// wrong. Validity is judged on the text as given: '012-345 67/89' holds ten digits but is wrong
// until cleaned. Empty text is neither valid nor wrong.
test.each([
  ['0123456789', '0123456789', true, false],
  ['012-345 67/89', '0123456789', false, true],
  ['123456789', '123456789', false, true],
  ['12345678901', '12345678901', false, true],
  ['٠١٢٣٤٥٦٧٨٩', '', false, true],
  ['', '', false, false],
])('the corporate code "%s" is written "%s"; valid %p, wrong %p', (code, written, isValid, isInvalid) => {
  expect(sanitizeCorporateCodeInput(code)).toBe(written);
  expect([isValidCorporateCode(code), isCorporateCodeInvalid(code)]).toEqual([isValid, isInvalid]);
});

const read = () => readRate(store.getState()).slice(0, 3);

const pick = () =>
  act(async () => {
    store.dispatch(setSpecialRateType('AAA'));
    store.dispatch(setSpecialRate('AAA'));
    store.dispatch(setCoupon(null));
  });

test("the profile's corporate code is applied once, and never before the profile is known", async () => {
  const client = new QueryClient({ defaultOptions: { queries: { enabled: false } } });
  const Providers = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    </Provider>
  );
  // Three states of the profile: null means not loaded, no argument means loaded without a code,
  // and a text is the code itself.
  const setProfile = (CorpCode?: string | null) =>
    act(async () => {
      const preferences = CorpCode === null ? null : { FilterCriteria: CorpCode ? [{ CorpCode }] : [] };
      client.setQueryData([QueryKeys.GET_MEMBER_PREFERENCES, 'M1'], preferences);
      // React Query notifies its observers from a timer, so act has to stay open until the hook
      // has seen the new data.
      await new Promise((resolve) => setTimeout(resolve, 5));
    });

  const user = { membership_number: 'M1' };
  store.dispatch(setCredentials({ accessToken: 'a', refreshToken: 'r', idToken: 'i', user }));
  const { unmountAsync } = await renderHookAsync(useProfileSpecialRateSync, { wrapper: Providers });
  expect(read()).toEqual(['standard', 'Standard', null]);
  await pick();
  // The code arrives after the member's own pick, so it is declined, yet remembered as dealt with.
  // That is why the standard rate chosen next isn't overwritten when the hook mounts a second
  // time.
  await setProfile('1000200300');
  expect(read()).toEqual(['AAA', 'AAA', null]);
  await act(async () => store.dispatch(setSpecialRateType('standard')));
  const formAgain = await renderHookAsync(useProfileSpecialRateSync, { wrapper: Providers }); // with another city
  expect(read()[0]).toBe('standard');
  await formAgain.unmountAsync();
  // The reset also forgets the remembered code; otherwise the same code would count as dealt with
  // and not be applied below.
  await act(async () => store.dispatch(resetSpecialRate()));
  await setProfile(null);
  await setProfile('1000200300');
  expect(read()).toEqual(['corporate-code', 'Corporate Code', '1000200300']);
  await pick();
  expect(read()).toEqual(['AAA', 'AAA', null]);
  await setProfile(null); // loads again
  await setProfile('1000200300');
  expect(read()).toEqual(['AAA', 'AAA', null]);
  // A different code replaces even a picked rate, because a code has been dealt with before.
  await setProfile('1000400500');
  expect(read()).toEqual(['corporate-code', 'Corporate Code', '1000400500']);
  await setProfile();
  expect(read()).toEqual(['standard', 'Standard', null]);
  await unmountAsync();
  client.clear();
});
