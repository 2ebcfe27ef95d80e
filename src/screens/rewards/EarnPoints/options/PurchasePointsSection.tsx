/*
 * Lists the earn options as cards under an optional title and handles their presses in one place.
 * A press picks the address for a member or guest, reports it to analytics and then hands it to
 * the partner sign-on. The cards receive the whole option back through their callback, so they
 * need no knowledge of events or partners.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { isLaunchableHttpsUrl } from '@/auth/links/linkSafety';
import { useAuthState } from '@/auth/useAuthState';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { extractHttpUrl } from '../../shared/blocks/partnerDeals';
import { usePartnerSSO } from '../../shared/blocks/usePartnerSSO';
import { type EarnOption, getOptionUrl } from '../content/earnOptions';
import { createEarnPointsLinkClickEvent } from '../earnPointsEvents';
import { EarnPointsIds } from '../EarnPointsIds';
import { PurchasePointsCard } from './PurchasePointsCard';

/** The ways to earn besides stays: with partners, or by buying points. */
export function PurchasePointsSection({ title, items }: { title: string; items: readonly EarnOption[] }) {
  const { t } = useLocale();
  const { isAuthenticated } = useAuthState();
  const { dispatchEvent } = useAnalytics();
  const { launchPartner } = usePartnerSSO();

  const open = (option: EarnOption) => {
    // Two forms of the address are kept: linkUrl as editors wrote it, for the event, and authUrl
    // as extracted from it, for opening.
    const linkUrl = getOptionUrl(option, isAuthenticated);
    const authUrl = extractHttpUrl(linkUrl);
    // Sent before the check below, so the report does not depend on whether the partner opens.
    dispatchEvent(
      createEarnPointsLinkClickEvent({ headerText: option.title, linkText: t('earnPoints.learnMore'), linkUrl }),
    );
    // The first test narrows the type to a real string for launchPartner. The launch is not
    // awaited, because a press handler has nothing to do afterwards.
    if (authUrl && isLaunchableHttpsUrl(authUrl)) void launchPartner({ authUrl, partnerId: option.partnerId });
  };
  // An empty title leaves out the header altogether, so no blank heading is read out or takes up
  // space.
  return (
    <View style={styles.section} testID={EarnPointsIds.purchasePointsSection}>
      {title ? (
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
      ) : null}
      {items.map((item) => (
        <PurchasePointsCard
          item={item}
          key={item.id}
          onLearnMorePress={open}
          testID={`${EarnPointsIds.purchasePointsSection}-card-${item.id}`}
        />
      ))}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { ...formColumn, paddingBottom: spacing.sm, paddingHorizontal: spacing.base, paddingTop: spacing.xl },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
    marginBottom: spacing.base,
  },
});
