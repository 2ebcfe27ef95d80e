/*
 * Shows a banner about a member's challenge for as long as the challenge runs, and nothing
 * otherwise. The promotion and today's date come from hooks, and a plain function decides from
 * these two, so the rule can be used without rendering anything.
 */
import { StyleSheet, View } from 'react-native';

import { useGetAccelerator } from '@/auth/member/useGetAccelerator';
import { useToday } from '@/booking/dates/useCalendarDay';
import { AcceleratorIcon } from '@/components/icons/drawings/Accelerator';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { isValid } from '@/content/dates/compareDates';
import { fromFormat } from '@/content/dates/parseDate';
import { useLocale } from '@/content/useLocale';
import type { MemberPromotion } from '@/services/member/types';

/** The last day of a challenge counts whole. Both days read "2026-05-04". */
export function isAcceleratorRunning(accelerator: MemberPromotion | null, today: string): boolean {
  // Ten characters leave the day and drop the time without converting any zone:
  // '2026-05-04T10:00:00' becomes '2026-05-04'.
  const lastDay = accelerator?.registerEndDateTime?.slice(0, 10) ?? '';
  // No promotion or no counter counts as nothing left to do, which hides the banner.
  const remaining = accelerator?.counters?.remaining ?? 0;
  // Both days are year first and padded with zeros, so comparing the strings compares the dates.
  // The validity check is needed as well, because a text such as 'unknown' would sort after any
  // date and pass. With a last day of 2026-05-04 the banner shows on the 4th and is gone on the
  // 5th.
  return remaining > 0 && isValid(fromFormat(lastDay, 'yyyy-MM-dd')) && lastDay >= today;
}

/** What a member with a level on trial still has to do for it. */
export function AcceleratorBanner() {
  const { t } = useLocale();
  const { accelerator } = useGetAccelerator();
  const today = useToday();
  if (!isAcceleratorRunning(accelerator, today)) return null;
  return (
    <View style={styles.banner}>
      <AcceleratorIcon height={24} stroke={theme.color.foreground.default.primary} width={24} />
      <View style={styles.texts}>
        <ZANDText style={styles.title}>{t('account.acceleratorProgram.title')}</ZANDText>
        <ZANDText style={[styles.text, styles.headline]}>{t('account.acceleratorProgram.headline')}</ZANDText>
        <ZANDText style={styles.text}>{t('account.acceleratorProgram.body')}</ZANDText>
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  banner: {
    borderTopColor: color.border.default.subtle,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    marginHorizontal: spacing.md,
    paddingVertical: spacing.md,
  },
  texts: { flex: 1, gap: spacing.xxs },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: 20,
  },
  text: { color: color.foreground.default.secondary, ...typography.text.note },
  headline: typography.fonts.semiBold.normal,
});
