import { StyleSheet } from 'react-native';

import { DiscoverPlacesCarousel } from '@/components/DiscoverPlacesCarousel/DiscoverPlacesCarousel';
import { theme } from '@/components/theme/theme';

import { HOME_MEMBER_CARD_INSET as INSET } from '../../shared/hero/heroGeometry';
import { HomeScreenIds } from '../HomeScreenIds';
import { useHomeContentCards, useHomeContentCardsHeadline } from './useHomeContentCards';

/** What the experience platform suggests to a member for the next stay. */
export function HomeContentCards() {
  const cards = useHomeContentCards();
  const headline = useHomeContentCardsHeadline();
  if (cards.length === 0) return null;
  return (
    <DiscoverPlacesCarousel
      containerStyle={styles.band}
      items={cards}
      testID={HomeScreenIds.contentCards}
      title={headline}
      titleStyle={styles.title}
    />
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  band: {
    backgroundColor: color.background.default.subtle,
    marginHorizontal: -INSET,
    marginTop: spacing.xl,
    paddingVertical: 0,
  },
  title: { color: color.foreground.default.primary },
});
