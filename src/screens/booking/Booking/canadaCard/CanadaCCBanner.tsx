/*
 * Shows a card offer on the booking screen and reports to analytics when it is seen and when it is
 * pressed. useCanadaCCBanner decides on visibility and content; the focus of the screen only
 * matters for the report.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  CanadaCCOffer,
  CanadaCCOfferComponentDescriptions,
  createCanadaCCOfferClickDataEvent,
  createCanadaCCOfferImpressionDataEvent,
} from '@/analytics/events/cardOfferEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { PromoContentCard } from '@/components/PromoContentCard/PromoContentCard';
import { theme } from '@/components/theme/theme';
import { getCreditCardFallbackImage } from '@/components/ZANDImage/getCreditCardFallbackImage';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { useCanadaCCBanner } from './useCanadaCCBanner';

const { offerId, offerType } = CanadaCCOffer;

/** Offers the programme's Canadian credit card to guests from Canada. */
export function CanadaCCBanner() {
  const { isVisible, isCardholder, bannerContent } = useCanadaCCBanner();
  const { imageUrl, message, secondaryCopy, applyCtaUrl } = bannerContent;
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  // A banner on a screen in the background has not been seen, so it takes both.
  const isSeen = useSafeIsFocused() && isVisible;

  // As an effect event this stays out of the dependencies, so a new dispatchEvent doesn't report
  // again. Coming back to the screen does, as isSeen turns true once more.
  const reportImpression = useEffectEvent(() =>
    dispatchEvent(createCanadaCCOfferImpressionDataEvent(offerId, offerType)),
  );
  useEffect(() => {
    if (isSeen) reportImpression();
  }, [isSeen]);

  const open = () => {
    const place = CanadaCCOfferComponentDescriptions.booking;
    dispatchEvent(createCanadaCCOfferClickDataEvent(offerId, offerType, applyCtaUrl, place));
    void openLink(applyCtaUrl);
  };

  // Stands below the hooks, which have to run in the same order on every render, visible or not.
  if (!isVisible) return null;
  return (
    <View style={styles.banner} testID={BookingIds.canadaCCBanner}>
      <PromoContentCard
        fallbackSource={getCreditCardFallbackImage('CA')}
        onPress={open}
        primaryCopy={message}
        secondaryCopy={secondaryCopy}
        source={imageUrl}
        testID={isCardholder ? BookingIds.canadaCCBannerMerchandisingCta : BookingIds.canadaCCBannerApplyCta}
      />
    </View>
  );
}

const styles = StyleSheet.create({ banner: { marginHorizontal: theme.spacing.md } });
