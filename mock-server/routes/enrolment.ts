/*
 * Builds the record of a new member from either the app's form or the guest of a booking, and
 * enrols the member for the form. Rows get ids by their position: addresses from 7001, phones from
 * 7201, preferences from 9101. Both ways start at the same numbers, so these ids are unique only
 * within one member.
 */
import type { Company } from '../company';
import { readRows, readText, type Fields } from '../request';
import { makeServiceError } from '../serviceErrors';
import type { Address, Email, Newcomer, Phone, Preference } from '../world/members';
import type { Guest } from '../world/reservations';

/** How guests join the programme: with the app's form, or with a booking. What they tell is kept as they tell it. */

const readNewcomer = (fields: Fields): Newcomer => ({
  firstName: readText(fields, 'firstName'),
  lastName: readText(fields, 'lastName'),
  addresses: readRows<Address>(fields, 'addresses').map((row, index) => ({ ...row, memberAddressId: 7001 + index })),
  phones: readRows<Phone>(fields, 'phones').map((row, index) => ({ ...row, memberPhoneId: 7201 + index })),
  preferences: readRows<Preference>(fields, 'preferences').map((row, index) => ({
    ...row,
    memberPreferenceId: 9101 + index,
  })),
  enrolment: {
    enrollmentCode: readText(fields, 'enrollmentCode'),
    enrollmentLocation: readText(fields, 'enrollmentLocation'),
    enrollmentSourceCode: readText(fields, 'enrollmentSourceCode'),
    enrollmentDeviceTypeCode: readText(fields, 'enrollmentDeviceTypeCode'),
    promotionCode: readText(fields, 'promotionCode'),
  },
});

/** An address belongs to one member. */
export function enrolMember(fields: Fields, { state }: Company) {
  // Without any row, first is undefined, and the spread in the next line turns it into an empty
  // object to read from.
  const [first] = readRows<Partial<Email>>(fields, 'emails');
  // A plain email field wins over the first row of emails; further rows are not read.
  const email = readText(fields, 'email') || readText({ ...first }, 'email');
  // The only test of form is the "@", which an empty email fails too.
  if (!email.includes('@')) return makeServiceError('0001');
  // This must come before enrol, which is called without a further look for the same email.
  if (state.findMemberByEmail(email)) return makeServiceError('0001', 'This email address is already in use.');
  const member = state.enrol(email, readNewcomer(fields));
  // The identifiers are all built from the member's number, so the same member would get the same
  // ones: number 123 gives "mfa-123" and "sms|123".
  return {
    success: true,
    message: 'Welcome to Zandoro Rewards.',
    accountNumber: member.number,
    oktaId: `local|${member.number}`,
    mfaToken: `mfa-${member.number}`,
    oobCode: `oob-${member.number}`,
    authenticatorId: `sms|${member.number}`,
  };
}

/** Whoever joins with a booking lives where the booking says. */
export const describeBooker = (guest: Guest): Newcomer => ({
  firstName: guest.firstName,
  lastName: guest.lastName,
  addresses: [
    {
      memberAddressId: 7001,
      typeCode: 'Home',
      address1: guest.address,
      address2: '',
      city: guest.city,
      stateCode: guest.state,
      countryCode: guest.country,
      zip: guest.postalCode,
      order: 0,
    },
  ],
  phones: [{ memberPhoneId: 7201, typeCode: 'Mobile', phoneNumber: guest.phone, order: 0 }],
});
