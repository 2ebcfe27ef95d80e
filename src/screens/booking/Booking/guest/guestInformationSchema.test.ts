import { createTranslate } from '@/content/useLocale';
import { bundledTranslations } from '@/content/strings/bundledTranslations';

import { createGuestInformationSchema } from './guestInformationSchema';

const schema = createGuestInformationSchema(createTranslate(bundledTranslations));

const ada = {
  firstName: 'Ada',
  lastName: 'Lovelace',
  address: '12 Maple Avenue',
  city: 'Orlando',
  country: 'US',
  stateProvince: 'FL',
  zipCode: '32801',
  email: 'ada@guests.example',
  phone: '(407) 555-0123',
  phoneCountryCode: 'US',
};

const canadian = { country: 'CA', stateProvince: 'ON' };
const british = { country: 'GB', stateProvince: 'NA', zipCode: '' };

test.each<[Partial<typeof ada>, string[]]>([
  [{}, []],
  [{ zipCode: '32801-1234' }, []],
  [{ zipCode: '32801-12' }, ['Zip/Postal Code is invalid']],
  [{ zipCode: '' }, ['Zip/Postal code is required.']],
  [{ stateProvince: ' ' }, ['State/Province is required']],
  [{ ...canadian, zipCode: 'm5v 3l9' }, []],
  [{ ...canadian, zipCode: '32801' }, ['Zip/Postal Code is invalid']],
  [british, []],
  [{ country: '', stateProvince: '', zipCode: '' }, ['Country is required']],
  [{ firstName: '  ', email: '' }, ['First Name is required', 'Email Address is required']],
  [{ email: 'ada@guests', phone: '123' }, ['Email Address is invalid', 'Mobile Phone Number is invalid']],
  [{ phone: '020 7946 0958' }, ['Mobile Phone Number is invalid']],
  [{ phone: '020 7946 0958', phoneCountryCode: 'GB' }, []],
  [{ phone: '', zipCode: '1' }, ['Mobile Phone Number is required', 'Zip/Postal Code is invalid']],
])('with %j a guest reads %j', (changes, messages) => {
  const { error } = schema.safeParse({ ...ada, ...changes });
  expect((error?.issues ?? []).map(({ message }) => message)).toEqual(messages);
});
