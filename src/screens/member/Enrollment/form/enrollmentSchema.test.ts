/*
 * Runs the enrollment schema over whole forms and compares the one message left per field with the
 * wording of the bundled strings. A complete US form is the starting point, and each table row
 * overrides a few of its fields, so an expected `{}` means that the entire form passes. A second
 * table checks how a country's name or code is resolved and whether it leads to a question for the
 * postal code.
 */
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';

import { enrollmentFormDefaultValues, type EnrollmentFormValues } from './enrollmentForm';
import { createEnrollmentSchema } from './enrollmentSchema';
import { isPostalZipCodeCountry, resolveCountryAbbrev } from './postalCountries';

const schema = createEnrollmentSchema(createTranslate(bundledTranslations));

/**
 * Valid as it stands: a US form needs a filled postal code, not one of full length, so "3280"
 * passes, and the city may stay empty.
 */
const filled: EnrollmentFormValues = {
  ...enrollmentFormDefaultValues,
  firstName: 'Ida',
  lastName: 'Moss',
  country: 'US',
  zipCode: '3280',
  email: 'ida@guests.example',
  phoneNumber: '(407) 555-0142',
  password: 'Orchard7',
  confirmPassword: 'Orchard7',
};

/** The message that each field shows. */
function readMessages(form: object): Record<string, string> {
  // A form that passes has no `error`, which leaves an empty list and so `{}`.
  const issues = schema.safeParse(form).error?.issues ?? [];
  // `Object.fromEntries` keeps the last entry of a repeated key, so the list is turned round to
  // let the first message win. An empty first name fails both the check for text and the letter
  // pattern; "Enter Your First Name" comes first and stays.
  return Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]).toReversed());
}

// With no country chosen the code resolves to an empty text, which is not in the postal set, so
// the city is asked for and not the postal code.
test('a fresh form names at once all that it wants to know', () => {
  expect(readMessages(enrollmentFormDefaultValues)).toEqual({
    firstName: 'Enter Your First Name',
    lastName: 'Enter Your Last Name',
    email: 'The email address you entered is not valid. Please try again.',
    country: 'Country is required.',
    password: 'Please meet all password requirements',
    confirmPassword: 'Password is required',
    phoneNumber: 'Invalid phone number.',
    city: 'City is required.',
  });
});

/**
 * Ticking `addStreetAddress` makes state, first line and city compulsory. "NA" counts as a filled
 * state.
 */
const street = { addStreetAddress: true, city: 'Lyon', stateProvince: 'NA', streetAddressLine1: '3 rue Mercière' };

test.each<[Partial<Record<keyof EnrollmentFormValues, unknown>>, Record<string, string>]>([
  [{}, {}],
  [{ firstName: "Zoë-Ann d’O'Hara" }, {}],
  [{ firstName: 'Łukasz', lastName: '‘t Hart Dvořák' }, {}],
  [{ firstName: 'Zoe\u0308', lastName: '佐藤' }, {}],
  [{ firstName: 'ශ්\u200Dරී', lastName: 'देवी' }, {}],
  [{ firstName: 'Ida2' }, { firstName: 'Only letters, spaces, hyphens and apostrophes allowed' }],
  [{ firstName: '  ' }, { firstName: 'Enter Your First Name' }],
  [{ zipCode: '' }, { zipCode: 'Zip/Postal code is required.' }],
  [{ country: 'CA', zipCode: '' }, { zipCode: 'Zip/Postal code is required.' }],
  [{ country: 'GB', zipCode: '' }, {}],
  [{ country: 'MX', zipCode: '' }, {}],
  [{ country: 'DE', city: ' ' }, { city: 'City is required.' }],
  [{ country: 'DE', city: 'Köln', zipCode: '' }, {}],
  [{ ...street }, {}],
  [
    { ...street, city: '', stateProvince: ' ', streetAddressLine1: '' },
    {
      city: 'City is required.',
      stateProvince: 'State/Province is required.',
      streetAddressLine1: 'Street address line 1 is required.',
    },
  ],
  [{ phoneCountryCode: 'GB' }, { phoneNumber: 'Invalid phone number.' }],
  [{ phoneCountryCode: 'DE', phoneNumber: '030 23125042' }, {}],
  [{ phoneType: '' }, { phoneType: 'Phone type is required' }],
  [{ businessVerify: true }, { businessVerifyType: 'Customer type is required' }],
  [{ businessVerify: true, businessVerifyType: 'TA' }, {}],
  [{ businessVerifyType: 'TA' }, {}],
  // One odd value must not keep the others' messages back.
  [
    { mfaMethod: 'pigeon', businessVerifyType: '', zipCode: '' },
    { mfaMethod: 'MFA method is required', zipCode: 'Zip/Postal code is required.' },
  ],
])('a form with %j is told %j', (change, messages) => {
  expect(readMessages({ ...filled, ...change })).toEqual(messages);
});

// A value without a row comes back unchanged, "us" in small letters too; only the postal check
// raises it to capitals before looking it up.
test.each([
  ['United Kingdom', 'GB', true],
  ['Mexico', 'MX', true],
  ['UK', 'UK', true],
  ['us', 'us', true],
  ['France', 'FR', false],
  ['', '', false],
  [undefined, '', false],
])('%s is %s; asked for a postal code: %s', (country, code, isPostal) => {
  expect(resolveCountryAbbrev(country)).toBe(code);
  expect(isPostalZipCodeCountry(country)).toBe(isPostal);
});
