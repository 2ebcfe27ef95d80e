import { z } from 'zod';

import type { Translate } from '@/content/useLocale';

import { findConfirmationProblem, newPasswordField } from '../shared/password/passwordCriteria';

export interface ChangePasswordFormValues {
  currentPassword: string;
  newPassword: string;
  confirmNewPassword: string;
}

export const changePasswordDefaultValues: ChangePasswordFormValues = {
  currentPassword: '',
  newPassword: '',
  confirmNewPassword: '',
};

export function createChangePasswordSchema(t: Translate) {
  const getText = (name: string) => t(`changePassword.errors.${name}`);
  return z
    .object({
      currentPassword: z.string().min(1, getText('currentPasswordRequired')),
      newPassword: newPasswordField(getText('requirements')),
      confirmNewPassword: z.string(),
    })
    .superRefine(({ newPassword, confirmNewPassword }, context) => {
      const problem = findConfirmationProblem(newPassword, confirmNewPassword);
      if (problem) context.addIssue({ code: 'custom', message: getText(problem), path: ['confirmNewPassword'] });
    });
}
