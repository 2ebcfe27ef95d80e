import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { useLocale } from '@/content/useLocale';
import { keepTyped } from '@/screens/member/shared/keepTyped';

import { type ProfileFormValues, toProfileForm } from './profileForm';
import { createProfileValidationSchema } from './profileSchema';

/** The form follows the profile, which may be renewed at any time; what the member has typed stays until it is saved. */
export function useProfileForm(profile: MemberProfile) {
  const { t } = useLocale();
  const stored = toProfileForm(profile);
  const filled = useRef(stored);
  const methods = useForm<ProfileFormValues>({
    defaultValues: stored,
    resolver: zodResolver(createProfileValidationSchema(t, stored)),
  });
  const { getValues, reset, subscribe, trigger } = methods;
  const { errors, isDirty } = methods.formState;

  const fill = (fresh: ProfileFormValues) => {
    const values = keepTyped(getValues(), filled.current, fresh);
    const isTyped = Object.entries(values).some(([name, value]) => value !== fresh[name as keyof ProfileFormValues]);
    filled.current = fresh;
    reset(fresh);
    if (!isTyped) return;
    reset(values, { keepDefaultValues: true });
    void trigger();
  };
  const follow = useEffectEvent((latest: MemberProfile) => fill(toProfileForm(latest)));
  useEffect(() => follow(profile), [profile]);

  // Fields depend on each other, and Save waits for all of them: each says at once what it lacks.
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ name }) => {
          if (name) void trigger();
        },
      }),
    [subscribe, trigger],
  );

  return {
    methods,
    isDirty,
    /** What keeps the form from being saved: the first message, in the order of the fields. */
    problem: Object.values(errors).find((error) => error?.message)?.message,
    getFilled: () => filled.current,
    /** What was typed into the form as it was `before` is stored: only what is typed from now on counts as a change. */
    markSaved: (typed: ProfileFormValues, before: ProfileFormValues) => fill(keepTyped(typed, before, filled.current)),
  };
}
