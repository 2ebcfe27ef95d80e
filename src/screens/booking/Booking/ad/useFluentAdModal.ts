/*
 * Decides whether the ad modal may show for a booking and ends it when no ad comes. The caller
 * reports that the partner was asked through waitForAd and passes the widget's answers to
 * onAdShow; both steer one timer. Each way of closing ends in onDismiss, which records the
 * confirmation code in the store, so visible turns false and stays so for that code.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { createFluentSdkErrorEvent } from '@/analytics/events/errorEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { AppConfig } from '@/content/appConfig/types';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { isFluentInitialized } from '@/deeplinks/engagement/fluentSDK';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  markFluentAdDismissed,
  selectFluentAdSuppressedByRoute,
  selectFluentDismissedConfirmations,
} from '@/store/slices/bookingSlice';

import { isCountryEligibleForFluent } from './fluentParams';

const NO_AD_LIMIT_MS = 10_000;

/**
 * All three must hold: the feature flag, an initialized SDK and an eligible country of the hotel.
 */
const isOffered = ({ featureFlags, fluent }: AppConfig, countryCode?: string) =>
  featureFlags.enableFluent &&
  isFluentInitialized() &&
  isCountryEligibleForFluent(countryCode, fluent.eligibleCountries);

/** Whether the partner's ad shows after a booking, and when it goes: with the first press, and by itself without an ad. */
export function useFluentAdModal(confirmationCode: string, propertyCountryCode?: string) {
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  const isSuppressed = useAppSelector(selectFluentAdSuppressedByRoute);
  const isEligible = isOffered(useAppConfig(), propertyCountryCode);
  const dismissed = useAppSelector(selectFluentDismissedConfirmations).includes(confirmationCode);
  const [hasAd, setHasAd] = useState(false);
  /** Counts how often the partner was given its time; 0 while nobody waits for it. */
  const [wait, setWait] = useState(0);
  const visible = isEligible && !isSuppressed && !dismissed;

  const onDismiss = () => dispatch(markFluentAdDismissed(confirmationCode));
  // Sends the error event and then dismisses, so a failure costs the guest nothing but the ad.
  const onFailure = (errorMessage: string) => {
    dispatchEvent(createFluentSdkErrorEvent({ errorMessage }));
    onDismiss();
  };
  // Counting up, rather than setting a flag, changes the effect's dependency even during a wait:
  // from 1 to 2 the old timer is cleared and a full 10 seconds begin again.
  const waitForAd = () => setWait((count) => count + 1);

  const giveUp = useEffectEvent(() => onFailure('Ad loading failed or no ads available'));
  useEffect(() => {
    // No timer runs before the partner is asked, after an ad has come, or once the modal is
    // dismissed, so a dismissed ad isn't reported as failed.
    if (wait === 0 || !visible) return undefined;
    const timer = setTimeout(() => giveUp(), NO_AD_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [wait, visible]);

  return {
    visible,
    hasAd,
    onDismiss,
    onFailure,
    /** The partner has been asked. It may never answer. */
    waitForAd,
    onAdShow: (isShown: boolean) => {
      // "No ad" isn't final: it renews the limit, and an ad arriving within it is still shown.
      if (!isShown) {
        waitForAd();
        return;
      }
      setHasAd(true);
      // Back to 0 clears the timer, so an ad on show isn't closed by the limit.
      setWait(0);
    },
  };
}
