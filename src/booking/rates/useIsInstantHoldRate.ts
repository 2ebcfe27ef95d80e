import { useFeatureFlag } from '@/content/appConfig/useFeatureFlag';

import { isInstantHold } from './ratePlanKinds';

/** A room at such a rate is held for some hours, without a card. */
export function useIsInstantHoldRate(ratePlanCode?: string): boolean {
  const isEnabled = useFeatureFlag('instantHoldEnabled');
  return isEnabled && isInstantHold(ratePlanCode);
}
