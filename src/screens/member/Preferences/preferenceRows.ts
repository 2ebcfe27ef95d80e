import type { MemberPreference } from '@/services/member/types';

/** Each choice that stands in the member's record as a row of its own, with the group to which a new row belongs. */
const groups = {
  CP_ZR_MARKETING: 'CP',
  CP_3RD_PARTY_MARKETING: 'CP',
  CP_ZR_SMS: 'CP',
  CP_LANG_PREF: 'CP',
  BUSTRAVTYPE: 'BUSTRAV',
  BRAND_PREF_TYPE: 'BRAND_PREF',
} as const;

export type PreferenceCode = keyof typeof groups;
type Rows = readonly MemberPreference[] | null | undefined;

const findRows = (rows: Rows, code: PreferenceCode): MemberPreference[] =>
  (rows ?? []).filter(({ preferenceRuleDetailCode }) => preferenceRuleDetailCode === code);

/** What the member has chosen; "" without a row. */
export const readPreference = (rows: Rows, code: PreferenceCode): string => findRows(rows, code)[0]?.value ?? '';

/** Should the record hold a consent twice, the one that is given counts: it is the one to be withdrawn. */
export const hasConsented = (rows: Rows, code: PreferenceCode): boolean =>
  findRows(rows, code).some(({ value }) => value === 'true');

/** The rows that bring these choices into the record. Whoever has a row keeps it, and rows that say the same agree. */
export const buildPreferenceRows = (rows: Rows, choices: Partial<Record<PreferenceCode, string>>): MemberPreference[] =>
  Object.entries(choices).flatMap(([name, value]) => {
    const code = name as PreferenceCode;
    const own = findRows(rows, code);
    if (own.length > 0) return own.map((row) => ({ ...row, value }));
    return [{ memberPreferenceId: null, preferenceRuleCode: groups[code], preferenceRuleDetailCode: code, value }];
  });
