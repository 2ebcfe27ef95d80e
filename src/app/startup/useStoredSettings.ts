import { useEffect } from 'react';

import { makeUuid } from '@/platform/random/random';
import { isEnvironmentConfigValid } from '@/services/environments/environmentConfig';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectEnvironment,
  selectEnvironmentConfig,
  selectUuid,
  setEnvironment,
  setUuid,
} from '@/store/slices/appSlice';

/** Names the installation once, and takes an environment's settings anew when the stored ones lack something. */
export function useStoredSettings(): void {
  const dispatch = useAppDispatch();
  const uuid = useAppSelector(selectUuid);
  const environment = useAppSelector(selectEnvironment);
  const config = useAppSelector(selectEnvironmentConfig);

  useEffect(() => {
    if (!uuid) dispatch(setUuid(makeUuid()));
  }, [dispatch, uuid]);

  useEffect(() => {
    if (environment && !isEnvironmentConfigValid(config)) dispatch(setEnvironment(environment));
  }, [config, dispatch, environment]);
}
