import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import type { MemberProfile } from '@/auth/member/memberProfile';

import { keepTyped } from '../../shared/keepTyped';
import { createEditReports } from './editReports';
import { type RequestForm, toRequestForm } from './requestForm';

/** The form follows the profile, which may be renewed at any time; what the member has typed stays. */
export function useRequestForm(profile: MemberProfile, memberNumber: string | undefined) {
  const [first] = useState(() => toRequestForm(profile, memberNumber));
  const [reports] = useState(() => createEditReports(first));
  const filled = useRef(first);
  const form = useForm<RequestForm>({ defaultValues: first });
  const { getValues, reset, subscribe } = form;

  useEffect(() => {
    const fresh = toRequestForm(profile, memberNumber);
    const values = keepTyped(getValues(), filled.current, fresh);
    filled.current = fresh;
    reports.beginAnew(values);
    reset(values);
  }, [getValues, memberNumber, profile, reports, reset]);

  useEffect(
    () => subscribe({ formState: { values: true }, callback: ({ values }) => reports.reportEdits(values) }),
    [reports, subscribe],
  );
  return form;
}
