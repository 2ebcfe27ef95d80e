/*
 * Joins the hooks of the hub into one object for its screen. The phase comes first, from
 * useStayHubPhase, and then steers the pill, the banner, the button and the quick actions, so that
 * they all work from the same state. The Canary parameters and the dates are likewise worked out
 * once here and handed on.
 */
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import { getCanaryNavParams } from '../../shared/canary/canaryConfig';
import { useOpenHotelDetails } from '../enhance/useOpenHotelDetails';
import { useStayHubPhase } from '../phase/useStayHubPhase';
import { useQuickActions } from '../quickActions/useQuickActions';
import { useHubButton } from './useHubButton';
import { useInfoSheet } from './useInfoSheet';
import { useInStayDates } from './useInStayDates';
import { useStayBanner } from './useStayBanner';
import { useTileHandlers } from './useTileHandlers';
import { useWelcomePill } from './useWelcomePill';

/** All that the hub shows of how far its guest is with the stay. */
export function useInStayLayout(stay: Reservation, property: ReservationProperty | undefined) {
  const canaryParams = getCanaryNavParams(stay, useAppSelector(selectEnvironment));
  const state = useStayHubPhase(stay);
  const dates = useInStayDates(stay);
  // The opener stays inside this hook, for the locked key tile and the hub button; the caller gets
  // the rest of the sheet, its ref and texts included.
  const { open: openInfo, ...infoSheet } = useInfoSheet();
  const handlers = useTileHandlers({
    stay,
    canaryParams,
    propertyName: property?.propertyName ?? '',
    explainKey: () => openInfo('DIGITAL_KEY_LOCKED'),
    ...useOpenHotelDetails(stay, property),
  });
  return {
    canaryParams,
    welcomePill: useWelcomePill(state.phase, stay),
    banner: useStayBanner(state, canaryParams, dates),
    hubButton: useHubButton({ state, canaryParams, checkInDayLabel: dates.checkInDayLabel, openInfo }),
    hasChat: state.hasChat,
    isAsking: state.isAsking,
    quickActions: useQuickActions(state.phase, handlers, state),
    infoSheet,
  };
}
