import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { getZipMask } from '@/components/forms/masks/getZipMask';
import { matchesMask } from '@/components/forms/masks/masks';
import { getStatesByCountry } from '@/components/forms/states';
import { waitForRelease, watchMouse } from '@/platform/release/waitForRelease';
import { getHomeRegion } from '@/screens/member/shared/phone/phoneFields';
import type { GuestForm, GuestInformation } from '@/store/types/guest';

import { isGuestEmpty, toFormValues } from './guestRecord';
import { flushGuestFields, storeGuestFieldSoon } from './pendingGuestFields';

export interface GuestFormProps {
  defaultValues?: GuestInformation | null;
  /** The first name takes the focus when the form appears. */
  focusOnMount?: boolean;
  /** Shows at once what is missing. */
  validateRequiredFieldsOnMount?: boolean;
  onValidityChange?: (isValid: boolean) => void;
  /** The first field was left. */
  onFormStart?: () => void;
  /** A field was left for the first time; by its name in reports. */
  onFormField?: (name: string) => void;
}

type Schema = Parameters<typeof zodResolver<Partial<GuestForm>, unknown, Partial<GuestForm>>>[0];

type Resolver = ReturnType<typeof zodResolver<Partial<GuestForm>, unknown, Partial<GuestForm>>>;

/** Checks the whole form only when the letter that was typed has been drawn, and no message moves what is being pressed. */
const checkAfterPaint =
  (check: Resolver): Resolver =>
  async (...form) => {
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    await waitForRelease();
    return check(...form);
  };

const getReportedName = (field: keyof GuestForm): string =>
  field === 'stateProvince' ? 'State' : field.charAt(0).toUpperCase() + field.slice(1);

/** Another country has other states, and other postal codes. */
const fitToCountry = (country: string, zipCode: string) => {
  const mask = getZipMask(country);
  return {
    stateProvince: getStatesByCountry(country).length > 0 ? '' : 'NA',
    zipCode: mask !== '' && matchesMask(zipCode, mask) ? zipCode : '',
  };
};

/** A form about the guest that keeps the booking's record in step with what is typed. */
export function useGuestForm(schema: unknown, props: GuestFormProps) {
  const { defaultValues, validateRequiredFieldsOnMount = false } = props;
  const form = useForm<GuestForm>({
    defaultValues: toFormValues(defaultValues),
    mode: 'onTouched',
    resolver: checkAfterPaint(zodResolver(schema as Schema)) as never,
  });
  useEffect(watchMouse, []);
  const { control, formState, getFieldState, getValues, setValue, subscribe, trigger } = form;
  const { isValid } = formState;
  const left = useRef(new Set<keyof GuestForm>());

  const reportValidity = useEffectEvent((isNow: boolean) => props.onValidityChange?.(isNow));
  useEffect(() => reportValidity(isValid), [isValid]);

  /** Most guests have a number of the country in which they live. */
  const followHome = ({ country, stateProvince, phone }: GuestForm) => {
    if (!country || phone || getFieldState('phoneCountryCode').isTouched) return;
    setValue('phoneCountryCode', getHomeRegion(country, stateProvince));
  };

  const storeChange = useEffectEvent((field: keyof GuestForm, values: GuestForm) => {
    // Keyboards add a space to the address that they suggest; with it no confirmation would arrive.
    storeGuestFieldSoon(field, field === 'email' ? values.email.trim() : values[field]);
    // A flag that nobody has changed says where the number belongs all the same.
    if (field === 'phone') storeGuestFieldSoon('phoneCountryCode', values.phoneCountryCode);
    if (field === 'country' || field === 'stateProvince') followHome(values);
    // A list may report the choice that stood there already: the state stays with it.
    if (field !== 'country' || values.country === defaultValues?.country) return;
    const { stateProvince, zipCode } = fitToCountry(values.country, values.zipCode);
    setValue('stateProvince', stateProvince);
    setValue('zipCode', zipCode, { shouldValidate: zipCode !== values.zipCode && left.current.has('zipCode') });
    flushGuestFields(); // the screen around the form follows the country
  });
  useEffect(() => {
    const unsubscribe = subscribe({
      formState: { values: true },
      callback: ({ name, values }) => {
        if (name) storeChange(name as keyof GuestForm, values);
      },
    });
    return () => {
      unsubscribe();
      flushGuestFields();
    };
  }, [subscribe]);

  const checkAtOnce = useEffectEvent(() => {
    if (validateRequiredFieldsOnMount && !isGuestEmpty(defaultValues)) void trigger();
  });
  useEffect(() => checkAtOnce(), []);

  const phoneCountryCode = useWatch({ control, name: 'phoneCountryCode' });
  const leaveField = (field: keyof GuestForm) => {
    flushGuestFields();
    if (left.current.size === 0) props.onFormStart?.();
    if (!left.current.has(field)) props.onFormField?.(getReportedName(field));
    left.current.add(field);
  };

  /** A flag that was picked for a number to come stays. */
  const changePhoneCountry = (code: string) =>
    setValue('phoneCountryCode', code, { shouldTouch: getValues('phone') === '' });

  return { form, phoneCountryCode, changePhoneCountry, leaveField };
}
