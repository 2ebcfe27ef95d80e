/*
 * Maps each kind of price to its own view: a skeleton while loading, a sentence when there is no
 * price, or the price itself. The kind is the discriminant of CardPrice, so each case can read the
 * fields that belong to it. Points alone and two awards are handed to their own components; the
 * two kinds with money are put together here from smaller parts, aligned to the end.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import type { CardPrice } from './cardPrice';
import { PointsPlusMoney } from './PointsPlusMoney';
import { PriceCaption } from './PriceCaption';
import { PriceInPointsSingle } from './PriceInPointsSingle';
import { PriceRow } from './PriceRow';
import { PropertyCardIds } from './PropertyCardIds';
import { SearchResultsIds } from './SearchResultsIds';
import { priceStyles } from './styles';
import { TwoPointsView } from './TwoPointsView';

/** What a night costs, or why no price is shown. */
export function Availability({ price }: { price: CardPrice }) {
  const { t } = useLocale();
  // There is no default case, so a new kind needs a case of its own here, or the function returns
  // undefined for it.
  switch (price.kind) {
    // Three bars, the middle one twice as high as the others, take the place of a small line, the
    // amount and another small line.
    case 'loading':
      return (
        <View style={styles.loading} testID={PropertyCardIds.propertyCardRateLoading}>
          <ZANDSkeleton height={14} width={40} />
          <ZANDSkeleton height={28} width={90} />
          <ZANDSkeleton height={14} width={70} />
        </View>
      );
    // Kept apart from 'unavailable', because prices that could not be loaded say nothing about
    // free rooms.
    case 'failed':
      return <ZANDText style={[priceStyles.small, priceStyles.toEnd]}>{t('book.search.pricesNotLoaded')}</ZANDText>;
    case 'unavailable':
      return (
        <ZANDText style={[priceStyles.words, priceStyles.toEnd]} testID={SearchResultsIds.propertyCardNoAvailability}>
          {t('book.search.noAvailability')}
        </ZANDText>
      );
    case 'points':
      return <PriceInPointsSingle isBig points={price.points} />;
    case 'twoAwards':
      return <TwoPointsView price={price} />;
    // The large amount is the bare points figure; its unit comes in the line below, where
    // PointsPlusMoney names points and money together.
    case 'pointsAndCash':
      return (
        <View style={styles.block}>
          <ZANDText style={priceStyles.small}>{t('common.from')}</ZANDText>
          <ZANDText style={priceStyles.amount}>{price.points}</ZANDText>
          <PointsPlusMoney amount={price.amount} currencyCode={price.currencyCode} isAtEnd />
          <PriceCaption isAtEnd type={price.priceDisplayType} />
        </View>
      );
    // The amount and its currency are on separate lines: PriceRow draws the figure, and the line
    // after it reads like "USD/night", with the word for night translated.
    case 'cash':
      return (
        <View style={styles.block}>
          <ZANDText style={priceStyles.small}>{t('common.from')}</ZANDText>
          <PriceRow amount={price.amount} currencyCode={price.currencyCode} />
          <ZANDText style={priceStyles.small}>{`${price.currencyCode}/${t('common.night')}`}</ZANDText>
          <PriceCaption isAtEnd type={price.priceDisplayType} />
        </View>
      );
  }
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-end' },
  loading: { alignItems: 'flex-end', gap: theme.spacing.xxs },
});
