/*
 * Draws the top of a bottom sheet: a small bar that hints at dragging, then a row with the title
 * and a close button. It keeps no state and closes nothing itself; the press goes to the callback
 * of whoever shows the sheet.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { EarnPointsIds } from '../EarnPointsIds';

/** A grabber, and the sheet's title between its edges. */
export function SheetHeader({ title, onClosePress }: { title: string; onClosePress: () => void }) {
  const { t } = useLocale();
  // The empty view at the start of the row balances the close button at its end. Remove it and the
  // title moves off centre by half the button's width. The icon carries no text, so the button
  // needs its translated label for screen readers.
  return (
    <View style={styles.header}>
      <View style={styles.grabber} />
      <View style={styles.row}>
        <View style={styles.side} />
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
        <Pressable
          accessibilityLabel={t('common.close')}
          accessibilityRole="button"
          onPress={onClosePress}
          style={({ pressed }) => [styles.side, pressed && styles.pressed]}
          testID={EarnPointsIds.qualifiedStaysBottomSheetClose}
        >
          <ZANDIcons height={20} icon="close" stroke={theme.color.foreground.default.primary} width={20} />
        </Pressable>
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The row has to stretch itself, because the header centres its children and would otherwise
 * shrink it to its content. The title takes what the sides leave: of 300 inside the row's padding,
 * 300 - 2 × 44 = 212.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', backgroundColor: color.background.default.subtle, paddingTop: spacing.sm },
  grabber: { backgroundColor: color.border.default.strong, borderRadius: cornerRadius.full, height: 5, width: 36 },
  row: {
    alignItems: 'center',
    alignSelf: 'stretch',
    flexDirection: 'row',
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xs,
  },
  // Both sides are equally wide, so that the title stands in the middle.
  side: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
  pressed: { opacity: 0.7 },
  title: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primary,
    flex: 1,
    textAlign: 'center',
  },
});
