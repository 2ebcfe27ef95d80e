import { settings } from '@/platform/settings/settings';

/** The loyalty service's codes in a member's profile. */
export const MemberProfileCodes = {
  /** The points balance among the currencies. */
  POINTS: 'POINTS',
  NIVARO_NIGHTS: 'NIVARO-TIER101',
  TESSARO_NIGHTS: 'TESSARO-TIER101',
  FLEX_TIER_1: 'FLEXSRB7-TIER101',
  FLEX_TIER_2: 'FLEXSRB8-TIER101',
  /** Rule and detail of the military status among the preferences. */
  MIL_CODE: 'MIL',
  MIL_DETAIL_CODE: 'MILSTAT',
  /** How the paid subscription's list codes begin. */
  ZR_CORVIA_CODE: 'ZRCORVIA',
  /** The company's two credit cards. */
  PLENOR_PREMIER: settings.premierCardType,
  PLENOR_PLUS: settings.plusCardType,
  /** Details of the communication preferences. */
  CP_ZR_MARKETING: 'CP_ZR_MARKETING',
  CP_3RD_PARTY_MARKETING: 'CP_3RD_PARTY_MARKETING',
  CP_ZR_SMS: 'CP_ZR_SMS',
  CP_LANG_PREF: 'CP_LANG_PREF',
} as const;
