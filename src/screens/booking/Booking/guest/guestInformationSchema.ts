import { z } from 'zod';

import { getZipMask } from '@/components/forms/masks/getZipMask';
import { matchesMask } from '@/components/forms/masks/masks';
import { emailField, optionalTextField, requiredTextField } from '@/components/forms/schemaFields';
import { getStatesByCountry } from '@/components/forms/states';
import type { Translate } from '@/content/useLocale';
import { isValidPhone } from '@/screens/member/shared/phone/phoneFields';

const VALIDATION = 'book.booking.guestInformationForm.validation';

const createMessages = (t: Translate) => ({
  require: (label: string) => t(`${VALIDATION}.required`, { field: t(`book.booking.${label}Placeholder`) }),
  refuse: (label: string) => t(`${VALIDATION}.invalid`, { field: t(`book.booking.${label}Placeholder`) }),
});

const createContactFields = (t: Translate) => {
  const { require, refuse } = createMessages(t);
  return {
    firstName: requiredTextField(require('firstName')),
    lastName: requiredTextField(require('lastName')),
    phone: requiredTextField(require('phone')),
    phoneCountryCode: optionalTextField(),
    checkPhone: ({ phone, phoneCountryCode }: { phone: string; phoneCountryCode: string }) =>
      phone && !isValidPhone({ phoneNumber: phone, phoneCountryCode }) ? refuse('phone') : undefined,
  };
};

/** What a hold asks for: whom to expect, and how to reach them. */
export function createHoldSchema(t: Translate) {
  const { checkPhone, ...fields } = createContactFields(t);
  return z.object(fields).superRefine((guest, context) => {
    const message = checkPhone(guest);
    if (message) context.addIssue({ code: 'custom', message, path: ['phone'] });
  });
}

/** What a booking asks for. The country decides whether there must be a state, and what a postal code looks like. */
export function createGuestInformationSchema(t: Translate) {
  const { require, refuse } = createMessages(t);
  const { checkPhone, ...contact } = createContactFields(t);
  const fields = {
    ...contact,
    address: requiredTextField(require('address')),
    city: requiredTextField(require('city')),
    country: requiredTextField(require('country')),
    stateProvince: optionalTextField(),
    zipCode: optionalTextField(),
    email: emailField(require('email'), refuse('email')),
  };
  const checkZipCode = (zipCode: string, country: string) => {
    const mask = getZipMask(country);
    if (mask === '') return undefined;
    if (!zipCode) return t('enrollment.form.zipCodeError');
    return matchesMask(zipCode, mask) ? undefined : refuse('zipCode');
  };
  return z.object(fields).superRefine((guest, context) => {
    const { country, stateProvince, zipCode } = guest;
    const isStateMissing = !stateProvince && getStatesByCountry(country).length > 0;
    const messages = {
      stateProvince: isStateMissing ? require('stateProvince') : undefined,
      zipCode: checkZipCode(zipCode, country),
      phone: checkPhone(guest),
    };
    for (const [field, message] of Object.entries(messages)) {
      if (message) context.addIssue({ code: 'custom', message, path: [field] });
    }
  });
}
