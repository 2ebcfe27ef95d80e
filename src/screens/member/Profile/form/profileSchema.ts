import { z } from 'zod';

import { emailField, optionalTextField } from '@/components/forms/schemaFields';
import type { Translate } from '@/content/useLocale';
import { isValidPhone } from '@/screens/member/shared/phone/phoneFields';

import { hasAddressContent, isAddressChanged, type ProfileFormValues } from './profileForm';

type Problems = { [Field in keyof ProfileFormValues]?: string | false };

const findPhoneProblem = (form: ProfileFormValues) => {
  if (!form.phoneNumber) return 'phoneRequired';
  return !isValidPhone(form) && 'phoneInvalid';
};

/** A birthday is told as a whole or not at all. */
function findBirthdayProblems({ birthdayMonth, birthdayDay, birthdayYear }: ProfileFormValues): Problems {
  if (!birthdayMonth && !birthdayDay && !birthdayYear) return {};
  return {
    birthdayMonth: !birthdayMonth && 'birthdayIncomplete',
    birthdayDay: !birthdayDay && 'birthdayIncomplete',
    birthdayYear: !birthdayYear && 'birthdayIncomplete',
  };
}

/**
 * An address can be changed, but not taken back: who has one is told so at its empty fields. Who has joined with a city or a
 * postal code alone needs no whole address to change something else.
 */
function findAddressProblems(form: ProfileFormValues, stored: ProfileFormValues): Problems {
  if (!isAddressChanged(form, stored) || !(hasAddressContent(form) || hasAddressContent(stored))) return {};
  return {
    addressLine1: !form.addressLine1 && 'addressLine1Required',
    city: !form.city && 'cityRequired',
    zipCode: !form.zipCode && 'zipCodeRequired',
  };
}

export function createProfileValidationSchema(t: Translate, stored: ProfileFormValues) {
  const text = optionalTextField();
  const getText = (name: string) => t(`profile.validation.${name}`);
  return z
    .object({
      email: emailField(getText('emailRequired'), getText('emailInvalid')),
      phoneNumber: text,
      phoneCountryCode: text,
      phoneType: text,
      birthdayMonth: text,
      birthdayDay: text,
      birthdayYear: text,
      addressType: text,
      addressLine1: text,
      addressLine2: text,
      city: text,
      country: text,
      state: text,
      zipCode: text,
    })
    .superRefine((form, context) => {
      const problems = {
        phoneNumber: findPhoneProblem(form),
        ...findBirthdayProblems(form),
        ...findAddressProblems(form, stored),
      };
      for (const [field, name] of Object.entries(problems)) {
        if (name) context.addIssue({ code: 'custom', message: getText(name), path: [field] });
      }
    });
}
