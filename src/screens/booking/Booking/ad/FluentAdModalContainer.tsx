/*
 * Connects a finished booking with the ad widget and shows the result in the modal. Once the modal
 * may show and there is a confirmation code, an effect asks for the advertising id, builds the
 * parameters and gives them to the widget, and from then on useFluentAdModal limits the wait. The
 * widget has to be mounted before it can be asked, so the modal is rendered, hidden, before there
 * is an ad.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { getFluentRuntimeEnv } from '@/deeplinks/engagement/fluentSDK';
import { AdWidget } from '@/platform/advertising/AdWidget';
import type { AdWidgetHandle } from '@/platform/advertising/types';
import type { BookingState } from '@/store/slices/bookingSlice';

import { FluentAdModal, FluentAdModalIds } from './FluentAdModal';
import { buildFluentParams, hasFluentThirdPartyConsent, requestFluentAdvertisingId } from './fluentParams';
import { useFluentAdModal } from './useFluentAdModal';

interface FluentAdModalContainerProps {
  /** What is being booked. */
  booking: BookingState;
  /** Empty until the hotel has answered. */
  confirmationCode: string;
}

/**
 * Read once, when the module loads. Without an id the component renders nothing, so the widget ref
 * stays empty and no order is sent.
 */
const { placementId = '' } = getFluentRuntimeEnv();

/** The advertising partner's offer to a guest who has just booked. */
export function FluentAdModalContainer({ booking, confirmationCode }: FluentAdModalContainerProps) {
  const countryCode = booking.selectedProperty?.countryCode;
  const { visible, hasAd, ...modal } = useFluentAdModal(confirmationCode, countryCode);
  const { memberProfile } = useMemberData();
  const { isAuthenticated } = useAuthState();
  const hasConsent = hasFluentThirdPartyConsent(memberProfile.preferences, isAuthenticated);
  // Without consent the order still goes out, but with no member the parameters leave out
  // everything about the guest.
  const member = hasConsent ? memberProfile : undefined;
  const widget = useRef<AdWidgetHandle>(null);
  const isAsked = useRef(false);

  /** The partner is told of an order once, however much is learned of its guest meanwhile. */
  const ask = useEffectEvent(async (guest: MemberProfile | undefined, isLatest: () => boolean) => {
    const advertisingId = await requestFluentAdvertisingId();
    // Checked after each await, as the effect may have been cleaned up meanwhile. If the member's
    // profile arrives while the permission is being asked for, this run stops here and the next
    // one sends the order with the member.
    if (!isLatest()) return;
    const order = { placementId, confirmationCode, booking, member: guest, countryCode, advertisingId };
    const parameters = await buildFluentParams(order);
    if (!isLatest() || !widget.current) return;
    // Set before the call, so a later change of member doesn't send the order again even if
    // setParameters throws.
    isAsked.current = true;
    widget.current.setParameters(parameters);
    // The time limit starts here, so the time a guest takes over the permission question doesn't
    // count.
    modal.waitForAd();
  });
  const fail = useEffectEvent((failure: unknown) =>
    modal.onFailure(`setParams failed: ${failure instanceof Error ? failure.message : String(failure)}`),
  );
  useEffect(() => {
    if (!visible || !confirmationCode || isAsked.current) return undefined;
    let isLatest = true;
    // A failure of an outdated run is dropped; otherwise it would dismiss the modal while a newer
    // run is still at work.
    ask(member, () => isLatest).catch((failure) => isLatest && fail(failure));
    return () => {
      isLatest = false;
    };
  }, [visible, confirmationCode, member]);

  const endWithAd = ({ nativeEvent }: LayoutChangeEvent) => {
    // An ad that is over leaves the wrapper with no height. Before hasAd a height of 0 is normal,
    // since the widget is still empty, and must not dismiss anything.
    if (hasAd && nativeEvent.layout.height === 0) modal.onDismiss();
  };

  if (!visible || !placementId || !AdWidget) return null;
  return (
    <FluentAdModal isReady={hasAd} onDismiss={modal.onDismiss}>
      <View onLayout={endWithAd} testID={FluentAdModalIds.widgetWrapper}>
        <AdWidget onAdShow={modal.onAdShow} ref={widget} />
      </View>
    </FluentAdModal>
  );
}
