import { useEffect } from 'react';

import { startMedallia } from './medalliaSDK';

/** Starts the service that asks guests for their opinion. */
export const useMedalliaSDK = (): void => useEffect(startMedallia, []);
