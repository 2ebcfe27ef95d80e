import type { ReactNode } from 'react';

import { RedemptionType } from '@/booking/rates/redemption';
import { formatPointsString } from '@/content/money/formatPointsString';
import { separateCents } from '@/content/money/separateCents';
import type { Translate } from '@/content/useLocale';

import { PriceAddition } from './PriceTexts';
import { getSign } from './rateCardContent';

interface PricedRate {
  paidIn: RedemptionType;
  value?: number;
  currencyCode: string;
  redemptionQuantity?: number;
}

interface NightPrice {
  figures: string;
  cents?: string;
  /** What the figures count. */
  unit: ReactNode;
  /** Nothing when the rate doesn't tell its price. */
  spoken?: string;
}

/** Never 0: nobody may think that the night is free. */
const NO_PRICE = '--';

function describeMoney({ value, currencyCode }: PricedRate, t: Translate): NightPrice {
  const unit = currencyCode + t('book.roomsAndRates.currencyPerNight');
  if (!value) return { figures: NO_PRICE, unit };
  const { total, cents } = separateCents(value);
  const figures = getSign(currencyCode) + total;
  const spokenCents = cents === '00' ? '' : `.${cents}`;
  return {
    figures,
    cents,
    unit,
    spoken: `${figures}${spokenCents} ${currencyCode} ${t('book.roomsAndRates.currencyPerNight')}`,
  };
}

/** What a night costs, in money, in points or in both. */
export function describeNightPrice(rate: PricedRate, language: string, t: Translate): NightPrice {
  const { paidIn, redemptionQuantity, value, currencyCode } = rate;
  if (paidIn === RedemptionType.CASH) return describeMoney(rate, t);

  const points = redemptionQuantity ? formatPointsString(language, redemptionQuantity) : undefined;
  const figures = points ?? NO_PRICE;
  if (paidIn === RedemptionType.NIVARO) {
    const unit = t('book.roomsAndRates.pointsPerNight');
    return { figures, unit, spoken: points && `${points} ${unit}` };
  }
  const plus = t('book.roomsAndRates.pointsPlus');
  const perNight = t('book.roomsAndRates.currencyPerNight');
  const money = `${value ? getSign(currencyCode) + separateCents(value).total : NO_PRICE} ${currencyCode}`;
  const unit = (
    <>
      {`${plus} `}
      <PriceAddition>{money}</PriceAddition>
      {perNight}
    </>
  );
  return { figures, unit, spoken: points && value ? `${points} ${plus} ${money} ${perNight}` : undefined };
}
