import { z } from 'zod';

import type { Translate } from '@/content/useLocale';

const TEXTS = 'enrollment.password';

export const PASSWORD_MIN_LENGTH = 8;
export const MIN_MET_CRITERIA = 3;

interface PasswordCriterion {
  id: string;
  /** Of its line in the checklist. */
  key: string;
  pattern: RegExp;
}

/** In the order shown. Other characters may be used too, but count for the length alone. */
export const PASSWORD_CRITERIAS: readonly PasswordCriterion[] = [
  { id: 'lowercase', key: `${TEXTS}.criteria.lowercase`, pattern: /[a-z]/ },
  { id: 'uppercase', key: `${TEXTS}.criteria.uppercase`, pattern: /[A-Z]/ },
  { id: 'number', key: `${TEXTS}.criteria.number`, pattern: /[0-9]/ },
  { id: 'specialChar', key: `${TEXTS}.criteria.specialChar`, pattern: /[!@#$%^&]/ },
];

export const countMetCriteria = (text: string): number =>
  PASSWORD_CRITERIAS.filter(({ pattern }) => pattern.test(text)).length;

/** A password that is being chosen. It is never trimmed. */
export const newPasswordField = (message: string) =>
  z
    .string()
    .min(PASSWORD_MIN_LENGTH, message)
    .refine((text) => countMetCriteria(text) >= MIN_MET_CRITERIA, message);

/** What is wrong with the password typed a second time, by the name of its message. */
export function findConfirmationProblem(password: string, confirmation: string) {
  if (confirmation === '') return 'confirmRequired';
  return password === confirmation ? undefined : 'mismatch';
}

/** The password of a new member, typed twice. */
export const createPasswordGroupSchema = (t: Translate) =>
  z
    .object({ password: newPasswordField(t(`${TEXTS}.errors.requirements`)), confirmPassword: z.string() })
    .superRefine(({ password, confirmPassword }, context) => {
      const isEmpty = password === '' && confirmPassword === '';
      const problem = isEmpty ? 'required' : findConfirmationProblem(password, confirmPassword);
      if (problem) {
        context.addIssue({ code: 'custom', message: t(`${TEXTS}.errors.${problem}`), path: ['confirmPassword'] });
      }
    });
