import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { dispatchEvent } from '@/analytics/useAnalytics';

import { createProfileFormFieldEvent, createProfileFormStartEvent } from '../profileEvents';
import type { ProfileFormValues } from './profileForm';

/** The names of fields in reports. The country can't be changed here, and the flag belongs to the number. */
const labels: { readonly [Field in keyof ProfileFormValues]?: string } = {
  email: 'Email',
  phoneNumber: 'Phone',
  phoneType: 'Phone Type',
  birthdayMonth: 'Birthday',
  birthdayDay: 'Birthday',
  birthdayYear: 'Birthday',
  addressType: 'Address Type',
  addressLine1: 'Address Line 1',
  addressLine2: 'Address Line 2',
  city: 'City',
  state: 'State',
  zipCode: 'Zip Code',
};

/** Until then the form may still be filled. */
const SETTLING_MS = 800;

/** Reports that the member has begun to edit, and each field's first change. What a renewed profile brings is no edit. */
export function useProfileAnalytics({ getValues, subscribe }: UseFormReturn<ProfileFormValues>) {
  useEffect(() => {
    let first: ProfileFormValues | undefined;
    const reported = new Set<string>();
    const timer = setTimeout(() => {
      first = getValues();
    }, SETTLING_MS);

    const report = (field: keyof ProfileFormValues, values: ProfileFormValues) => {
      const label = labels[field];
      if (!label || !first || values[field] === first[field] || reported.has(label)) return;
      if (reported.size === 0) dispatchEvent(createProfileFormStartEvent());
      reported.add(label);
      dispatchEvent(createProfileFormFieldEvent(label));
    };
    const unsubscribe = subscribe({
      formState: { values: true },
      callback: ({ name, values }) => {
        if (name) report(name as keyof ProfileFormValues, values);
      },
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [getValues, subscribe]);
}
