/*
 * Shows a boxed sentence saying that stays at a brand earn no points. The brand code is looked up
 * in the app config, the name found goes into a translated sentence, and that sentence serves as
 * both the visible text and the spoken label. Whether the notice applies to the brand isn't
 * checked here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useLocale } from '@/content/useLocale';

export const ZRParticipationNoticeIds = { zrParticipationNotice: 'zr-participation-notice' } as const;

interface ZRParticipationNoticeProps {
  brandCode: string;
  variant?: 'full' | 'short';
  /**
   * Changes the background alone: 'subtle' is laid over the base style, which already has the
   * 'lightest' colour.
   */
  tone?: 'lightest' | 'subtle';
}

/** Stays at this brand's hotels earn no points. For callers to show where `useIsZRParticipant` says so. */
export function ZRParticipationNotice({ brandCode, variant = 'full', tone = 'lightest' }: ZRParticipationNoticeProps) {
  const { t } = useLocale();
  const brand = findBrandInfoByBrandId(useAppConfig().brandInfo, brandCode);
  // The code stands in for the name when no brand is found, and also when the name is empty, which
  // ?? would let through. So 'XX' reads "stays at XX".
  const text = t(variant === 'short' ? 'zr.notice.short' : 'zr.notice.full', {
    brandNameShort: brand?.brandNameShort || brandCode,
  });
  return (
    <View
      accessibilityLabel={text}
      accessibilityRole="summary"
      style={[styles.notice, tone === 'subtle' && styles.subtle]}
      testID={ZRParticipationNoticeIds.zrParticipationNotice}
    >
      {/* Not the app's own text: this one grows with the device's font size. */}
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  notice: {
    ...shadows.sm,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    padding: spacing.base,
    width: '100%',
  },
  subtle: { backgroundColor: color.background.default.subtle },
  text: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.md,
    lineHeight: 18,
  },
});
