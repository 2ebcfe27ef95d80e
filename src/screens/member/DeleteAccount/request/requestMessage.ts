import type { Translate } from '@/content/useLocale';
import { toE164 } from '@/screens/member/shared/phone/phoneFields';
import type { MemberMessage } from '@/services/loyaltyService';

import type { RequestForm } from './requestForm';

const TEXTS = 'account.deleteAccountScreen';

const writeAddress = (form: RequestForm): string =>
  [form.addressLine1, form.addressLine2, form.city, form.state, form.zipCode, form.country].filter(Boolean).join(' ');

/** "+4930123456", or the bare digits of what is no number of the country. */
const writePhone = (form: RequestForm): string => toE164(form) || form.phoneNumber.replaceAll(/\D/g, '');

/** The letter to member services, who read it and delete the account. */
export function buildRequestMessage(form: RequestForm, t: Translate, isProduction: boolean): MemberMessage {
  const sections = [
    ['bodyLabelAddress', writeAddress(form)],
    ['bodyLabelTelephone', writePhone(form)],
    ['bodyLabelEmail', form.email],
    ['bodyLabelMemberNumber', form.memberNumber],
    ['bodyLabelReason', form.reason],
  ] as const;
  const lines = sections.flatMap(([label, text]) => [
    '',
    t(`${TEXTS}.${label}`),
    text || t(`${TEXTS}.bodyNotAvailable`),
  ]);
  return {
    to: t(`${TEXTS}.${isProduction ? 'recipientProd' : 'recipientRqa'}`),
    subject: t(`${TEXTS}.emailSubject`),
    body: [form.memberName, ...lines].join('\n'),
  };
}
