import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { useCredentials } from '@/auth/useCredentials';
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useLocale } from '@/content/useLocale';

import {
  changePasswordDefaultValues,
  type ChangePasswordFormValues,
  createChangePasswordSchema,
} from './changePasswordForm';
import { useChangePassword } from './useChangePassword';

export function usePasswordEditor() {
  const { t } = useLocale();
  const memberNumber = useCredentials().user?.membership_number;
  const goBack = useGoBack();
  const { changePassword, isLoading, error, reset } = useChangePassword();
  const isSending = useRef(false); // a second press may come before the next render
  const form = useForm<ChangePasswordFormValues>({
    defaultValues: changePasswordDefaultValues,
    resolver: zodResolver(createChangePasswordSchema(t)),
  });
  const { control, handleSubmit, subscribe } = form;
  const values = { ...changePasswordDefaultValues, ...useWatch({ control }) };
  const { currentPassword, newPassword, confirmNewPassword } = values;

  const forgetFailure = useEffectEvent(() => {
    if (error) reset();
  });
  useEffect(() => subscribe({ formState: { values: true }, callback: () => forgetFailure() }), [subscribe]);

  const submit = (typed: ChangePasswordFormValues) => {
    if (isSending.current) return;
    isSending.current = true;
    const request = { memberIdentifier: memberNumber, ...typed };
    changePassword(request, {
      onSuccess: goBack,
      onSettled: () => {
        isSending.current = false;
      },
    });
  };

  return {
    form,
    values,
    hasMismatch: newPassword !== '' && confirmNewPassword !== '' && newPassword !== confirmNewPassword,
    hasFailed: error !== null,
    canSave: currentPassword !== '' && newPassword !== '' && confirmNewPassword !== '' && !isLoading,
    save: () => {
      Keyboard.dismiss(); // on a small phone it would cover what comes of it
      void handleSubmit(submit)();
    },
  };
}
