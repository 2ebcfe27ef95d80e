/*
 * Turns a rate and its viewer's flags into the content of a card with a real price. How the rate
 * is paid is settled first, because both the price and the choice to show a stay total depend on
 * it. The price description then supplies the drawn figures and the spoken words alike.
 */
import { getPriceDisplayTypeTranslation } from '@/booking/rates/priceDisplay';
import { RedemptionType } from '@/booking/rates/redemption';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { describeNightPrice } from './nightPrice';
import { PriceCaption, PriceFigures } from './PriceTexts';
import { joinSpoken, type RateCardContent } from './rateCardContent';
import { getRateEyebrows } from './rateEyebrows';
import type { RatesItemProps } from './RatesItem';
import { StayTotalLink } from './StayTotalLink';

/** What the card of a rate shows that is paid now or at the hotel. */
export function useRateCard({ isZRParticipant = true, ...rate }: RatesItemProps): RateCardContent {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { rateName, priceDisplayType, isMemberRate, isCorviaRate, isAppExclusiveRate } = rate;
  const paidIn = rate.getRedemptionTypeRate(rate.redemptionType);
  const price = describeNightPrice({ ...rate, paidIn }, language, t);
  // isZRParticipant was taken out of the props to get its default of true, so it has to be put
  // back here.
  const { left, right } = getRateEyebrows({ ...rate, isZRParticipant }, t);
  // Decides two things at once: the extra caption under the price and whether the link receives
  // totalForStay. A rate paid in NIVARO gets neither, even when the display type is TPD or CMA.
  const isTotalShown = paidIn !== RedemptionType.NIVARO && (priceDisplayType === 'TPD' || priceDisplayType === 'CMA');
  const included = isTotalShown ? getPriceDisplayTypeTranslation(priceDisplayType, t) : undefined;
  return {
    highlighted: isMemberRate || isCorviaRate || isAppExclusiveRate,
    eyebrowLeft: rate.cardholderEyebrowLeft ?? left,
    eyebrowRight: rate.cardholderEyebrowRight ?? right,
    label: rateName,
    accessibilityLabel: joinSpoken([rateName, price.spoken, included]),
    supportingText: <StayTotalLink {...rate} totalForStay={isTotalShown ? rate.totalForStay : undefined} />,
    priceValue: <PriceFigures cents={price.cents} figures={price.figures} />,
    priceSubtitle: (
      <>
        <PriceCaption>{price.unit}</PriceCaption>
        {included && <PriceCaption>{included}</PriceCaption>}
      </>
    ),
  };
}
