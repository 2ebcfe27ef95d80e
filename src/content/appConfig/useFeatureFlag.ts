import { useAppSelector } from '@/store/hooks';
import { selectEpicFlagOverrides } from '@/store/slices/featureFlagDebugSlice';

import { EPIC_FLAG_DEFAULTS, type EpicFlagName } from '../constants';
import { useAppConfig } from './useGetAppConfig';

/** What the developer menu says, else the configuration. */
export const useFeatureFlag = (name: EpicFlagName): boolean => {
  const overrides = useAppSelector(selectEpicFlagOverrides);
  const configured = useAppConfig().epicFlags[name] ?? EPIC_FLAG_DEFAULTS[name];
  return overrides[name] ?? configured;
};
