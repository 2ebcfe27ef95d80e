/*
 * Puts the status match card and the concierge card under one heading and gives each its press
 * handler. Both handlers take the same path: they first dispatch a button click event with the
 * texts on show, then pass an address to openLink without waiting for it. The wording comes from
 * the content prop, except for the heading, which is translated here.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { FALLBACK_MEMBER_SERVICES_PHONE_E164, useGetServiceNumber } from '@/auth/member/useGetServiceNumber';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import type { ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { settings } from '@/platform/settings/settings';
import { getHostname } from '@/platform/webView/getHostname';

import { CallConciergeCard } from './CallConciergeCard';
import type { MemberLevelsContent } from './content/memberLevelsContent';
import { createMemberLevelsButtonClickEvent } from './memberLevelsEvents';
import { StatusMatchCard } from './StatusMatchCard';

interface StatusMatchSectionProps {
  content: MemberLevelsContent;
  /**
   * Comes apart from the content because content.statusMatch.image may be a bare path on the
   * content host, which has to be resolved before it can be shown.
   */
  imageSource: ZANDImageProps['source'];
}

/** For who has a level elsewhere, and for who would rather ask. */
export function StatusMatchSection({ content, imageSource }: StatusMatchSectionProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  // Undefined until an answer has come, so callConcierge has to cope without it.
  const { data: serviceNumber } = useGetServiceNumber();
  const { title, description, ctaLabel, ctaUrl } = content.statusMatch;
  const conciergeLabel = content.callConciergeLabel;

  const openStatusMatch = () => {
    dispatchEvent(createMemberLevelsButtonClickEvent({ headerText: title, buttonText: ctaLabel, buttonUrl: ctaUrl }));
    // Editors can change ctaUrl, so the host decides and not the whole address: any page on the
    // help centre's production host is opened with the partner ID, and any other host gets no
    // options.
    const isHelpCentre = getHostname(ctaUrl) === getHostname(settings.helpCentre.production.pageUrl);
    void openLink(ctaUrl, isHelpCentre ? { partnerId: 'SALESFORCE_HELP' } : undefined);
  };
  const callConcierge = () => {
    // The number is picked at the moment of the press. A member can therefore call before the
    // number has loaded or after the request for it has failed.
    const buttonUrl = serviceNumber ?? FALLBACK_MEMBER_SERVICES_PHONE_E164;
    // This card has a single text, which serves as both header and button text in the event. The
    // event holds the bare number; "tel:" is added only for openLink.
    const button = { headerText: conciergeLabel, buttonText: conciergeLabel, buttonUrl };
    dispatchEvent(createMemberLevelsButtonClickEvent(button));
    void openLink(`tel:${buttonUrl}`);
  };
  return (
    <>
      <ZANDDivider />
      <View style={styles.section}>
        <ZANDText accessibilityRole="header" style={styles.title}>
          {t('memberLevels.sectionTitle')}
        </ZANDText>
        <StatusMatchCard
          ctaLabel={ctaLabel}
          description={description}
          imageSource={imageSource}
          onCtaPress={openStatusMatch}
          title={title}
        />
        <CallConciergeCard label={conciergeLabel} onPress={callConcierge} />
      </View>
    </>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { ...formColumn, gap: spacing.base, paddingHorizontal: spacing.base, paddingVertical: spacing.xl },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 28,
  },
});
