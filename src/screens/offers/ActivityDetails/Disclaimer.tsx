/*
 * Shows two paragraphs of explanation and a sentence that ends in, or runs on after, a link to the
 * terms. The sentence is put together from a prefix, the link's text and a suffix, so that
 * translators can place the link where their grammar wants it.
 */
import { StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ActivityDetailsIds } from './ActivityDetailsIds';

const texts = 'activityDetails.disclaimer';

/** Why a stay may have earned nothing. */
export function Disclaimer() {
  const { t } = useLocale();
  // The address is a translated text too, so each language can lead to its own page.
  const { openLink } = useOpenExternalLink();
  // The link is a text nested in a text, which lets it wrap with the sentence; a `View` around it
  // would break the flow.
  return (
    <View style={styles.texts}>
      <ZANDText style={styles.text} testID={ActivityDetailsIds.disclaimerText}>
        {t(`${texts}.text`)}
      </ZANDText>
      <ZANDText style={styles.text} testID={ActivityDetailsIds.disclaimerReasonText}>
        {t(`${texts}.reasons`)}
      </ZANDText>
      <ZANDText style={styles.text}>
        {t(`${texts}.termsLinkPrefix`)}
        <ZANDText
          accessibilityHint={t('accessibility.opensTermsInBrowser')}
          accessibilityRole="link"
          onPress={() => void openLink(t(`${texts}.termsUrl`))}
          style={styles.link}
          testID={ActivityDetailsIds.activityDetailsTermsLink}
        >
          {t(`${texts}.termsLinkText`)}
        </ZANDText>
        {t(`${texts}.termsLinkSuffix`)}
      </ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  texts: { gap: spacing.sm },
  text: { color: color.foreground.default.secondary, ...typography.text.note },
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link },
});
