import { StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface FilterButtonProps {
  isDisabled: boolean;
  onPress: () => void;
}

export function FilterButton({ isDisabled, onPress }: FilterButtonProps) {
  const { t } = useLocale();
  const ink = isDisabled ? color.foreground.default.disabled : color.foreground.brand.primary;
  return (
    <ZANDButton
      accessibilityHint={t('book.searchResults.filterButtonHint')}
      accessibilityLabel={t('book.searchResults.filterButton')}
      disabled={isDisabled}
      disabledCustomStyle={styles.button}
      onPress={onPress}
      style={styles.button}
      testID={SearchResultsIds.searchResultsHeaderFilterButton}
      variant="icon"
    >
      <ZANDIcons height={18} icon="filter" stroke={ink} width={18} />
      <ZANDText style={[styles.label, { color: ink }]} testID={SearchResultsIds.searchResultsHeaderFilterButtonText}>
        {t('book.searchResults.filterButton')}
      </ZANDText>
    </ZANDButton>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  button: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, height: 40, paddingHorizontal: spacing.sm },
  label: typography.text.label,
});
