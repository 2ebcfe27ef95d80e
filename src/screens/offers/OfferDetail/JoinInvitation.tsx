/*
 * Shows a prompt beside a button that leads to the enrolment. The editors' prompt and label win
 * unless they are blank, and then the app's translations take their place. A press reports the
 * click first and navigates afterwards, taking the promotion code along where there is one.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { PRIMARY_BUTTON_HEIGHT, ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { OfferDetailContent } from '@/navigation/offerParams';
import { useNavigateToEnrollment } from '@/screens/member/shared/useNavigateToEnrollment';

import { createOfferDetailButtonClickEvent } from './offerDetailEvents';
import { OfferDetailIds } from './OfferDetailIds';

interface JoinInvitationProps {
  content: OfferDetailContent | undefined;
  /**
   * Goes out with the click event as its header text; it isn't drawn here.
   */
  headline: string;
  promotionCode: string | null;
}

/** For guests who can't sign in yet. The enrolment remembers which offer brought them. */
export function JoinInvitation({ content, headline, promotionCode }: JoinInvitationProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const navigateToEnrollment = useNavigateToEnrollment();
  // The || also catches a label of spaces, which trims to nothing and which ?? would let through.
  const label = content?.joinNowCtaLabel?.trim() || t('offerDetail.details.joinNow');
  const join = () => {
    // The editors' address is only reported. The press leads to the app's own enrolment whatever
    // it says.
    const buttonUrl = content?.joinNowCtaUrl?.trim() ?? '';
    dispatchEvent(createOfferDetailButtonClickEvent({ headerText: headline, buttonText: label, buttonUrl }));
    // Without a code no params are passed at all, rather than params holding null.
    navigateToEnrollment(promotionCode ? { promotionTrackingCode: promotionCode } : undefined);
  };
  return (
    <View style={styles.invitation}>
      <ZANDText style={styles.prompt}>
        {content?.memberPromptText?.trim() || t('offerDetail.details.notAMember')}
      </ZANDText>
      <ZANDButton
        fullWidth={false}
        label={label}
        onPress={join}
        style={styles.button}
        testID={OfferDetailIds.offerDetailJoinNowButton}
        variant="secondary"
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  invitation: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
  prompt: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
    flexShrink: 1,
  },
  button: { minHeight: PRIMARY_BUTTON_HEIGHT },
});
