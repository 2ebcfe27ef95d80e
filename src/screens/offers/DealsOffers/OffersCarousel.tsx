import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAuthState } from '@/auth/useAuthState';
import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import { HeroCarouselIds } from '@/components/carousel/HeroCarouselIds';
import { photoTexts } from '@/components/carousel/photoTexts';
import type { HeroCarouselItem } from '@/components/carousel/types';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { fallbackImageUris } from '@/components/ZANDImage/fallbackImageUris';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { AssetType } from '@/content/constants';
import { resolveOffersDealsDamUri } from '@/content/contentServiceWrapper';
import { useLocale } from '@/content/useLocale';

import type { OffersDealsItem } from '../shared/offersDeals';

const HEIGHT = 148;
const GAP = theme.spacing.base;
/** What is seen of the next card. */
const PEEK = 57;

type OfferSlide = HeroCarouselItem & { offer: OffersDealsItem };

function toSlide(offer: OffersDealsItem): OfferSlide {
  const path = resolveOffersDealsDamUri(offer.shortImagePath) ?? fallbackImageUris.property;
  return {
    offer,
    title: offer.title,
    position: offer.offerId,
    asset: { path, type: AssetType.IMAGE, _dmS7Url: path },
    videoKeyFrameImage: null,
  };
}

interface OffersCarouselProps {
  offers: readonly OffersDealsItem[];
  onPress: (offer: OffersDealsItem) => void;
}

/** The offers that matter most, over the hero's lower edge. */
export function OffersCarousel({ offers, onPress }: OffersCarouselProps) {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const { isAuthenticated } = useAuthState();
  const gutter = useGutter();
  const columnWidth = width - 2 * gutter;
  const isSingle = offers.length === 1;
  const cardWidth = columnWidth - 2 * GAP - PEEK;
  return (
    <View style={[styles.section, isAuthenticated && styles.labelled]}>
      {isAuthenticated && (
        <ZANDText accessibilityRole="header" style={styles.label}>
          {t('dealsOffers.authenticated.yourOffers')}
        </ZANDText>
      )}
      <HeroCarousel
        {...photoTexts}
        height={HEIGHT}
        interpolationParams={{ carouselTitle: t('explore.carouselTitle') }}
        items={offers.map(toSlide)}
        key={offers[0]?.offerId} // other offers begin with the first one
        onItemPress={(_index, { offer }) => onPress(offer)}
        peekCardContainerWidth={GAP + cardWidth - 1} // else a hair of the card before is in sight
        peekGap={GAP}
        peekOffset={cardWidth / width}
        showPagination={false}
        style={!isSingle && { marginLeft: gutter }}
        testID={HeroCarouselIds.container}
        usePeek
        width={isSingle ? columnWidth - 2 * GAP : width - gutter}
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: spacing.md, marginTop: -spacing['2xl'] },
  labelled: { marginTop: -spacing['6xl'] },
  label: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primaryInverted,
  },
});
