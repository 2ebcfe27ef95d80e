import { useEffect, useEffectEvent, useRef } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import {
  createEnrollmentAddAddressEvent,
  createEnrollmentFormFieldEvent,
  createEnrollmentFormStartEvent,
} from '@/analytics/events/enrollmentEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { AnalyticsEvent } from '@/analytics/types';

import { ENROLLMENT_FIELD_LABELS, type EnrollmentFormValues } from './form/enrollmentForm';

const fields = Object.keys(ENROLLMENT_FIELD_LABELS) as (keyof typeof ENROLLMENT_FIELD_LABELS)[];

const holdsValue = (value: EnrollmentFormValues[keyof EnrollmentFormValues]): boolean =>
  typeof value === 'string' ? value.trim() !== '' : value !== undefined;

/** Reports that the guest has begun, and each field once, when it has been left with something in it. */
export function useEnrollmentAnalytics({ getValues, subscribe }: UseFormReturn<EnrollmentFormValues>) {
  const hasStarted = useRef(false);
  /** Nothing is told of a form before its start. */
  const report = (event: AnalyticsEvent) => {
    if (!hasStarted.current) dispatchEvent(createEnrollmentFormStartEvent());
    hasStarted.current = true;
    dispatchEvent(event);
  };

  const follow = useEffectEvent(report);
  useEffect(() => {
    const reported = new Set<string>();
    let { addStreetAddress } = getValues();
    return subscribe({
      formState: { touchedFields: true, values: true },
      callback: ({ touchedFields = {}, values }) => {
        for (const field of fields) {
          if (reported.has(field) || !touchedFields[field] || !holdsValue(values[field])) continue;
          reported.add(field);
          follow(createEnrollmentFormFieldEvent(ENROLLMENT_FIELD_LABELS[field]));
        }
        if (values.addStreetAddress === addStreetAddress) return;
        ({ addStreetAddress } = values);
        follow(createEnrollmentAddAddressEvent(addStreetAddress));
      },
    });
  }, [getValues, subscribe]);

  return report;
}
