/*
 * Shows a titled, wrapping list of cards about one fixed topic, with the editors' block laid over
 * the app's own cards.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import type { ScreenContainer } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { SectionTitle } from '../SectionTitle';
import { RewardsCard } from './RewardsCard';
import { discoverTopic } from './topics';
import { useRewardsCards } from './useRewardsCards';

/** The programme for those who serve, and for companies. */
export function ExploreDiscoverMoreSection({ block, testID }: { block: ScreenContainer | null; testID: string }) {
  const { t } = useLocale();
  // The topic is fixed, so this gives its two cards in the app's order, military before business,
  // even when the block is null or holds others.
  const cards = useRewardsCards(discoverTopic, block);
  return (
    <View style={styles.section} testID={testID}>
      <SectionTitle>{block?.title?.plaintext ?? t(`${discoverTopic.texts}.sectionTitle`)}</SectionTitle>
      <View accessibilityLabel={t(`${discoverTopic.texts}.a11y.listLabel`)} role="list" style={styles.list}>
        {cards.map((card) => (
          <View key={card.id} role="listitem" style={styles.card}>
            <RewardsCard card={card} contentPosition="top" testID={testID} />
          </View>
        ))}
      </View>
    </View>
  );
}

const { spacing } = theme;

/**
 * Two cards share a row when the list has room for 2 × 288 = 576 plus the gap between them.
 * Otherwise they wrap, and growing lets each one take the full width.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.lg, paddingHorizontal: spacing.base },
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xl },
  // Side by side only on a tablet.
  card: { flexBasis: 288, flexGrow: 1 },
});
