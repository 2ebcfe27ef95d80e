/*
 * Lays out the top row of the filter sheet: cancel on the left, the title in the middle, clear all
 * on the right. It only reports presses; what cancelling or clearing does to the filters is up to
 * the two callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

interface FilterSheetHeaderProps {
  onCancel: () => void;
  onClearAll: () => void;
}

export function FilterSheetHeader({ onCancel, onClearAll }: FilterSheetHeaderProps) {
  const { t } = useLocale();
  return (
    <View style={styles.header}>
      <View style={styles.side}>
        <ZANDTextLink containerStyle={styles.button} label={t('common.cancel')} onPress={onCancel} />
      </View>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t('book.filter.title')}
      </ZANDText>
      <View style={[styles.side, styles.end]}>
        <ZANDTextLink containerStyle={styles.button} label={t('book.filter.clearAll')} onPress={onClearAll} />
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * Both sides have a flex of 1 and share equally what the title leaves: of 200 points each gets
 * 100. This keeps the title centred although the two links differ in width. Without it, a longer
 * label would push the title aside.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.base,
  },
  side: { alignItems: 'flex-start', flex: 1 },
  end: { alignItems: 'flex-end' },
  button: { minHeight: 48 },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
  },
});
