/*
 * Lays out the sheet's top bar in three parts: a cancel link, the title, and an empty view that
 * balances the link. The bar itself closes nothing; a press on the link only calls `onCancel`.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { SpecialRatesIds } from './SpecialRatesIds';

/**
 * The owner decides what cancelling does. In the special rates sheet it is the sheet's `onClose`,
 * so a cancelled choice is never dispatched.
 */
export function SheetHeader({ onCancel }: { onCancel: () => void }) {
  const { t } = useLocale();
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        <ZANDTextLink
          accessibilityLabel={t('book.specialRates.cancelBottomSheetAccessibilityLabel')}
          containerStyle={styles.cancel}
          label={t('book.specialRates.cancel')}
          onPress={onCancel}
          testID={SpecialRatesIds.closeButton}
        />
      </View>
      <ZANDText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {t('book.specialRates.title')}
      </ZANDText>
      <View style={styles.side} />
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The title has no `flex` and takes its own width first; the two sides share what remains. With
 * 300 points left beside the title and the gaps, each side gets 150.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.base,
  },
  // Both sides are equally wide, so that the title stands in the middle.
  side: { alignItems: 'flex-start', flex: 1 },
  cancel: { minHeight: spacing['5xl'] },
  title: typography.text.labelLarge,
});
