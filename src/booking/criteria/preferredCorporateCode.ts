import { asText } from '@/content/records';
import type { MemberPreferences } from '@/services/member/types';

/** The corporate code that a member keeps in the profile; services have spelled the field in three ways. */
export function getPreferredCorporateCode(preferences: MemberPreferences | null | undefined): string {
  const criteria = preferences?.FilterCriteria?.[0];
  const code = criteria && (criteria.CorpCode || criteria.corpCode || criteria.corporateCode);
  return asText(code)?.trim() ?? '';
}
