import type { MemberAddress, MemberEmail, MemberPhone, MemberPreference } from '../member/types';

export interface PoliciesRequest {
  /** Which texts, such as "zandoro:mobile/legal/enrollment-consent". */
  tag: string;
  language?: string;
  /** Callers choose the country's texts themselves; only the local hotel company does it for them. */
  country?: string;
}

export interface MemberEnrollRequest {
  accountTypeCode: string;
  firstName: string;
  lastName: string;
  enrollmentLocation: string;
  enrollmentSourceCode: string;
  enrollmentDeviceTypeCode: string;
  addresses: Partial<MemberAddress>[];
  emails: MemberEmail[];
  phones: MemberPhone[];
  preferences: MemberPreference[];
  challengeType: string;
  type: string;
  name: string;
  nickName: string;
  password: string;
  userMetadata: { ledraStatus: string; prefLang: string };
  userName: string;
  enrollmentCode?: string;
  promotionCode?: string;
}

/** With the first three the member confirms the phone number. A refusal may come with a success status. */
export interface MemberEnrollResponse {
  mfaToken?: string;
  oobCode?: string;
  authenticatorId?: string;
  success?: boolean;
  message?: string;
  accountNumber?: string;
  oktaId?: string;
}
