import { useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { startAdobeSDK } from './adobeSDK';

/** Starts the experience platform for the selected environment. */
export function useAdobeSDK(): void {
  const { adobeAppId } = useAppSelector(selectEnvironmentConfig);
  useEffect(() => startAdobeSDK(adobeAppId), [adobeAppId]);
}
