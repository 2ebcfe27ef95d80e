/*
 * Shows the offer from a hotel's content as a panel with a title, a description and, if its link
 * can be resolved, a way to open it. The outer component decides whether the offer runs and mounts
 * the inner one only then. The inner one reports that the offer was seen, and reports each press
 * before it opens the link.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  createPropertyOverviewOfferClickDataEvent,
  createPropertyOverviewOfferImpressionDataEvent,
} from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import type { HighUpOfferDetails } from '@/content/fetchers/properties';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { isOfferRunning, resolveOfferLink } from './highUpOffer';
import { useOpenPromotion } from './useOpenPromotion';

/** The offer that a hotel's own content carries, while it runs. */
export const PropertyHighUpOffer = ({ highUpOffer }: { highUpOffer?: HighUpOfferDetails | null }) =>
  highUpOffer && isOfferRunning(highUpOffer) ? <Offer {...highUpOffer} /> : null;

/**
 * A component of its own, so that its hooks, and with them the impression event, run only for an
 * offer that is shown. The default for ctaUrl keeps the address in the click event a string when
 * the offer has none.
 */
function Offer({ offerId, offerType, title, description, ctaUrl = '', ctaLabel }: HighUpOfferDetails) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const openPromotion = useOpenPromotion();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  // A path such as /deals becomes an address on the configured endpoint. When nothing can be
  // resolved the link isn't drawn, but the title and the description stay.
  const address = resolveOfferLink(ctaUrl, endpoint);
  // Depends on the offer's id and type, so a render with only a new text or a new link doesn't
  // count as another impression.
  useEffect(() => {
    dispatchEvent(createPropertyOverviewOfferImpressionDataEvent(offerId, offerType));
  }, [dispatchEvent, offerId, offerType]);

  const open = (target: string) => {
    // Reports the link as the content holds it, such as /deals, while the resolved address is the
    // one opened.
    dispatchEvent(createPropertyOverviewOfferClickDataEvent(offerId, offerType, ctaUrl));
    openPromotion(target);
  };
  return (
    <View
      accessibilityLabel={title}
      accessibilityRole="summary"
      style={styles.panel}
      testID={PropertyOverviewIds.highUpOfferContainer}
    >
      <ZANDText style={styles.title} testID={PropertyOverviewIds.highUpOfferTitle}>
        {title}
      </ZANDText>
      <ZANDText style={styles.description} testID={PropertyOverviewIds.highUpOfferDescription}>
        {description}
      </ZANDText>
      {address && (
        <ZANDTextLink
          accessibilityRole="link"
          containerStyle={styles.link}
          label={ctaLabel || t('book.propertyOverview.highUpOffer.learnMore')}
          onPress={() => open(address)}
          testID={PropertyOverviewIds.highUpOfferCta}
          textColor={color.foreground.brand.linkInverted}
        />
      )}
    </View>
  );
}

/**
 * The component above uses these constants only when it renders, which is after the whole module
 * has been evaluated, so they may stand below it.
 */
const { color, cornerRadius, spacing, typography } = theme;
const INK = color.foreground.default.primaryInverted;

const styles = StyleSheet.create({
  panel: {
    backgroundColor: color.background.brand.strong2,
    borderRadius: cornerRadius.md,
    gap: spacing.sm,
    padding: spacing.base,
  },
  title: { ...typography.text.headingTight, color: INK },
  description: { color: INK, ...typography.text.note },
  // Tall enough for a finger, without more room around the text.
  link: { alignSelf: 'flex-start', marginVertical: -spacing.sm, minHeight: 44 },
});
