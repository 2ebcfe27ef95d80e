/*
 * Draws the row between the header and the calendar: a link to the special rates on the left and,
 * if there is something to explain, a legend on the right. It keeps no state: the press goes back
 * to the parent, which also decides whether the legend is shown.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { CalendarIds } from '@/screens/search/shared/calendar/CalendarIds';
import { SpecialRatesIds } from '@/screens/search/shared/rateChoice/SpecialRatesIds';

interface SubHeaderProps {
  onAddSpecialRates: () => void;
  /** No day asks for a minimum stay: there is nothing to explain. */
  hideSubtitle: boolean;
}

/** The way to the special rates, and what a framed day means. */
export function SubHeader({ onAddSpecialRates, hideSubtitle }: SubHeaderProps) {
  const { t } = useLocale();
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={onAddSpecialRates}
        style={styles.link}
        testID={SpecialRatesIds.toggleModalButton}
      >
        <ZANDIcons height={ICON_SIZE} icon="edit" width={ICON_SIZE} />
        <ZANDText style={styles.linkText}>{t('book.specialRates.addSpecialRatesButtonText')}</ZANDText>
      </Pressable>
      {!hideSubtitle && (
        <View style={styles.legend} testID={CalendarIds.pricingCalendarMinLOSContainer}>
          <View style={styles.sample} />
          <ZANDText numberOfLines={2} style={styles.legendText} testID={CalendarIds.pricingCalendarMinLOSText}>
            {t('book.pricingCalendar.minimumLengthOfStayRequired')}
          </ZANDText>
        </View>
      )}
    </View>
  );
}

/**
 * Used for the row and for the link in it, so that the whole height of the row can be pressed and
 * not just the text.
 */
const SUBHEADER_HEIGHT = 36;
const ICON_SIZE = 20;
/**
 * React Native counts the border as part of the width, so 18 with a border of 1 on both sides
 * leaves a fill of 16.
 */
const SAMPLE_SIZE = 18;
/**
 * Has to stand above the styles, which read it as soon as the module loads. The sizes can follow
 * the component because it reads them only when it renders.
 */
const { color, cornerRadius, spacing, typography } = theme;

/**
 * The sample has the same fill and border colours as pricingCalendarDayMinStay in dayFrames.ts.
 * Change them together, or the legend no longer looks like the days it explains.
 */
const styles = StyleSheet.create({
  row: {
    ...formColumn,
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    height: SUBHEADER_HEIGHT,
    justifyContent: 'space-between',
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  link: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: spacing.sm, height: SUBHEADER_HEIGHT },
  linkText: {
    ...typography.text.label,
    color: color.foreground.brand.link,
    flexShrink: 1,
  },
  legend: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  sample: {
    backgroundColor: color.container.default.subtle,
    borderColor: color.border.default.strong,
    borderRadius: cornerRadius.sm,
    borderWidth: 1,
    height: SAMPLE_SIZE,
    width: SAMPLE_SIZE,
  },
  legendText: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.sm },
});
