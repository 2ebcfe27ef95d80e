import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { ImageTextCard } from '@/components/ImageTextCard/ImageTextCard';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { useLocale } from '@/content/useLocale';

import { createHomeExploreMoreCardClickEvent, createHomeOurBrandsCardClickEvent } from '../homeEvents';
import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSection } from '../HomeSection';
import type { DiscoverMoreCard } from './useGetHomeDiscoverMore';

const CARD_HEIGHT = 148;

interface HomeDiscoverMoreProps {
  cards: readonly DiscoverMoreCard[];
  onScreenNavigation: (screen: string) => void;
}

/** Ways on that editors have chosen. */
export function HomeDiscoverMore({ cards, onScreenNavigation }: HomeDiscoverMoreProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  if (cards.length === 0) return null;

  const press = ({ id, label, navigationLink, screen }: DiscoverMoreCard) => {
    const isOurBrands = screen === 'OurBrands' || id === 'our-brands-cta';
    const createEvent = isOurBrands ? createHomeOurBrandsCardClickEvent : createHomeExploreMoreCardClickEvent;
    dispatchEvent(createEvent({ cardText: label, cardUrl: navigationLink ?? screen ?? '' }));
    if (navigationLink) void openLink(navigationLink);
    else if (screen) onScreenNavigation(screen);
  };
  const title = t('homepage.discoverMore.sectionTitle');
  return (
    <HomeSection testID={HomeScreenIds.discoverMore} title={title}>
      <View accessibilityLabel={title} role="list" style={styles.list}>
        {cards.map((card) => (
          <View key={card.id} role="listitem">
            <ImageTextCard
              containerStyle={styles.card}
              fallbackImage={fallbackImageSources.property}
              height={CARD_HEIGHT}
              imageUri={card.imageUrl ?? ''}
              onPress={() => press(card)}
              testID={`${HomeScreenIds.discoverMore}-card-${card.id}`}
              title={card.label}
              titleLines={1}
            />
          </View>
        ))}
      </View>
    </HomeSection>
  );
}

const styles = StyleSheet.create({
  list: { gap: theme.spacing.base },
  card: { marginHorizontal: 0, marginTop: 0 },
});
