/*
 * Lists the offers as cards and sends each press where the offer leads. A press goes first to the
 * analytics handler, then either to the external link opener or to the parent's navigation
 * handler. Both handlers are optional; without them a press on an internal offer does nothing.
 */
import { StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { PromoContentCard } from '@/components/PromoContentCard/PromoContentCard';
import { theme } from '@/components/theme/theme';

import { type HomeContentCard, useGetHomeContentCards } from './homeContentCards';

export interface OfferHandlers {
  /** Opens the screen that an offer names. */
  onScreenNavigation?: (screen: string) => void;
  /** Hears of a press before anything opens. */
  onOfferPressAnalytics?: (card: HomeContentCard) => void;
}

interface OffersSectionProps extends OfferHandlers {
  testID: string;
  itemTestIdPrefix: string;
}

/** The home page's offers, one below the other. */
export function OffersSection({
  testID,
  itemTestIdPrefix,
  onScreenNavigation,
  onOfferPressAnalytics,
}: OffersSectionProps) {
  // Gathered from several containers, so two cards may both be 'content-card-1'; that is why the
  // key below adds the position.
  const cards = useGetHomeContentCards();
  const { openLink } = useOpenExternalLink();
  // `linkTarget.type` settles which field exists, `url` or `screen`. The call to `openLink` is not
  // awaited, so the press handler returns at once.
  const open = (card: HomeContentCard) => {
    onOfferPressAnalytics?.(card);
    if (card.linkTarget.type === 'external') void openLink(card.linkTarget.url);
    else onScreenNavigation?.(card.linkTarget.screen);
  };
  if (cards.length === 0) return null;
  return (
    <View style={styles.cards} testID={testID}>
      {cards.map((card, position) => (
        <PromoContentCard
          key={`${position} ${card.id}`}
          onPress={() => open(card)}
          primaryCopy={card.primaryCopy}
          secondaryCopy={card.secondaryCopy}
          source={card.imageUrl}
          testID={`${itemTestIdPrefix}-${card.id}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: theme.spacing.sm } });
