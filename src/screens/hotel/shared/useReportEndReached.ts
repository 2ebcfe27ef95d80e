import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { createPropertyOverviewLinkClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';

const NEARLY = 20;

/** Tells analytics once that the guest has read to the end; again when the screen has put another list in its place. */
export function useReportEndReached(target: string, linkText: string, list = 'the only one') {
  const { dispatchEvent } = useAnalytics();
  const reported = useRef('');
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    const isAtEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - NEARLY;
    if (!isAtEnd || reported.current === list) return;
    reported.current = list;
    dispatchEvent(createPropertyOverviewLinkClickDataEvent(null, target, linkText, 'Property Details Page'));
  };
}
