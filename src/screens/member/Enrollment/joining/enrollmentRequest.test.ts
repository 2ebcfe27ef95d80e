/*
 * Checks the way from ticked consent boxes and form values to the request for the loyalty service.
 * The consent helpers are tried by themselves first; then `write` sends a form through them and
 * the mapper together. One test pins the complete request down to the order of its keys, and the
 * last one looks only at the parts that a guest's choices change.
 */
import type { LegalCopyItem } from '@/content/types';

import { extractOptInType, resolvePersonalInformationProtectionOptIn } from '../consents/optIns';
import { enrollmentFormDefaultValues, type EnrollmentFormValues } from '../form/enrollmentForm';
import { mapEnrollmentFormToRequest } from './enrollmentRequest';

/**
 * A ticked, optional policy unless told otherwise; rows that need an unticked one spread it and
 * override `checkboxStatus`.
 */
const ticked = (id: string, name = '', description = '', makeItRequired = false): LegalCopyItem => ({
  id: { html: id },
  name: { html: name },
  description: { html: description },
  makeItRequired,
  checkboxStatus: true,
});

// The rows cover wording found in the id, the name or the description, also through tags and
// `&nbsp;`. The SMS row mentions email in its description and must still agree to SMS alone, and
// the required terms agree to nothing although they name both channels.
test.each<[LegalCopyItem, string[]]>([
  [ticked('email zandoro rewards', 'Neues', 'Punkte und Stufe'), ['email', 'zandoroRewards']],
  [ticked('email about my stay'), ['aboutMyStay']],
  [ticked('communication-2', 'E-Mails: About <b>my stay</b>'), ['aboutMyStay']],
  [ticked('communication-3', 'Email me brand&nbsp;offers'), ['brandOffers']],
  [ticked('sms', 'SMS', 'Oder lieber per Email?'), ['sms']],
  [ticked('communication-4', 'Stay in touch', 'We send you an email a month.'), ['email']],
  [ticked('terms', 'Terms', 'We email and text message you about changes.', true), []],
  [{ ...ticked('email'), checkboxStatus: false }, []],
])('%j agrees to %j and nothing else', (policy, agreed) => {
  const optIns = extractOptInType([policy]);
  // Keeps the names whose flag is true, in the key order of the opt-ins, so the expected lists
  // have to follow that order.
  expect(Object.entries(optIns).flatMap(([name, isAgreed]) => (isAgreed ? [name] : []))).toEqual(agreed);
});

test('whoever must agree to have personal information protected has agreed to that', () => {
  const policy = ticked('pip', 'Protection of Personal <i>Information</i>', '', true);
  expect(resolvePersonalInformationProtectionOptIn([ticked('email'), policy])).toBe(true);
  expect(resolvePersonalInformationProtectionOptIn([{ ...policy, checkboxStatus: false }])).toBe(false);
});

/**
 * The blanks are deliberate: those around names and email must vanish from the request, those
 * around the password must survive. The hyphen in the postal code must go as well, giving
 * "328011234".
 */
const form: EnrollmentFormValues = {
  ...enrollmentFormDefaultValues,
  firstName: ' Ida ',
  lastName: 'Moss ',
  country: 'US',
  zipCode: '32801-1234',
  email: ' ida@guests.example ',
  phoneNumber: '(407) 555-0142',
  password: ' Orchard7 ',
};
const write = (change: Partial<EnrollmentFormValues> = {}, boxes: LegalCopyItem[] = []) =>
  mapEnrollmentFormToRequest({ ...form, ...change }, extractOptInType(boxes), 'en-US');

/**
 * Four of the five expected rows share the rule code "CP", hence the default; the business row
 * passes its own.
 */
const preference = (preferenceRuleDetailCode: string, value: string, preferenceRuleCode = 'CP') => ({
  preferenceRuleCode,
  preferenceRuleDetailCode,
  value,
});

test('a new member is told of as the loyalty service reads it, and in its order', () => {
  const request = write({}, [ticked('email')]);
  const expected = {
    accountTypeCode: 'MBR',
    firstName: 'Ida',
    lastName: 'Moss',
    enrollmentLocation: '',
    enrollmentSourceCode: 'IPRO',
    enrollmentDeviceTypeCode: 'Web',
    addresses: [
      {
        address1: '',
        address2: '',
        city: '',
        stateCode: '',
        zip: '328011234',
        typeCode: 'Home',
        countryCode: 'US',
        order: 0,
        validated: true,
      },
    ],
    emails: [{ email: 'ida@guests.example', typeCode: 'Home', order: 1 }],
    phones: [{ phoneNumber: '+14075550142', typeCode: 'Mobile' }],
    preferences: [
      preference('CP_ZR_MARKETING', 'true'),
      preference('CP_3RD_PARTY_MARKETING', 'false'),
      preference('CP_ZR_SMS', 'false'),
      preference('CP_LANG_PREF', 'en-us'),
      preference('BUSTRAVTYPE', '', 'BUSTRAV'),
    ],
    challengeType: 'phone',
    type: 'sms',
    name: 'Ida Moss',
    nickName: 'Ida',
    password: ' Orchard7 ',
    userMetadata: { ledraStatus: 'active', prefLang: 'en-us' },
    userName: 'ida@guests.example.',
  };
  // Compared as text because `toEqual` ignores the order of keys. Moving a property in the mapper,
  // even within an address, makes this fail.
  expect(JSON.stringify(request)).toBe(JSON.stringify(expected));
});

test('what the guest has chosen is told, and what was taken back is not', () => {
  const chosen = {
    businessVerify: true,
    businessVerifyType: 'TA',
    phoneType: 'Work',
    addressType: 'business',
  } as const;
  // The phone's country code decides, not the country of residence: the form still says "US", yet
  // the number gets +49 and loses its leading 0. Key 4 picks the last preference row.
  expect(write({ ...chosen, phoneNumber: '030 23125042', phoneCountryCode: 'DE' })).toMatchObject({
    addresses: [{ typeCode: 'Business' }],
    phones: [{ phoneNumber: '+493023125042', typeCode: 'Work' }],
    preferences: { 4: { value: 'Travel Advisor' } },
  });
  // `businessVerifyType` is still "TA" here; the unticked box alone must empty the value.
  expect(write({ ...chosen, businessVerify: false, addressType: 'other' })).toMatchObject({
    addresses: [{ typeCode: 'Home' }],
    preferences: { 4: { value: '' } },
  });
});
