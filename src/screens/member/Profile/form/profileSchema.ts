import { z } from 'zod';

import { emailField } from '@/components/forms/schemaFields';
import type { Translate } from '@/content/useLocale';
import { isValidPhone } from '@/screens/member/shared/phone/phoneFields';

import { hasAddressContent, isAddressChanged, type ProfileFormValues } from './profileForm';

type Problems = { [Field in keyof ProfileFormValues]?: string | false };

const findPhoneProblem = (form: ProfileFormValues) => {
  if (form.phoneNumber.trim() === '') return 'phoneRequired';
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
    addressLine1: !form.addressLine1.trim() && 'addressLine1Required',
    city: !form.city.trim() && 'cityRequired',
    zipCode: !form.zipCode.trim() && 'zipCodeRequired',
  };
}

export function createProfileValidationSchema(t: Translate, stored: ProfileFormValues) {
  const getText = (name: string) => t(`profile.validation.${name}`);
  return z
    .object({
      email: emailField(getText('emailRequired'), getText('emailInvalid')),
      phoneNumber: z.string(),
      phoneCountryCode: z.string(),
      phoneType: z.string(),
      birthdayMonth: z.string(),
      birthdayDay: z.string(),
      birthdayYear: z.string(),
      addressType: z.string(),
      addressLine1: z.string(),
      addressLine2: z.string(),
      city: z.string(),
      country: z.string(),
      state: z.string(),
      zipCode: z.string(),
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
