/*
 * Takes an offer, writes down the booking as it stands and opens the application page with it.
 * Fields still waiting to be stored are flushed first, then the handoff is built, then the cookies
 * for the page's address are set, and the navigation comes last. A guest passes through the cookie
 * step too, which clears what an earlier member left. A member whose session no longer yields
 * tokens is sent to sign in instead.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useCredentials } from '@/auth/useCredentials';
import { hasCredentials } from '@/auth/useAuthState';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import type { BarclaysApplyWebViewParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import { makeUuid } from '@/platform/random/random';
import { useAppStore } from '@/store/hooks';
import { clearPendingDestination } from '@/store/slices/deeplinkSlice';
import type { RootState } from '@/store/store';

import { flushGuestFields } from '../../guest/pendingGuestFields';
import type { CardOffer } from '../cardOffer';
import { buildBarclaysBridgeHandoff, buildBarclaysBridgeUrl } from './barclaysBridge';
import { injectAuthenticatedBridgeCookies } from './injectAuthenticatedBridgeCookies';

/**
 * The mapping and the address are split off because the handoff carries them under the applied
 * names; the rest of the offer is passed on as it is.
 */
function describeApplication(
  { mapping, barclaysUrl, ...offer }: CardOffer,
  state: RootState,
): BarclaysApplyWebViewParams {
  const { app, auth, booking } = state;
  const { guestInformation, additionalGuests, selectedProperty } = booking;
  // Made once for both the address and the handoff, which must agree.
  const stateId = makeUuid();
  const brand = selectedProperty?.brand ?? '';
  // isAuthenticated says that credentials are stored, not that the session still serves. The
  // cookie step finds that out later.
  const handoff = buildBarclaysBridgeHandoff({
    ...offer,
    stateId,
    guestInformation,
    additionalGuests,
    isAuthenticated: hasCredentials(auth),
    locale: app.language,
    brandId: brand,
    appliedCardCpcCode: mapping.cardCpcCode ?? '',
    appliedCardKind: mapping.isDebitCard ? 'debit' : 'credit',
    appliedOfferType: mapping.cardTitleText ?? '',
    appliedOfferUrl: barclaysUrl,
  });
  const environmentEndpoint = app.environmentConfig.endpoint;
  return { bridgeUrl: buildBarclaysBridgeUrl({ environmentEndpoint, stateId, brand }), stateId, handoff };
}

/** Opens the page on which a card is applied for. The booking waits below it. */
export function useStartCardApplication() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const store = useAppStore();
  const { signIn } = useCredentials();
  const { showErrorToast } = useToast();
  // A ref changes at once, without a render, so a second press right after the first already sees
  // it.
  const isStarting = useRef(false);

  const open = (params: BarclaysApplyWebViewParams, isKnown: boolean) => {
    if (!navigation.isFocused()) return; // the guest has gone on meanwhile
    // For a guest isKnown is false as well, and that is fine. Just the pairing of a stored member
    // with no tokens leads on to the sign-in.
    if (isKnown || !params.handoff.isAuthenticated) {
      navigation.navigate(Screens.BarclaysApplyWebView, params);
      return;
    }
    store.dispatch(clearPendingDestination()); // a link that still waits for a sign-in would end the booking
    void signIn(); // the session has run out: the page would know nobody
  };

  return async (offer: CardOffer) => {
    // Without an endpoint no address can be built, so the press does nothing.
    if (isStarting.current || !store.getState().app.environmentConfig.endpoint) return;
    isStarting.current = true;
    // Must come before the store is read, or the last letters typed would be missing from the
    // handoff.
    flushGuestFields();
    const params = describeApplication(offer, store.getState());
    // The failure handler is the second argument of then, so it answers for the cookies and not
    // for an error thrown by open.
    await injectAuthenticatedBridgeCookies(params.bridgeUrl).then(
      (isKnown) => open(params, isKnown),
      () => showErrorToast(t('common.unknownError')),
    );
    // Reached after a cookie failure too, since that has been handled above, so the guest can try
    // again.
    isStarting.current = false;
  };
}
