/*
 * Holds the state of the enrollment form and checks it against the schema when a field is left.
 * Around that, effects react to what is typed: another country empties the address, country and
 * state suggest the phone's country code, and each change of values may take away messages that no
 * longer apply. The effect for the address stands before the one for the phone code, and the
 * touched marks it keeps are what the second one reads.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { useLocale } from '@/content/useLocale';
import { waitForRelease, watchMouse } from '@/platform/release/waitForRelease';
import { getHomeRegion } from '@/screens/member/shared/phone/phoneFields';

import { enrollmentFormDefaultValues, type EnrollmentFormValues } from './enrollmentForm';
import { createEnrollmentSchema } from './enrollmentSchema';

/** What no longer says where the guest lives, once the country is another. */
const emptyAddress = {
  zipCode: '',
  stateProvince: '',
  addressType: '',
  streetAddressLine1: '',
  streetAddressLine2: '',
  city: '',
};

export function useEnrollmentForm() {
  const { t } = useLocale();
  const schema = createEnrollmentSchema(t);
  const validate = zodResolver(schema);
  const enrollmentForm = useForm<EnrollmentFormValues>({
    defaultValues: enrollmentFormDefaultValues,
    mode: 'onBlur',
    // Validation starts only once `waitForRelease` has resolved, so messages appear after that and
    // not at the moment of the blur.
    resolver: async (...form) => {
      await waitForRelease();
      return validate(...form);
    },
  });
  useEffect(watchMouse, []);
  const [country, state] = useWatch({ control: enrollmentForm.control, name: ['country', 'stateProvince'] });

  // Starts as the first country, so mounting resets nothing; only a real change, such as "US" to
  // "CA", gets past the comparison below.
  const previous = useRef(country);
  const { clearErrors, getFieldState, getValues, reset, setValue, subscribe } = enrollmentForm;
  useEffect(() => {
    if (previous.current === country) return;
    previous.current = country;
    reset({ ...getValues(), ...emptyAddress }, { keepTouched: true });
  }, [country, getValues, reset]);

  // Most guests have a number of the country in which they live.
  useEffect(() => {
    // A typed number or a touched code field ends the suggestions, so the guest's own choice is
    // not overwritten.
    if (!country || getValues('phoneNumber') || getFieldState('phoneCountryCode').isTouched) return;
    setValue('phoneCountryCode', getHomeRegion(country, state));
  }, [country, getFieldState, getValues, setValue, state]);

  // A message comes when its field is left, and goes as soon as what it says is mended.
  const clearMended = useEffectEvent((errors: object, values: EnrollmentFormValues) => {
    const shown = Object.keys(errors) as (keyof EnrollmentFormValues)[];
    if (shown.length === 0) return;
    // A form that passes gives `undefined` here and thus an empty set, which clears every shown
    // message. Fields are compared by name only: going from an empty first name to "Ida2" keeps
    // the old message until the next check.
    const wrong = new Set(schema.safeParse(values).error?.issues.map(({ path }) => path[0]));
    const mended = shown.filter((field) => !wrong.has(field));
    if (mended.length > 0) clearErrors(mended);
  });
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ errors = {}, values }) => clearMended(errors, values),
      }),
    [subscribe],
  );

  return { enrollmentForm, country };
}
