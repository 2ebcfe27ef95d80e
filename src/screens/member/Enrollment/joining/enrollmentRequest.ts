/*
 * Turns the finished form, the consents and the app's language into the enrollment request. Texts
 * are trimmed, the postal code is reduced to letters and digits, and the phone number is brought
 * into international form. The small writers each build one part, and the exported mapper joins
 * them with the fixed values. Nothing is validated here, so the form is expected to have passed
 * its schema before.
 */
import type { MemberEnrollRequest } from '@/services/enrollment/types';
import type { MemberAddress, MemberPhone, MemberPreference } from '@/services/member/types';
import { toE164 } from '@/screens/member/shared/phone/phoneFields';

import type { EnrollmentOptInType } from '../consents/optIns';
import { BUSINESS_VERIFY_API_VALUES } from '../form/customerTypes';
import type { EnrollmentFormValues } from '../form/enrollmentForm';

/** "+14075550142". A text that is no number stays as it was typed. */
export const formatPhoneE164 = (phoneNumber: string, phoneCountryCode: string): string =>
  toE164({ phoneNumber, phoneCountryCode }) || phoneNumber.trim();

/** The service knows two kinds of address. Whatever is no business is a home. */
const writeAddress = (form: EnrollmentFormValues): Partial<MemberAddress> & { validated: boolean } => ({
  address1: form.streetAddressLine1.trim(),
  address2: form.streetAddressLine2.trim(),
  city: form.city.trim(),
  stateCode: form.stateProvince.trim(),
  zip: form.zipCode.replaceAll(/[^\dA-Za-z]/g, ''),
  typeCode: form.addressType === 'business' ? 'Business' : 'Home',
  countryCode: form.country,
  order: 0,
  validated: true,
});

/**
 * The country of residence steps in only when the phone's own code is empty.
 */
const writePhone = ({ phoneNumber, phoneCountryCode, country, phoneType }: EnrollmentFormValues): MemberPhone => ({
  phoneNumber: formatPhoneE164(phoneNumber, phoneCountryCode || country),
  typeCode: phoneType,
});

/**
 * Each row is written even when the guest agreed to nothing, as "false" or an empty text. The
 * order of the rows is part of the tested result, with the business type at index 4.
 */
function writePreferences(form: EnrollmentFormValues, optIns: EnrollmentOptInType, language: string) {
  // A type chosen before the business box was unticked stays in the form, so the box is asked
  // first. Ticked with "TA" the row says "Travel Advisor"; unticked it is empty.
  const type = form.businessVerify && form.businessVerifyType;
  const rows: [rule: string, detail: string, value: string][] = [
    ['CP', 'CP_ZR_MARKETING', String(optIns.email)],
    ['CP', 'CP_3RD_PARTY_MARKETING', String(optIns.brandOffers)],
    ['CP', 'CP_ZR_SMS', String(optIns.sms)],
    ['CP', 'CP_LANG_PREF', language],
    ['BUSTRAV', 'BUSTRAVTYPE', type ? BUSINESS_VERIFY_API_VALUES[type] : ''],
  ];
  return rows.map(([preferenceRuleCode, preferenceRuleDetailCode, value]): MemberPreference => ({
    preferenceRuleCode,
    preferenceRuleDetailCode,
    value,
  }));
}

/** What the loyalty service is told of a new member. */
export function mapEnrollmentFormToRequest(
  form: EnrollmentFormValues,
  optIns: EnrollmentOptInType,
  appLanguage: string,
): MemberEnrollRequest {
  // Trimmed once, since each is used in more than one place: " Ida " and "Moss " give the name
  // "Ida Moss" and the nickname "Ida", and the email also forms the user name.
  const [firstName, lastName, email] = [form.firstName.trim(), form.lastName.trim(), form.email.trim()];
  // "en-US" becomes "en-us", for both the language preference and the account's metadata.
  const language = appLanguage.toLowerCase();
  // Keep the order of these properties: the test compares the request as JSON text.
  return {
    accountTypeCode: 'MBR',
    firstName,
    lastName,
    enrollmentLocation: '',
    enrollmentSourceCode: 'IPRO',
    enrollmentDeviceTypeCode: 'Web',
    addresses: [writeAddress(form)],
    emails: [{ email, typeCode: 'Home', order: 1 }],
    phones: [writePhone(form)],
    preferences: writePreferences(form, optIns, language),
    challengeType: 'phone',
    type: 'sms',
    name: `${firstName} ${lastName}`,
    nickName: firstName,
    password: form.password, // a blank at its end belongs to it
    userMetadata: { ledraStatus: 'active', prefLang: language },
    userName: `${email}.`, // the identity provider's own name for the account
  };
}
