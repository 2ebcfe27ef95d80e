/*
 * Turns the vendor's callbacks about a room key into analytics events. Both callbacks end in one
 * report function, which remembers the keys it has seen in a ref, so repeats are dropped without a
 * render.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { createInStayDigitalRoomKeysEvent } from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import type { MobileKeyViewProps } from '@/platform/guestMessaging/types';

const successes = ['keyCreationSucceeded', 'provisioningSucceeded'];
const failures = ['keyCreationFailed', 'provisioningFailed', 'errorOccurred'];

/** Reports what comes of a key, each outcome once a visit: the vendor tells of a success in two ways. */
export function useReportKeys(): Pick<MobileKeyViewProps, 'onKeyProvisioned' | 'onEvent'> {
  const { dispatchEvent } = useAnalytics();
  const { propertyCode, confirmationNumber } =
    useRoute<RouteProp<RouteParams, typeof Screens.CanaryMobileKey>>().params;
  const reported = useRef(new Set<string>());

  const report = (key: string, outcome: { received: string } | { error: string }) => {
    if (reported.current.has(key)) return;
    // Marked before sending, so a second callback finds the key taken. A keyCreationSucceeded
    // followed by provisioningSucceeded sends one event, with the details of the first.
    reported.current.add(key);
    dispatchEvent(createInStayDigitalRoomKeysEvent({ ...outcome, siteId: propertyCode, confirmationNumber }));
  };

  return {
    onKeyProvisioned: ({ keyType, status }) => report('received', { received: keyType || status || 'provisioned' }),
    onEvent: (name, data) => {
      if (successes.includes(name)) report('received', { received: data.keyType || name });
      if (!failures.includes(name)) return;
      const error = data.message ?? data.error ?? data.description ?? name;
      // The text is part of the key: two different errors are both reported, the same one twice is
      // not.
      report(`error:${error}`, { error });
    },
  };
}
