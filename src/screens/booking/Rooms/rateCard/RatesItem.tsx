import { Pressable, StyleSheet, View } from 'react-native';

import {
  CanadaCCOffer,
  CanadaCCOfferComponentDescriptions,
  createCanadaCCOfferClickDataEvent,
} from '@/analytics/events/cardOfferEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { PriceDisplayType } from '@/booking/rates/priceDisplay';
import { hasPrice } from '@/booking/rates/rateCost';
import { isZRCCRate } from '@/booking/rates/ratePlanKinds';
import type { RedemptionType } from '@/booking/rates/redemption';
import { Hushed } from '@/components/PropertyCard/Hushed';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { OfferedStay, RateWithPlan, SelectedRoom } from '@/store/types/selection';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';
import { useInstantHoldCard } from './useInstantHoldCard';
import { useRateCard } from './useRateCard';

export interface RatesItemProps {
  rate: RateWithPlan;
  room: SelectedRoom;
  roomName: string;
  rateName: string;
  /** Money for a night. */
  value?: number;
  currencyCode: string;
  /** Money for the stay. */
  totalForStay?: number;
  /** Points for a night. */
  redemptionQuantity?: number;
  redemptionType?: string | null;
  getRedemptionTypeRate: (redemptionType?: string | null) => RedemptionType;
  priceDisplayType: PriceDisplayType;
  isMemberRate: boolean;
  isCorviaRate: boolean;
  isAppExclusiveRate: boolean;
  isInstantHold?: boolean;
  /** The hotel takes part in the programme. */
  isZRParticipant?: boolean;
  isAuthenticated: boolean;
  /** The member has subscribed. */
  isZandoroRewardsCorvia: boolean;
  isCanadaCardholder?: boolean;
  /** What holders of the company's cards read in place of the card's own. */
  cardholderEyebrowLeft?: string;
  cardholderEyebrowRight?: string;
  disabled?: boolean;
  onPress?: (rate: RateWithPlan) => void;
  /** The stay that is being changed. */
  modifyStayConfirmationNumber?: string;
  /** What the rate was asked for. */
  stay: OfferedStay;
}

/** One rate of a room: which it is and what it costs. A press takes it. */
export function RatesItem({ isInstantHold = false, isCanadaCardholder = false, disabled, ...props }: RatesItemProps) {
  const { rate, rateName, currencyCode, onPress } = props;
  const { dispatchEvent } = useAnalytics();
  const ownCard = useRateCard(props);
  const holdCard = useInstantHoldCard({ rateName, currencyCode });
  const card = isInstantHold ? holdCard : ownCard;

  const take = () => {
    if (isCanadaCardholder && isZRCCRate(rate.ratePlanCode)) {
      const { offerId, offerType } = CanadaCCOffer;
      const { roomsAndRates } = CanadaCCOfferComponentDescriptions;
      dispatchEvent(createCanadaCCOfferClickDataEvent(offerId, offerType, '', roomsAndRates));
    }
    onPress?.(rate);
  };

  return (
    <View style={[styles.card, card.highlighted && styles.highlighted]}>
      {/* Lies under the texts, which let presses through: the link couldn't be reached inside a button. */}
      <Pressable
        accessibilityLabel={card.accessibilityLabel}
        accessibilityRole="button"
        disabled={disabled || !hasPrice(rate)}
        onPress={take}
        style={({ pressed }) => [StyleSheet.absoluteFill, styles.button, pressed && styles.pressed]}
        testID={RoomsAndRatesIds.rateItem}
      />
      <View style={styles.information}>
        <Hushed>
          {card.eyebrowLeft && <ZANDText style={styles.eyebrow}>{card.eyebrowLeft}</ZANDText>}
          <ZANDText style={styles.name} testID={RoomsAndRatesIds.rateNameText}>
            {card.label}
          </ZANDText>
        </Hushed>
        {card.supportingText}
      </View>
      <Hushed style={styles.price}>
        {card.eyebrowRight && <ZANDText style={[styles.eyebrow, styles.toEnd]}>{card.eyebrowRight}</ZANDText>}
        {card.priceValue}
        {card.priceSubtitle}
      </Hushed>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 0.75,
    columnGap: spacing.md,
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 76,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
  },
  highlighted: { borderColor: color.container.brand.primary },
  button: { borderRadius: cornerRadius.md },
  pressed: { backgroundColor: color.container.default.midtoneHovered },
  information: { flex: 1, pointerEvents: 'box-none' },
  eyebrow: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.highlight,
    fontSize: typography.fontSizes.subtitle,
    lineHeight: spacing.base,
  },
  name: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  price: { alignItems: 'flex-end', maxWidth: '50%', paddingBottom: spacing.md },
  toEnd: { textAlign: 'right' },
});
