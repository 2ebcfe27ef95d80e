/*
 * Shows how far the lookup for the typed text has come: a spinner, a notice, or rows in up to two
 * sections. The checks run in the order loading, error, empty, so groupPredictions only ever gets
 * an answer with at least one place. A pressed row reports through onSelectDestination, which is
 * passed down untouched.
 */
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { NoConnection } from '@/components/NoConnection/NoConnection';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { isUnanswered } from '@/services/http/isUnanswered';

import { groupPredictions } from './groupPredictions';
import { Notice } from './Notice';
import { PredictionSectionRows } from './PredictionSectionRows';
import type { SelectDestination } from './types';
import { useGetGooglePlaces } from './useGetGooglePlaces';

interface PredictionsProps {
  text: string;
  onSelectDestination: SelectDestination;
}

/** The places that the typed text may mean. */
export function Predictions({ text, onSelectDestination }: PredictionsProps) {
  const { t } = useLocale();
  const { data, isLoading, error, refetch } = useGetGooglePlaces(text);
  if (isLoading) {
    return <ActivityIndicator color={theme.color.foreground.brand.primary} size="small" style={styles.loading} />;
  }
  // Comes before the look at data: a failed refetch can leave both an error and older places, and
  // the error wins.
  if (error) {
    if (isUnanswered(error)) return <NoConnection onRetry={refetch} />;
    return <Notice message={t('common.errorMessage')} onRetry={refetch} title={t('common.errorOccurred')} />;
  }
  // A text too short to be looked up gets an empty list from the hook as well.
  if (data.length === 0) {
    return <Notice message={t('book.search.noResultsMessage')} title={t('book.search.noResultsTitle')} />;
  }
  // Both sections are always returned, so with three cities and nothing else the filter drops
  // 'others'.
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      {groupPredictions(data, t)
        .filter((section) => section.data.length > 0)
        .map((section) => (
          <PredictionSectionRows
            key={section.id}
            onSelectDestination={onSelectDestination}
            searchValue={text}
            section={section}
          />
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { alignSelf: 'center', marginTop: theme.spacing.xl },
  content: { paddingBottom: 3 * theme.spacing.lg },
});
