import type { DropdownOption } from '@/components/forms/dropdown/types';
import type { Translate } from '@/content/useLocale';

/** What a new member does with the company on business, in the order offered. */
export const BUSINESS_VERIFY_VALUES = ['GMP', 'SMB', 'TA', 'TBM', 'BL'] as const;
export type BusinessVerifyType = (typeof BUSINESS_VERIFY_VALUES)[number];

const labels: Record<BusinessVerifyType, string> = {
  GMP: 'projectsAndGroups',
  SMB: 'smallOrMidSizeBusiness',
  TA: 'travelAgent',
  TBM: 'managedTravelProgram',
  BL: 'businessAndLeisureTravel',
};

/** As the loyalty service writes them. */
export const BUSINESS_VERIFY_API_VALUES: Record<BusinessVerifyType, string> = {
  GMP: 'Group & Meeting Planner',
  SMB: 'Small or Midsize Business',
  TA: 'Travel Advisor',
  TBM: 'Travel Buyer/Manager',
  BL: 'Business and Leisure',
};

export const createBusinessVerifyOptions = (t: Translate): DropdownOption[] =>
  BUSINESS_VERIFY_VALUES.map((value) => ({ label: t(`enrollment.businessVerifyType.${labels[value]}`), value }));
