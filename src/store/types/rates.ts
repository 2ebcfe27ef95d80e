import type { SpecialRateType } from '@/content/constants';

/** The label kept beside each kind: `specialRate` holds the label, `specialRateType` the kind. */
export const SpecialRateNames: Readonly<Record<SpecialRateType, string>> = {
  standard: 'Standard',
  AAA: 'AAA',
  'government-per-diem': 'Government Per Diem',
  'veteran/military': 'Veteran/Military',
  senior: 'Senior',
  AARP: 'AARP',
  'corporate-code': 'Corporate Code',
  'group-code': 'Group Code',
};
