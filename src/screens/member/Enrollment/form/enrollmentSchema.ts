import { z } from 'zod';

import { getZipMask } from '@/components/forms/masks/getZipMask';
import { emailField } from '@/components/forms/schemaFields';
import type { Translate } from '@/content/useLocale';
import { createPasswordGroupSchema } from '@/screens/member/shared/password/passwordCriteria';
import { isValidPhone } from '@/screens/member/shared/phone/phoneFields';

import { BUSINESS_VERIFY_VALUES } from './customerTypes';
import { type EnrollmentFormValues, MFA_METHODS, type MfaMethod } from './enrollmentForm';
import { isPostalZipCodeCountry, resolveCountryAbbrev } from './postalCountries';

// A wrong type would keep the rules between fields from running, and with them their messages. So a field that the
// form can't leave with one takes whatever it gets, and says by a rule of its own what it misses.

const FORM = 'enrollment.form';
const PHONE_TYPES = ['Mobile', 'Home', 'Work'];

/** The letters of every script, with their marks and with what joins them in some. Phones write 't Hart as ‘t Hart. */
const NAME_PATTERN = /^[\p{L}\p{M}\p{Join_Control}'‘’\s-]+$/u;

const isFilled = (text: string): boolean => text.trim() !== '';

const nameField = (missing: string, invalid: string) =>
  z.string().refine(isFilled, missing).regex(NAME_PATTERN, invalid);

export const createBaseEnrollmentSchema = (t: Translate) =>
  z.object({
    firstName: nameField(t(`${FORM}.firstNameError`), t(`${FORM}.invalidName`)),
    lastName: nameField(t(`${FORM}.lastNameError`), t(`${FORM}.invalidName`)),
    email: emailField(t(`${FORM}.emailError`), t(`${FORM}.emailError`)),
    country: z.string().min(1, t(`${FORM}.countryError`)),
  });

export const createPhoneNumberSchema = (t: Translate) =>
  z
    .object({
      phoneNumber: z.string(),
      phoneCountryCode: z.string().length(2),
      phoneType: z.string().refine((type) => PHONE_TYPES.includes(type), t(`${FORM}.phoneTypeRequired`)),
    })
    .refine(isValidPhone, { message: t(`${FORM}.phoneNumberError`), path: ['phoneNumber'] });

export const zipCodeSchema = z.object({ zipCode: z.string() });

export const createBusinessVerifySchema = (t: Translate) =>
  z
    .object({
      businessVerify: z.boolean(),
      businessVerifyType: z.enum(BUSINESS_VERIFY_VALUES).optional().catch(undefined),
    })
    .refine(({ businessVerify, businessVerifyType }) => !businessVerify || businessVerifyType, {
      message: t('enrollment.businessVerifyTypeError'),
      path: ['businessVerifyType'],
    });

const streetFields = ['stateProvince', 'streetAddressLine1', 'city'] as const;

/** The address, as far as the guest wants to give it. */
export const createStateProvinceSchema = (t: Translate) =>
  z
    .object({
      addStreetAddress: z.boolean(),
      addressType: z.string(),
      stateProvince: z.string(),
      streetAddressLine1: z.string(),
      streetAddressLine2: z.string(),
      city: z.string(),
    })
    .superRefine((address, context) => {
      if (!address.addStreetAddress) return;
      for (const field of streetFields.filter((name) => !isFilled(address[name]))) {
        context.addIssue({ code: 'custom', message: t(`${FORM}.${field}Error`), path: [field] });
      }
    });

export const createMfaMethodSchema = (t: Translate) =>
  z.object({
    mfaMethod: z.custom<MfaMethod>((method) => MFA_METHODS.includes(method as MfaMethod), {
      abort: false,
      message: t('enrollment.accountVerify.mfaMethodRequired'),
    }),
  });

/** Which of both places the country wants to know, if it is missing. */
function findMissingPlace({ country, zipCode, city }: Pick<EnrollmentFormValues, 'country' | 'zipCode' | 'city'>) {
  if (!isPostalZipCodeCountry(country)) return isFilled(city) ? undefined : 'city';
  return getZipMask(resolveCountryAbbrev(country)) !== '' && !isFilled(zipCode) ? 'zipCode' : undefined;
}

/** Of several messages for a field its first one shows. */
export const createEnrollmentSchema = (t: Translate) =>
  createBaseEnrollmentSchema(t)
    .and(createPasswordGroupSchema(t))
    .and(createPhoneNumberSchema(t))
    .and(zipCodeSchema)
    .and(createBusinessVerifySchema(t))
    .and(createStateProvinceSchema(t))
    .and(createMfaMethodSchema(t))
    .superRefine((form, context) => {
      const field = findMissingPlace(form);
      if (field) context.addIssue({ code: 'custom', message: t(`${FORM}.${field}Error`), path: [field] });
    });
