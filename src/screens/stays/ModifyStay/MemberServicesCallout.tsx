/*
 * Writes a sentence with a link in its middle that calls the member services number. The number is
 * fetched, and until it is there the link is dimmed, reported as disabled and left without a press
 * handler.
 */
import { StyleSheet } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useGetServiceNumber } from '@/auth/member/useGetServiceNumber';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { StaysIds } from '../shared/StaysIds';

const TEXTS = 'stays.modifyStay.memberServicesCallout';

/** People who change a stay on the telephone. Without a number the link rests. */
export function MemberServicesCallout() {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const { data: serviceNumber } = useGetServiceNumber();
  // An empty number counts as none, so a bare tel: address is not opened.
  const isDisabled = !serviceNumber;
  // The link is nested text and so wraps with the sentence. JSX adds no spaces around it, so the
  // translated pieces on both sides have to bring them.
  return (
    <ZANDText style={styles.text}>
      {t(`${TEXTS}.bodyBeforeLink`)}
      <ZANDText
        accessibilityHint={t(`${TEXTS}.linkAccessibilityHint`)}
        accessibilityLabel={t(`${TEXTS}.linkAccessibilityLabel`)}
        accessibilityRole="link"
        accessibilityState={{ disabled: isDisabled }}
        aria-disabled={isDisabled}
        onPress={isDisabled ? undefined : () => void openLink(`tel:${serviceNumber}`)}
        style={[styles.link, isDisabled && styles.disabled]}
        testID={StaysIds.modifyStayMemberServices}
      >
        {t(`${TEXTS}.linkLabel`)}
      </ZANDText>
      {t(`${TEXTS}.bodyAfterLink`)}
    </ZANDText>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md, lineHeight: spacing.lg },
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link },
  disabled: { opacity: 0.5 },
});
