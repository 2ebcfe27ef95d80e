/*
 * Decides between the dates of the stay and the check-out section, and returns the props together
 * with their kind, so that a caller who tests the kind gets the matching props. getKind makes the
 * choice from the phase, the loading flag and the check-out slug; the hook then fills in the
 * labels and the presses that lead to the Canary screens.
 */
import { useNavigation } from '@react-navigation/native';

import {
  createInStayButtonClickEvent,
  inStayAnalyticsHeaders,
  inStayAnalyticsUrls,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { Screens } from '@/navigation/screens';

import type { getCanaryNavParams } from '../../shared/canary/canaryConfig';
import type { CheckInOutDisplayProps } from '../banner/CheckInOutDisplay';
import type { CheckoutSectionProps } from '../banner/CheckoutSection';
import type { StayHubPhaseState } from '../phase/types';
import type { useInStayDates } from './useInStayDates';

type Banner = { kind: 'dates'; props: CheckInOutDisplayProps } | { kind: 'checkout'; props: CheckoutSectionProps };

/** Where the check-out can't be shown, or isn't known yet, guests who are leaving see nothing. */
function getKind({ phase, loading, checkOutSlug }: StayHubPhaseState): Banner['kind'] | undefined {
  if (phase !== 'CHECKOUT' && phase !== 'CHECKOUT_COMPLETE') return 'dates';
  // CHECKOUT with a slug gives 'checkout' once loading is false; without the slug it gives
  // undefined. CHECKOUT_COMPLETE needs no slug, but it too waits until loading is false.
  return !loading && (phase === 'CHECKOUT_COMPLETE' || checkOutSlug) ? 'checkout' : undefined;
}

/** The days of the stay; on the last one the check-out. */
export function useStayBanner(
  state: StayHubPhaseState,
  canaryParams: ReturnType<typeof getCanaryNavParams>,
  { checkInFormatted, checkOutFormatted, checkoutDayLabel }: ReturnType<typeof useInStayDates>,
): Banner | undefined {
  const { dispatchEvent } = useAnalytics();
  const navigation = useNavigation();
  const { phase, checkOutSlug } = state;

  // Takes the slug as an argument, so that it is a string here and not null: the press is handed
  // out only where checkOutSlug is set.
  const checkOut = (slug: string) => {
    dispatchEvent(
      createInStayButtonClickEvent({
        headerText: inStayAnalyticsHeaders.mobileCheckout,
        buttonText: checkoutDayLabel,
        buttonUrl: inStayAnalyticsUrls.mobileCheckout,
      }),
    );
    navigation.navigate(Screens.CanaryCheckOut, { hotelSlug: canaryParams.hotelSlug, checkOutSlug: slug });
  };

  const kind = getKind(state);
  if (kind === 'dates') return { kind, props: { checkInValue: checkInFormatted, checkOutValue: checkOutFormatted } };
  return (
    kind && {
      kind,
      props: {
        checkoutTime: checkoutDayLabel,
        isCompleted: phase === 'CHECKOUT_COMPLETE',
        onCheckoutPress: checkOutSlug ? () => checkOut(checkOutSlug) : undefined,
        showLateCheckout: phase === 'CHECKOUT' && state.hasChat,
        onLateCheckoutPress: () => navigation.navigate(Screens.CanaryChat, canaryParams),
      },
    }
  );
}
