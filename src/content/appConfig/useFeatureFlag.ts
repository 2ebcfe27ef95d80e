/*
 * Settles an epic flag by asking three places in turn: the overrides in the store, the
 * configuration from context, then the built-in defaults.
 */
import { useAppSelector } from '@/store/hooks';
import { selectEpicFlagOverrides } from '@/store/slices/featureFlagDebugSlice';

import { EPIC_FLAG_DEFAULTS, type EpicFlagName } from '../constants';
import type { AppConfig } from './types';
import { useAppConfig } from './useGetAppConfig';

export const getConfiguredFlag = ({ epicFlags }: AppConfig, name: EpicFlagName): boolean =>
  epicFlags[name] ?? EPIC_FLAG_DEFAULTS[name];

/** What the developer menu says, else the configuration. */
export const useFeatureFlag = (name: EpicFlagName): boolean => {
  const overrides = useAppSelector(selectEpicFlagOverrides);
  const configured = getConfiguredFlag(useAppConfig(), name);
  // `??` rather than `||`, so that an override of false beats a configured true.
  return overrides[name] ?? configured;
};
