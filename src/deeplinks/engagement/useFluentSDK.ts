import { useEffect } from 'react';

import { createFluentSdkErrorEvent } from '@/analytics/events/errorEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';

import { startFluentOnce } from './fluentSDK';

function reportFailure(failure: unknown): void {
  const reason = failure instanceof Error ? failure.message : String(failure);
  dispatchEvent(createFluentSdkErrorEvent({ errorMessage: `SDK init failed: ${reason}` }));
}

/** Starts the advertising partner as soon as the company's own configuration is there; the built-in one won't do. */
export function useFluentSDK(): void {
  const { data: config, isPlaceholderData } = useGetAppConfig();
  useEffect(() => {
    if (config && !isPlaceholderData) startFluentOnce(config, reportFailure);
  }, [config, isPlaceholderData]);
}
