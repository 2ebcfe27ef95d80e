import type { MemberProfile } from '@/auth/member/memberProfile';
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';

import { keepTyped } from '../../shared/keepTyped';
import { type RequestForm, toRequestForm } from './requestForm';
import { buildRequestMessage } from './requestMessage';

const t = createTranslate(bundledTranslations);
const address = {
  typeCode: 'Home',
  address1: '7 Elm St',
  city: 'Tampa',
  stateCode: 'FL',
  countryCode: 'US',
  zip: '33601',
};
const profile: MemberProfile = {
  firstName: 'Ada',
  lastName: 'Lovelace',
  accountNumber: '77Z',
  firstAddress: address,
  firstEmail: { email: 'ada@guests.example' },
  firstPhone: { phoneNumber: '+14075550142', typeCode: 'Home' },
};
const write = (form: RequestForm, isProduction = false) => buildRequestMessage(form, t, isProduction);
const readLine = (form: RequestForm, label: string) => {
  const lines = write(form).body.split('\n');
  return lines[lines.indexOf(label) + 1];
};

test('the letter has sixteen lines, and a reason its own', () => {
  expect(write({ ...toRequestForm(profile), reason: ' I moved.\nFar away. ' }, true)).toEqual({
    to: 'privacy@zandoro.example',
    subject: 'Account Deletion Request Mobile App',
    body: `Ada Lovelace

Address:
7 Elm St Tampa FL 33601 US

Telephone:
+14075550142

Email:
ada@guests.example

Zandoro Rewards Number:
77Z

Reason for leaving:
 I moved.
Far away. `,
  });
});

test('what isn’t known is said to be so; the number of who is signed in always is', () => {
  const { to, body } = write(toRequestForm({}, '77Z'));
  expect(to).toBe('account-deletion-test@zandoro.example');
  expect(body.split('\n').filter((_, line) => line % 3 === 0)).toEqual(['', 'US', 'N/A', 'N/A', '77Z', 'N/A']);
  const inBerlin = { ...address, address1: '', city: 'Berlin', stateCode: '', zip: '', countryCode: 'DE' };
  expect(readLine(toRequestForm({ firstAddress: inBerlin }), 'Address:')).toBe('Berlin DE');
});

test.each([
  ['+14075550142', 'US', '(407) 555-0142', '+14075550142'],
  ['+442079460958', 'GB', '020 7946 0958', '+442079460958'],
  ['+49 30 901820', 'DE', '030 901820', '+4930901820'],
  ['407-555-0142', 'US', '407-555-0142', '+14075550142'],
  ['ext. 7', 'US', 'ext. 7', '7'],
])('the telephone %s belongs to %s, shows as %s and is sent as %s', (phone, country, shown, sent) => {
  const form = toRequestForm({ firstPhone: { phoneNumber: phone } });
  expect([form.phoneCountryCode, form.phoneNumber]).toEqual([country, shown]);
  expect(readLine(form, 'Telephone:')).toBe(sent);
});

test('a number is read as one of the country that was picked for it', () => {
  const form = { ...toRequestForm(profile), phoneCountryCode: 'WX', phoneNumber: '020 7946 0958' };
  expect(readLine(form, 'Telephone:')).toBe('+442079460958');
});

test('a number without its country is one of where the member lives', () => {
  const firstAddress = { ...address, city: 'Berlin', countryCode: 'DE' };
  const form = toRequestForm({ firstAddress, firstPhone: { phoneNumber: '030 901820' } });
  expect(readLine(form, 'Telephone:')).toBe('+4930901820');
});

const inHongKong = { ...address, city: 'Kowloon', stateCode: 'HK', countryCode: 'CN' };
test.each<[string, Partial<RequestForm>, MemberProfile, Partial<RequestForm>]>([
  [
    'what was typed',
    { city: 'Miami', reason: 'Why' },
    { ...profile, lastName: 'King' },
    { city: 'Miami', reason: 'Why' },
  ],
  ['nothing that was left alone', { reason: 'Why' }, { firstAddress: inHongKong }, { city: 'Kowloon', state: 'HK' }],
  [
    'an address as it was typed, and mixes it with no other',
    { state: 'GA' },
    { ...profile, firstAddress: inHongKong },
    { ...toRequestForm(profile), state: 'GA' },
  ],
  [
    'a number with its country',
    { phoneNumber: '(212) 555-0100' },
    { firstPhone: { phoneNumber: '+442079460958' } },
    { phoneNumber: '(212) 555-0100', phoneCountryCode: 'US' },
  ],
])('a profile that is renewed leaves %s', (_name, typed, renewed, expected) => {
  const filled = toRequestForm(profile);
  const fresh = toRequestForm(renewed);
  expect(keepTyped({ ...filled, ...typed }, filled, fresh)).toEqual({ ...fresh, ...typed, ...expected });
});
