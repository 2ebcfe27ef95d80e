import {
  createDeleteAccountFormFieldEvent,
  createDeleteAccountFormStartEvent,
} from '@/analytics/events/deleteAccountEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';

import type { RequestForm } from './requestForm';

/** The fields whose edits are reported, in this order, and their names in reports. */
const DELETE_ACCOUNT_FIELD_DISPLAY_NAMES = {
  addressType: 'Address Type',
  addressLine1: 'Address',
  addressLine2: 'Address 2',
  city: 'City',
  state: 'State/Province',
  zipCode: 'ZIP/Postal Code',
  phoneCountryCode: 'Phone Country Code',
  phoneNumber: 'Phone Number',
  phoneType: 'Phone Type',
  reason: 'Reason',
} as const satisfies Partial<Record<keyof RequestForm, string>>;

const DELETE_ACCOUNT_TRACKED_FIELD_NAMES = Object.keys(
  DELETE_ACCOUNT_FIELD_DISPLAY_NAMES,
) as (keyof typeof DELETE_ACCOUNT_FIELD_DISPLAY_NAMES)[];

/** Reports that the member has begun to edit the form, and then each field once, until the profile fills it anew. */
export function createEditReports(filled: RequestForm) {
  let baseline = filled;
  const reported = new Set<string>();
  return {
    beginAnew(form: RequestForm) {
      baseline = form;
      reported.clear();
    },
    reportEdits(form: RequestForm) {
      for (const field of DELETE_ACCOUNT_TRACKED_FIELD_NAMES) {
        if (form[field] === baseline[field] || reported.has(field)) continue;
        if (reported.size === 0) dispatchEvent(createDeleteAccountFormStartEvent());
        reported.add(field);
        dispatchEvent(createDeleteAccountFormFieldEvent(DELETE_ACCOUNT_FIELD_DISPLAY_NAMES[field]));
      }
    },
  };
}
