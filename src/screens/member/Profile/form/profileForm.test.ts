import type { MemberProfile } from '@/auth/member/memberProfile';
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';
import type { MemberAddress } from '@/services/member/types';

import { buildSavePayload, type PhoneChangeData } from './buildSavePayload';
import { type ProfileFormValues, toProfileForm } from './profileForm';
import { createProfileValidationSchema } from './profileSchema';

const address = {
  memberAddressId: 7,
  typeCode: 'Home',
  address1: '7 Elm St',
  city: 'Tampa',
  stateCode: 'FL',
  countryCode: 'US',
  zip: '33601',
  order: 3,
};
const smsRow = { memberPreferenceId: 5, preferenceRuleCode: 'CP', preferenceRuleDetailCode: 'CP_ZR_SMS' };
const ada: MemberProfile = {
  accountNumber: '77Z',
  firstName: 'Ada',
  lastName: 'Lovelace',
  birthDate: '1985-03-03T00:00:00',
  firstAddress: address,
  firstEmail: { memberEmailId: 8, email: 'ada@guests.example', typeCode: 'Business', order: 2 },
  firstPhone: { memberPhoneId: 9, phoneNumber: '+14075550142', typeCode: 'Mobile' },
  preferences: [{ ...smsRow, value: 'true' }],
};
const british: MemberProfile = { ...ada, firstAddress: { ...address, countryCode: 'GB', stateCode: '' } };
const joined: MemberProfile = {
  ...ada,
  firstAddress: { typeCode: 'Home', address1: '', city: 'Berlin', stateCode: '', countryCode: 'DE', zip: '' },
};

const t = createTranslate(bundledTranslations);
const findProblems = (member: MemberProfile, typed: Partial<ProfileFormValues>) => {
  const filled = toProfileForm(member);
  const { error } = createProfileValidationSchema(t, filled).safeParse({ ...filled, ...typed });
  return (error?.issues ?? []).map(({ message, path }) => `${path.join()}: ${message}`);
};
const build = (typed: Partial<ProfileFormValues>, profile = ada, phoneToOptOut = '') => {
  const filled = toProfileForm(profile);
  return buildSavePayload({ values: { ...filled, ...typed }, filled, profile, phoneToOptOut });
};

const noAddress = { addressLine1: '', addressLine2: '', city: '', state: '', zipCode: '' };

test.each<[string, MemberProfile, Partial<ProfileFormValues>, string[]]>([
  ['nothing', ada, {}, []],
  [
    'no e-mail, and a number too short',
    ada,
    { email: ' ', phoneNumber: '555 01' },
    ['email: Email is required', 'phoneNumber: Phone number is invalid'],
  ],
  ['no number', ada, { phoneNumber: ' ' }, ['phoneNumber: Phone number is required']],
  ['a number of Toronto under the flag of the USA', ada, { phoneNumber: '(416) 555-0134' }, []],
  [
    'a month alone',
    { ...ada, birthDate: '' },
    { birthdayMonth: '5' },
    ['birthdayDay: Complete the birthday', 'birthdayYear: Complete the birthday'],
  ],
  [
    'a postal code alone',
    { ...ada, firstAddress: undefined },
    { zipCode: '33601' },
    ['addressLine1: Address Line 1 is required', 'city: City is required'],
  ],
  ['nothing, without an address', { ...ada, firstAddress: undefined }, {}, []],
  ['an e-mail, having joined with a city alone', joined, { email: 'ada@guests.example' }, []],
  [
    'a street, having joined with a city alone',
    joined,
    { addressLine1: 'Elmstr. 7' },
    ['zipCode: ZIP/Postal Code is required'],
  ],
  [
    'the stored address taken away',
    british,
    noAddress,
    ['addressLine1: Address Line 1 is required', 'city: City is required', 'zipCode: ZIP/Postal Code is required'],
  ],
])('a member who has typed %s', (_name, member, typed, problems) => {
  expect(findProblems(member, typed)).toEqual(problems);
});

test.each([
  ['+14075550142', 'US', '(407) 555-0142', 'US'],
  ['+442079460958', 'US', '020 7946 0958', 'GB'],
  ['2079460958', 'GB', '020 7946 0958', 'GB'],
  ['4075550142', 'US', '(407) 555-0142', 'US'],
  ['+5215512345678', 'MX', '55 1234 5678', 'MX'],
])(
  'the stored number %s of a member in %s shows as %s (%s), is valid and unchanged',
  (phoneNumber, country, shown, flag) => {
    const member = { ...ada, firstPhone: { phoneNumber }, firstAddress: { ...address, countryCode: country } };
    expect(toProfileForm(member)).toMatchObject({ phoneNumber: shown, phoneCountryCode: flag });
    expect(findProblems(member, {})).toEqual([]);
    expect(build({}, member).phoneChangeData).toBeNull();
  },
);

const optOut = [{ ...smsRow, value: 'false' }];
const unchanged = {
  memberIdentifier: '77Z',
  firstName: 'Ada',
  lastName: 'Lovelace',
  updateCustomer: true,
  updateAddress: false,
  updateAlias: false,
  updatePreferences: false,
  updateEmail: true,
  updatePhone: false,
  emails: [ada.firstEmail],
  birthDate: '1985-03-03',
};

test('a member who changes nothing sends what is stored', () => {
  expect(build({})).toEqual({ payload: unchanged, phoneChangeData: null, hasProfileChanges: false });
});

const move = (change: Partial<MemberAddress>) => ({
  updateAddress: true,
  addresses: [{ ...address, address2: '', ...change }],
});
const call = (change: Partial<PhoneChangeData>): [object, PhoneChangeData] => [
  { updatePreferences: true, preferences: optOut },
  { phoneNumber: '+14075550142', typeCode: 'Mobile', memberPhoneId: 9, ...change },
];

/** What a member may type into each field, and what is sent of it. */
const changes: { [Field in keyof ProfileFormValues]: [typed: string, payload: object, phone?: PhoneChangeData] } = {
  email: ['king@guests.example', { emails: [{ ...ada.firstEmail, email: 'king@guests.example' }] }],
  phoneNumber: ['(407) 555-0199', ...call({ phoneNumber: '+14075550199' })],
  phoneCountryCode: ['GB', ...call({ phoneNumber: '+444075550142' })],
  phoneType: ['Work', ...call({ typeCode: 'Work' })],
  birthdayMonth: ['12', { birthDate: '1985-12-03' }],
  birthdayDay: ['14', { birthDate: '1985-03-14' }],
  birthdayYear: ['1986', { birthDate: '1986-03-03' }],
  addressType: ['Business', move({ typeCode: 'Business' })],
  addressLine1: ['8 Elm St', move({ address1: '8 Elm St' })],
  addressLine2: ['Flat 2', move({ address2: 'Flat 2' })],
  city: ['Miami', move({ city: 'Miami' })],
  country: ['PR', move({ countryCode: 'PR' })],
  state: ['GA', move({ stateCode: 'GA' })],
  zipCode: ['33602', move({ zip: '33602' })],
};

test.each(Object.entries(changes))(
  'a member who changes %s sends that and no more',
  (field, [typed, payload, phone]) => {
    expect(build({ [field]: typed })).toEqual({
      payload: { ...unchanged, ...payload },
      phoneChangeData: phone ?? null,
      hasProfileChanges: true,
    });
  },
);

test('only who gets text messages is taken off their list, also later on', () => {
  const silent = { ...ada, preferences: [{ ...smsRow, value: 'false' }] };
  expect(build({ phoneNumber: '(407) 555-0199' }, silent)).toMatchObject({
    hasProfileChanges: false,
    payload: { updatePreferences: false },
  });
  expect(build({}, ada, '+14075550142')).toMatchObject({ phoneChangeData: null, payload: { preferences: optOut } });
  expect(build({}, ada, '+14075550199').payload.updatePreferences).toBe(false);
});

test('what was left alone stays as it has become elsewhere, and no address is made of two', () => {
  const filled = toProfileForm(ada);
  const firstEmail = { ...ada.firstEmail, email: 'king@guests.example' };
  const firstAddress = { ...address, address1: '1 Main St', city: 'Reno', stateCode: 'NV', zip: '89501' };
  const profile = { ...ada, firstEmail, firstAddress, birthDate: '1986-04-04' };
  const send = (typed: Partial<ProfileFormValues>) =>
    buildSavePayload({ values: { ...filled, ...typed }, filled, profile, phoneToOptOut: '' }).payload;
  const elsewhere = { ...unchanged, emails: [firstEmail], birthDate: '1986-04-04' };
  expect(send({ city: 'Miami' })).toEqual({ ...elsewhere, ...move({ city: 'Miami' }) });
  expect(send({ birthdayDay: '14' })).toEqual({ ...elsewhere, birthDate: '1985-03-14' });
});
