import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { HotelNotice } from '../shared/HotelNotice';
import { PropertyReviewsIds } from './PropertyReviewsIds';
import { ReviewCard } from './ReviewCard';
import { usePropertyReviewsScreen } from './usePropertyReviewsScreen';

/** The selected hotel's ratings alone. */
export function PropertyReviewsScreen() {
  const { t } = useLocale();
  const { rating, subRatings, isLoadingPropertySearch, hasFailed, retry } = usePropertyReviewsScreen();
  if (isLoadingPropertySearch) return <FullscreenLoadingSpinner />;
  if (hasFailed) return <HotelNotice message={t('common.errorMessage')} onRetry={retry} />;
  return (
    <View style={styles.screen} testID={PropertyReviewsIds.viewContainer}>
      <View style={formColumn}>
        <ReviewCard rating={rating} subRatings={subRatings} />
      </View>
    </View>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: {
    backgroundColor: color.background.default.subtle,
    flex: 1,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.lg,
  },
});
