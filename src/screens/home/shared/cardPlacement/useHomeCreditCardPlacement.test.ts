/*
 * Runs the placement hook inside the app's providers and store, with the device's location and the
 * place lookup mocked, so that member, country, permission and language decide on the offer
 * together. The last test calls the pure mapping functions directly, with content that is partly
 * empty.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { contentService } from '@/content/contentService';
import {
  getCurrentPosition,
  getLocationPermission,
  isLocationSwitchedOn,
  type LocationPermission,
  requestLocationPermission,
} from '@/platform/location/location';
import { getGoogleLocation } from '@/services/places/getGoogleLocation';
import { queryClient } from '@/store/queryClient';
import { setLanguage } from '@/store/slices/appSlice';
import { setEpicFlagOverride } from '@/store/slices/featureFlagDebugSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { Providers } from '../../../../../jest/renderComponent';
import { signInAs } from '../../../../../jest/signInAs';
import { getApplicationUrl, resolveHomeCreditCardMapping } from './cardMappings';
import { useHomeCreditCardPlacement } from './useHomeCreditCardPlacement';

jest.mock('@/platform/location/location');
jest.mock('@/services/places/getGoogleLocation');

const company = connectToCompany();

// The store outlives a single test, so without this the member of one row would still be signed in
// for the guest of the next.
afterEach(() => act(() => logout()));

const american = 'Earn 30,000 bonus points';
const canadian = 'Earn points across Canada';

/** Where the device is counts for guests only, and only if they have allowed it before. */
test.each<[string, string, LocationPermission, string | undefined]>([
  ['', 'CA', 'granted', canadian],
  ['', 'CA', 'undetermined', american],
  ['greta', 'CA', 'granted', american],
  ['amos', 'US', 'granted', canadian],
  ['dina', 'US', 'granted', undefined],
  ['odile', 'US', 'granted', undefined],
  ['', 'US', 'granted', american],
])('signed in as "%s", in %s with permission %s: %s', async (member, countryCode, permission, title) => {
  store.dispatch(setLanguage('en-us'));
  // Without the flag the hook returns null for Canada, and the rows that expect the Canadian offer
  // would fail.
  store.dispatch(setEpicFlagOverride({ key: 'showCanadaCoBrandCCOffers', value: true }));
  jest.mocked(getLocationPermission).mockResolvedValue(permission);
  jest.mocked(isLocationSwitchedOn).mockResolvedValue(true);
  jest.mocked(getCurrentPosition).mockResolvedValue({ latitude: 1, longitude: 2 });
  jest
    .mocked(getGoogleLocation)
    .mockResolvedValue({ lat: 1, lng: 2, types: [], formatted_address: 'Kanada', countryCode });
  // For members the device's country has no say: greta gets the American offer in Canada, and amos
  // the Canadian one in the US.
  if (member) await signInAs(company, `${member}@guests.example`);

  const { result } = await renderHookAsync(useHomeCreditCardPlacement, { wrapper: Providers });
  // Content and member data arrive through queries. A row that expects undefined could pass too
  // early if it were checked while they are still loading.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The hook returns null where it has no card to offer, and the optional chaining turns that into
  // the undefined expected for dina and odile.
  expect(result.current?.title).toBe(title);
  // The hook may use a permission given earlier, but it must not make the system ask for one.
  expect(requestLocationPermission).not.toHaveBeenCalled();
});

test('the offer speaks the language, or English where that has none', async () => {
  store.dispatch(setLanguage('de-de'));
  const { result } = await renderHookAsync(useHomeCreditCardPlacement, { wrapper: Providers });
  await waitFor(() => expect(result.current?.title).toBe('30.000 Bonuspunkte sichern'));

  const noOffers = { data: { creditCardOfferMappings: { items: [] } } };
  // Only the next call gets the empty list. After that the spy passes calls on to the real method,
  // which is how the English offer can still be found.
  jest.spyOn(contentService, 'getCreditCardOfferMappings').mockResolvedValueOnce(noOffers);
  await act(async () => store.dispatch(setLanguage('es-xl')));
  await waitFor(() => expect(result.current?.title).toBe(american));
});

test('the first card of a country counts, and an empty address closes its application', () => {
  // The null group and the group without items must be passed over without an error. In the third,
  // " ca " matches CA once it is trimmed and put in upper case. The cast lets this incomplete
  // content past the type checker.
  const groups = [null, { items: null }, { items: [{ country: ' ca ', cardCpcCode: 'A' }], neoUrl: '/neo' }];
  const content = { data: { creditCardOfferMappings: { items: groups } } } as never;
  const found = resolveHomeCreditCardMapping(content, 'CA');
  expect(found?.mapping.cardCpcCode).toBe('A');
  // A member whose country isn't known yet has an empty one, and that must not match a card.
  expect(resolveHomeCreditCardMapping(content, '')).toBeNull();
  expect(getApplicationUrl({ items: [], neoUrl: '/neo' }, 'CA')).toBe('/neo');
  // An empty externalBankCardUrl still wins over neoUrl, because ?? gives way only to null and
  // undefined.
  expect(getApplicationUrl({ items: [], neoUrl: '/neo', externalBankCardUrl: '' }, 'CA')).toBe('');
  expect(getApplicationUrl({ items: [], barclaysRedirectUrl: '/us' }, 'MX')).toBe('');
});
