import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import {
  createPropertyOverviewMedalliaReviwesSortByRDataEvent,
  toMedalliaSortByType,
} from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { announce } from '@/platform/screenReader/announce';

import { SortMenu } from './SortMenu';
import { isSameSort, newestFirst, type ReviewsSort, sortOptions } from './sortOptions';

interface SortDropdownProps {
  selectedSort: ReviewsSort;
  onSortChange: (sort: ReviewsSort) => void;
  label?: string;
  testID?: string;
}

/** In which order the reviews come, and the menu of the others. */
export function SortDropdown({ selectedSort, onSortChange, label, testID }: SortDropdownProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const [isOpen, setIsOpen] = useState(false);
  const { key } = sortOptions.find((option) => isSameSort(option, selectedSort)) ?? newestFirst;
  const name = t(`book.reviews.sort.${key}`);

  const choose = ({ sortKey, sortOrder }: ReviewsSort) => {
    const type = toMedalliaSortByType(sortKey, sortOrder);
    if (type) dispatchEvent(createPropertyOverviewMedalliaReviwesSortByRDataEvent(type));
    onSortChange({ sortKey, sortOrder });
    setIsOpen(false);
    announce(t('book.reviews.accessibility.reviewsUpdated'));
  };
  return (
    <>
      <Pressable
        accessibilityHint={t('book.reviews.sort.sortByLabel')}
        accessibilityLabel={`${t('book.reviews.sort.sortBy')}: ${name}`}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.button}
        testID={testID}
      >
        <View style={styles.texts}>
          {label && <ZANDText style={styles.label}>{label}</ZANDText>}
          <ZANDText style={styles.name}>{name}</ZANDText>
        </View>
        <View style={isOpen && styles.turned}>
          <ZANDIcons icon="arrow" stroke={theme.color.foreground.brand.primary} />
        </View>
      </Pressable>
      <SortMenu isOpen={isOpen} onChoose={choose} onClose={() => setIsOpen(false)} selectedSort={selectedSort} />
    </>
  );
}

const { spacing, typography } = theme;

const styles = StyleSheet.create({
  button: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, minHeight: 44 },
  texts: { flex: 1, gap: spacing.xxs },
  label: typography.text.labelSmall,
  name: { fontSize: typography.fontSizes.base },
  turned: { transform: [{ rotate: '180deg' }] },
});
