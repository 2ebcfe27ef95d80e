import type { IconKey } from '@/components/icons/iconList';

export interface OnboardingBenefit {
  id: string;
  icon: IconKey;
  labelKey: string;
}

/** What the app does for a guest in the hotel, in the order in which the cards come. */
export const ONBOARDING_BENEFITS: readonly OnboardingBenefit[] = [
  { id: 'mobilePhone', icon: 'mobilePhone', labelKey: 'onboarding.checkInOnPhone' },
  { id: 'digitalKey', icon: 'digitalKey', labelKey: 'onboarding.useDigitalKey' },
  { id: 'bookARide', icon: 'bookARide', labelKey: 'onboarding.bookARide' },
  { id: 'cutlery', icon: 'cutlery', labelKey: 'onboarding.dining' },
];
