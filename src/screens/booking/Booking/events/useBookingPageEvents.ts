import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { useAppSelector } from '@/store/hooks';
import { selectBookingScreenState } from '@/store/slices/bookingSlice';

import { useBookingAnalytics } from './useBookingAnalytics';

/** Reports the page once its hotel is there, and once that more guests come than an award night covers. */
export function useBookingPageEvents() {
  const analytics = useBookingAnalytics();
  const booking = useAppSelector(selectBookingScreenState);
  const [openedAt] = useState(Date.now);
  const isReady = useSafeIsFocused() && booking.selectedProperty !== null;
  const guests = booking.adults + booking.children + booking.additionalGuestsCount;
  const hasAlert = (booking.selectedRate?.qualifiedPoints ?? 0) > 0 && guests > 2;

  const reported = useRef({ page: false, alert: false });
  const reportPage = useEffectEvent(() => {
    if (reported.current.page) return;
    reported.current.page = true;
    analytics.dispatchBookingPageLoadEvents(Date.now() - openedAt);
    analytics.dispatchBnplStatus();
  });
  const reportAlert = useEffectEvent(() => {
    if (reported.current.alert) return;
    reported.current.alert = true;
    analytics.dispatchAlert();
  });
  useEffect(() => {
    if (isReady) reportPage();
  }, [isReady]);
  useEffect(() => {
    if (hasAlert) reportAlert();
  }, [hasAlert]);
}

const DEPTHS = [25, 50, 75, 90];

/** Tells once for each depth, in percent of the page, that the guest has come so far; anew with each visit. */
export function useReportScrollDepth() {
  const { dispatchScrollDepth } = useBookingAnalytics();
  const reported = useRef(0);
  useFocusEffect(
    useCallback(() => {
      reported.current = 0;
    }, []),
  );
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const room = contentSize.height - layoutMeasurement.height;
    const depth = room > 0 ? Math.round((contentOffset.y / room) * 100) : 0;
    const reached = DEPTHS.filter((step) => step <= depth);
    for (const step of reached.slice(reported.current)) dispatchScrollDepth(step);
    reported.current = Math.max(reported.current, reached.length);
  };
}
