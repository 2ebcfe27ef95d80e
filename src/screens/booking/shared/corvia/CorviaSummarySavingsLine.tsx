/*
 * Draws the Corvia savings sentence with its amount in strong type. The translated sentence is cut
 * at the amount and put together again around a nested text, so the translation decides where the
 * amount stands. Variants other than the subscriber's get a colored band behind it.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BookingIds } from '../BookingIds';
import type { CorviaSummaryVariant } from './CorviaSummaryCard';
import { styles as texts } from './styles';

interface CorviaSummarySavingsLineProps {
  savingsAmount: string;
  variant: CorviaSummaryVariant;
}

/** How much less the rate costs than one that everybody gets. The amount stands out where the sentence first names it. */
export function CorviaSummarySavingsLine({ savingsAmount, variant }: CorviaSummarySavingsLineProps) {
  const { t } = useLocale();
  const sentence = t('book.booking.corviaSummaryCard.savingsText', { savingsAmount });
  // Cutting 'Save $5, yes $5, today' at '$5' gives 'Save ' and two more pieces, which are joined
  // with '$5' again, so later mentions stay plain. A sentence without the amount gives one piece;
  // the amount then follows it after a space.
  const [before, ...after] = sentence.split(savingsAmount);
  return (
    <View style={variant !== 'subscriber' && styles.band}>
      <ZANDText style={[texts.text, texts.centered]} testID={BookingIds.corviaSummaryCardSavingsLine}>
        {after.length > 0 ? before : `${before} `}
        <ZANDText style={texts.strong}>{savingsAmount}</ZANDText>
        {after.join(savingsAmount)}
      </ZANDText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: theme.color.container.default.subtle,
    borderRadius: theme.cornerRadius.sm,
    padding: theme.spacing.sm,
  },
});
