/*
 * Lists earlier searches as rows that can be pressed, each with its place and its stay. The
 * wording and the effect of a press both come from useRecentSearches. The two can differ: a search
 * whose check-in has passed still shows its old dates, while a press takes it up with the initial
 * ones.
 */
import { StyleSheet, View } from 'react-native';

import type { RecentSearch } from '@/booking/criteria/recentSearch';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { Row } from './Row';
import { SectionTitle } from './SectionTitle';
import { useRecentSearches } from './useRecentSearches';

/** The member's last searches. A press takes one up again, dates and party included. */
export function RecentSearches({ searches }: { searches: Partial<RecentSearch>[] }) {
  const { t } = useLocale();
  const { describeStay, handleRecentSearchPress } = useRecentSearches();
  // Stands after the hooks, which must run on every render.
  if (searches.length === 0) return null;
  // The index in the key keeps two searches for the same Location apart.
  return (
    <View>
      <SectionTitle icon="clock">{t('book.search.recentSearchesLabel')}</SectionTitle>
      {searches.map((search, index) => (
        <Row key={`${search.Location} ${index}`} onPress={() => handleRecentSearchPress(search)}>
          <ZANDText style={styles.place}>{search.Location}</ZANDText>
          <ZANDText style={styles.stay}>{describeStay(search)}</ZANDText>
        </Row>
      ))}
    </View>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  place: {
    ...typography.text.label,
    color: color.foreground.default.primary,
  },
  stay: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
});
