import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useScrollDepth } from '@/analytics/useScrollDepth';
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

export function useReportScrollDepth() {
  const { dispatchScrollDepth } = useBookingAnalytics();
  return useScrollDepth(dispatchScrollDepth, useSafeIsFocused()).handleScroll;
}
