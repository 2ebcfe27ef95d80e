import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { isSameSort, type ReviewsSort, sortOptions } from './sortOptions';

interface SortMenuProps {
  isOpen: boolean;
  selectedSort: ReviewsSort;
  onChoose: (sort: ReviewsSort) => void;
  onClose: () => void;
}

/** A press beside the menu, the phone's Back button and Escape leave the order as it is. */
export function SortMenu({ isOpen, selectedSort, onChoose, onClose }: SortMenuProps) {
  const { t } = useLocale();
  const label = t('book.reviews.accessibility.sortDropdown');
  return (
    <Modal animationType="fade" aria-label={label} onRequestClose={onClose} transparent visible={isOpen}>
      <View style={styles.shade}>
        <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} tabIndex={-1} />
        <View accessibilityLabel={label} accessibilityRole="menu" style={styles.menu}>
          {sortOptions.map((option, index) => {
            const isSelected = isSameSort(option, selectedSort);
            const hint = isSelected ? 'sortOptionCurrentlySelected' : 'sortOptionSelectHint';
            return (
              <Pressable
                accessibilityHint={t(`book.reviews.accessibility.${hint}`)}
                accessibilityRole="menuitem"
                accessibilityState={{ selected: isSelected }}
                key={option.key}
                onPress={() => onChoose(option)}
                style={[styles.option, index > 0 && styles.ruled]}
              >
                <ZANDText style={[styles.name, isSelected && styles.selected]}>
                  {t(`book.reviews.sort.${option.key}`)}
                </ZANDText>
                {isSelected && <ZANDIcons icon="checkmark" stroke={theme.color.foreground.brand.primary} />}
              </Pressable>
            );
          })}
        </View>
      </View>
    </Modal>
  );
}

const { color, cornerRadius, global, spacing, typography } = theme;

const styles = StyleSheet.create({
  shade: {
    alignItems: 'center',
    backgroundColor: global.black['50%'],
    flex: 1,
    justifyContent: 'center',
    padding: spacing.xl,
  },
  menu: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    maxWidth: 300,
    overflow: 'hidden',
    width: '100%',
  },
  option: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.sm,
  },
  ruled: { borderTopColor: color.border.default.subtle, borderTopWidth: 1 },
  name: { flexShrink: 1, fontSize: typography.fontSizes.base },
  selected: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.primary },
});
