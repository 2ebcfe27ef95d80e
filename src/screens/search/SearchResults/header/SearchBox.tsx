import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface SearchBoxProps {
  ref?: Ref<View>;
  description: string;
  details: string;
  accessibilityLabel: string;
  onPress: () => void;
}

/** What was searched for, and the way back to change it. */
export function SearchBox({ ref, description, details, accessibilityLabel, onPress }: SearchBoxProps) {
  const { t } = useLocale();
  return (
    <Pressable
      accessibilityHint={t('book.searchResults.backButtonHint')}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      onPress={onPress}
      ref={ref}
      style={styles.box}
      testID={SearchResultsIds.searchResultsHeaderBackButton}
    >
      <ZANDIcons height={20} icon="chevronLeft" stroke={color.foreground.brand.primary} width={20} />
      <View aria-hidden style={styles.texts}>
        <ZANDText numberOfLines={1} style={styles.place} testID={SearchResultsIds.searchResultsHeaderLocation}>
          {description}
        </ZANDText>
        <ZANDText numberOfLines={1} style={styles.details} testID={SearchResultsIds.searchResultsHeaderDetails}>
          {details}
        </ZANDText>
      </View>
    </Pressable>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    flex: 1,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 60,
    paddingHorizontal: spacing.md,
  },
  texts: { flex: 1, gap: spacing.xs },
  place: {
    ...typography.text.labelSmall,
    color: color.foreground.default.primary,
  },
  details: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
});
