import { extractProfileData } from '@/auth/member/memberProfile';
import type { MemberAddress } from '@/services/member/types';

import { toGuestForm } from './guestRecord';

test.each([
  [{ country: 'GB', stateProvince: '' }, 'NA'],
  [{ country: 'US', stateProvince: '' }, ''],
  [{ country: 'US', stateProvince: 'FL' }, 'FL'],
  [{ stateProvince: '' }, ''],
])("a member's profile with %j goes out with the state %j", (profile, state) => {
  expect(toGuestForm(profile).stateProvince).toBe(state);
});

test('a Mexican number of former times is one of today', () => {
  const guest = toGuestForm({ phone: '+5215512345678', country: 'US' });
  expect(guest).toMatchObject({ phone: '55 1234 5678', phoneCountryCode: 'MX' });
});

test('of several addresses that of the home goes out', () => {
  const addresses = [
    { typeCode: 'Business', city: 'Reno' },
    { typeCode: 'Home', city: 'Tampa' },
  ] as MemberAddress[];
  expect(toGuestForm(extractProfileData({ addresses })).city).toBe('Tampa');
});
