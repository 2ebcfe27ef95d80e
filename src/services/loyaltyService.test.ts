/*
 * Drives the service objects against canned answers and compares what was sent: addresses,
 * queries, bodies and, for the phone step, headers. Each test first sets the answer through
 * answerRequests or a spy, then makes its calls, and reads the recorded requests in the order they
 * went out. Language, device and session come from the real store, filled anew before each test.
 */
import axios from 'axios';

import { setLanguage, setUuid } from '@/store/slices/appSlice';
import { setCredentials } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { answerRequests } from '../../jest/answerRequests';

import { enrollmentService } from './enrollmentService';
import type { MemberEnrollRequest } from './enrollment/types';
import { loyaltyService } from './loyaltyService';
import type { UpdateMemberProfileRequest } from './member/types';
import { getHotelCollectionAddresses, getHotelCollectionDistinct } from './search/hotelCollection';
import { getPropertySearch } from './search/getPropertySearch';

/**
 * The membership number is what the promotions request must carry as its accountNumber.
 */
const user = { sub: 's', membership_number: '123456789A' };

beforeEach(() => {
  store.dispatch(setLanguage('fr-ca'));
  store.dispatch(setUuid('device'));
  store.dispatch(setCredentials({ accessToken: 'A', refreshToken: 'R', idToken: 'I', user }));
});

test('favourites and promotions are the signed-in member’s', async () => {
  const sent = answerRequests({ success: true, data: [] });
  await loyaltyService.postFavoriteHotel({ memberId: '1', propertyId: '00123', action: 'DELETE' });
  // The caller's flat request is sent as an envelope: memberId becomes uniqueId, and the property
  // moves into data under a capitalised key, its leading zeros kept.
  expect(JSON.parse(sent[0]?.data as string)).toEqual({
    uniqueId: '1',
    type: 'FavoriteHotels',
    action: 'DELETE',
    data: { PropertyId: '00123' },
  });
  await loyaltyService.getMemberPromotions();
  expect(sent[1]?.params).toEqual({ accountNumber: '123456789A' });
});

test('the requests carry what the services read', async () => {
  // One refusal answers all five requests. The loyalty calls that only hand on the answer resolve
  // with it, while the property search rejects.
  const sent = answerRequests({ Status: 'Error' });
  const update = {} as UpdateMemberProfileRequest;
  await expect(loyaltyService.updateMemberPreferences(update, 'FR-CA')).resolves.toEqual({ Status: 'Error' });
  // Without a language the address has no query at all, not an empty parameter.
  await loyaltyService.updateMemberPreferences(update);
  // The ampersand must be encoded: 'en-US&a' becomes 'en-us%26a', where a bare one would start a
  // second parameter.
  await enrollmentService.memberEnroll('en-US&a', {} as MemberEnrollRequest);
  // No status is given, yet the address has to show 'status=' with nothing after it.
  await loyaltyService.getServiceNumber({ level: 'blue', country: 'US', language: 'en-us' });
  const search = { propertyId: '1', language: 'EN-CA', channelId: 'mobile', isOverviewNeeded: false };
  await expect(getPropertySearch(search)).rejects.toThrow('The search index has failed');
  // The recorded requests are turned back into full addresses, so that queries written into the
  // path and those passed as params are compared alike.
  expect(sent.map((request) => axios.getUri(request).replace('https://www.zandoro.example', ''))).toEqual([
    '/ZORServices/loyalty/V4/member/update?language=fr-ca',
    '/ZORServices/loyalty/V4/member/update',
    '/ZORServices/loyalty/V4/member/enroll?language=en-us%26a',
    '/ZORServices/loyalty/serviceNumber?level=blue&country=US&status=&language=en-us',
    '/TQRServices/services/search/property/search?propertyId=1&language=en-ca&channelId=mobile&isOverviewNeeded=false',
  ]);
});

test('a password can not be changed yet', async () => {
  const sent = answerRequests({});
  const request = { memberIdentifier: '1', currentPassword: 'a', newPassword: 'b' };
  await expect(loyaltyService.changePassword(request)).rejects.toThrow('Change password endpoint not yet implemented.');
  // Fails without a single request, so no password leaves the app.
  expect(sent).toEqual([]);
});

test('a phone number is verified with the token of the second sign-in step', async () => {
  // Caught at axios.post itself, as the test needs the address and the options just as they were
  // passed.
  const post = jest.spyOn(axios, 'post').mockResolvedValue({ data: { oobCode: 'O' } });
  const request = { authenticatorTypes: ['oob'], oobChannels: ['sms'], phoneNumber: '+12125550100' };
  // The store's own token is 'A'. The cookie below must carry 'MFA', the one given to the call.
  store.dispatch(setCredentials({ accessToken: 'A', refreshToken: '', idToken: '', user }));
  await expect(loyaltyService.sendPhoneVerification(request, 'MFA')).resolves.toEqual({ oobCode: 'O' });
  const [address, , options] = post.mock.calls[0]!;
  expect(address).toBe('https://www.zandoro.example/ZORServices/loyalty/V3/member/mfaAssociate');
  expect(options).toMatchObject({ withCredentials: false, timeout: 30_000 });
  // The time differs with each run, so the pattern takes any digits there and fixes the rest from
  // the store's language and device.
  expect(options?.headers?.Cookie).toMatch(
    /^access_token=MFA; loglocale={"language":"fr-ca","channel":"mobile","timestamp":\d+,"seed":"device"};$/,
  );
});

test('hotels are looked up in the search index', async () => {
  // The amenities come under two names. With null in the first, 'PETS' has to be found in the
  // second.
  const distinctCollection = [
    { name: 'hotel.brand_id', values: ['TI'] },
    { name: 'hotel.searchable_amenities', values: null },
    { name: 'hotel_full_view.unique_amenity_list', values: ['PETS'] },
  ];
  const sent = answerRequests({ data: { searchProperties: { distinctCollection } } });
  // The country is sent in capitals, 'us' as 'US', and the tier points turn into a named filter,
  // as the first expected entry shows.
  await expect(getHotelCollectionDistinct({ countryCodes: ['us'], tierPoints: [7500] })).resolves.toEqual({
    brandIds: ['TI'],
    amenityCodes: ['PETS'],
  });
  await getHotelCollectionAddresses({ brandId: 'TI' });
  // An empty brandIds list wins over brandId: the third expected entry has no brand in it, while
  // the second turns 'TI' into a list.
  await getHotelCollectionAddresses({ brandId: 'TI', brandIds: [] });
  const parameters = sent.map(({ data }) => JSON.parse(data as string).variables.searchParameters as unknown);
  expect(parameters).toEqual([
    {
      language: 'en-us',
      limit: 1,
      offset: 0,
      countryCodes: ['US'],
      filters: [{ name: 'hotel.zandoro_reward_tier_points', value: 7500 }],
      distinctBy: ['hotel.brand_id', 'hotel.searchable_amenities'],
    },
    { language: 'en-us', limit: 10_000, offset: 0, brandIds: ['TI'] },
    { language: 'en-us', limit: 10_000, offset: 0 },
  ]);
});
