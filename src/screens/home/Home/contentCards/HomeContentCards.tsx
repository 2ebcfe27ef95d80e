import { StyleSheet, useWindowDimensions } from 'react-native';

import { DiscoverPlacesCarousel } from '@/components/DiscoverPlacesCarousel/DiscoverPlacesCarousel';
import { theme } from '@/components/theme/theme';

import { getHomeCardLeft } from '../../shared/hero/heroGeometry';
import { HomeScreenIds } from '../HomeScreenIds';
import { homeSectionTitle } from '../HomeSection';
import { useHomeContentCards, useHomeContentCardsHeadline } from './useHomeContentCards';

/** What the experience platform suggests to a member for the next stay. */
export function HomeContentCards() {
  const cards = useHomeContentCards();
  const { width } = useWindowDimensions();
  const headline = useHomeContentCardsHeadline();
  if (cards.length === 0) return null;
  return (
    <DiscoverPlacesCarousel
      containerStyle={[styles.band, { marginHorizontal: -getHomeCardLeft(width) }]}
      isInColumn
      items={cards}
      testID={HomeScreenIds.contentCards}
      title={headline}
      titleStyle={homeSectionTitle}
    />
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  band: {
    backgroundColor: color.background.default.subtle,
    marginTop: spacing.xl,
    paddingVertical: 0,
  },
});
