/*
 * Lists a hotel's ratings by category, one row for each entry of the table below and in its order.
 * A category without a value goes in as 0 and keeps its row, even when subRatings is missing
 * altogether.
 */
import { StyleSheet, View } from 'react-native';

import { normalizeStarRating } from '@/components/StarRating/ratings';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import type { PropertySearchResult } from '@/services/search/types';

import { CategoryRating } from '../../shared/CategoryRating';

/**
 * Each entry holds the field in the search result, the last part of the translation key, which is
 * also the React key, and the test ID. Thanks to as const the field names stay literals and can
 * index subRatings.
 */
const categories = [
  ['ratingServiceAverage', 'service', TEST_IDS.reviews_overview_card_subrating_service],
  ['ratingCleanlinessAverage', 'cleanliness', TEST_IDS.reviews_overview_card_subrating_cleanliness],
  ['ratingRoomsAverage', 'room', TEST_IDS.reviews_overview_card_subrating_room],
  ['ratingValueAverage', 'value', TEST_IDS.reviews_overview_card_subrating_value],
] as const;

/** What guests think of the hotel's parts. */
export function SubRatings({ subRatings }: Pick<PropertySearchResult, 'subRatings'>) {
  const { t } = useLocale();
  return (
    <View
      aria-label={t('book.reviews.accessibility.ratingCategories')}
      role="group"
      style={styles.rows}
      testID={TEST_IDS.reviews_overview_card_subratings}
    >
      {categories.map(([field, name, testID]) => (
        <CategoryRating
          category={t(`book.reviews.ratings.${name}`)}
          key={name}
          rating={normalizeStarRating(subRatings?.[field] ?? 0)}
          testID={testID}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: theme.spacing.md } });
