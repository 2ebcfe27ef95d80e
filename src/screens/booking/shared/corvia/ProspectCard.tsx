/*
 * Draws the promotion text for a prospect and, if there is a price, what is due today with the
 * renewal terms. `ProspectCard` fills date and points into the translated text and hands the price
 * on to `DueToday`. The wording comes from the keys under `TEXTS`, and no amount is worked out or
 * formatted here.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BookingIds } from '../BookingIds';
import { styles as texts } from './styles';

interface ProspectCardProps {
  upgradeDate?: string;
  /**
   * A number goes to the translation as it is: in the tests 7500 reads '7500', without a
   * separator.
   */
  bonusPoints?: string | number;
  /**
   * Comes formatted, such as '$95.00 USD'. Missing or empty, it leaves out the whole of
   * `DueToday`, renewal terms included.
   */
  subscriptionPrice?: string;
}

const TEXTS = 'book.booking.corviaSummaryCard';

/** What a member gets who subscribes with this booking, and what is paid for it now and later. */
export function ProspectCard({ upgradeDate = '', bonusPoints = '', subscriptionPrice }: ProspectCardProps) {
  const { t } = useLocale();
  return (
    <>
      <ZANDText style={texts.text} testID={BookingIds.corviaSummaryCardPromoBody}>
        {t(`${TEXTS}.promoBody`, { upgradeDate, bonusPoints })}
      </ZANDText>
      {subscriptionPrice ? <DueToday subscriptionPrice={subscriptionPrice} /> : null}
    </>
  );
}

/**
 * The price shows twice, in the row and inside the renewal description, and both take it from this
 * one prop.
 */
function DueToday({ subscriptionPrice }: { subscriptionPrice: string }) {
  const { t } = useLocale();
  return (
    <>
      <ZANDDivider />
      <View>
        <View style={styles.row}>
          <ZANDText
            style={[texts.text, texts.strong, styles.label]}
            testID={BookingIds.corviaSummaryCardTotalDueTodayLabel}
          >
            {t(`${TEXTS}.totalDueToday`)}
          </ZANDText>
          <ZANDText style={[texts.text, texts.strong]} testID={BookingIds.corviaSummaryCardTotalDueTodayValue}>
            {subscriptionPrice}
          </ZANDText>
        </View>
        <ZANDText style={texts.text} testID={BookingIds.corviaSummaryCardAutoRenewsLabel}>
          {t(`${TEXTS}.autoRenews`)}
        </ZANDText>
      </View>
      <ZANDText style={[texts.text, texts.small]} testID={BookingIds.corviaSummaryCardAutoRenewDescription}>
        {t(`${TEXTS}.autoRenewDescription`, { subscriptionPrice })}
      </ZANDText>
    </>
  );
}

/**
 * `label` takes the width that the price leaves over, which pushes the price to the end of the
 * row.
 */
const styles = StyleSheet.create({
  row: { columnGap: theme.spacing.base, flexDirection: 'row' },
  label: { flex: 1 },
});
