/*
 * Lists the nights of a stay under a highlighted heading row, with the same finished price beside
 * each. The rows come in a fragment, so their spacing is up to the parent's layout. Each night
 * serves as its row's key and must not occur twice.
 */
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { writeDay } from './nightPrice';

interface NightlyPricesProps {
  /** Where the texts stand. */
  texts: 'book.roomsAndRates' | 'book.booking.orderSummaryCard';
  /** Days that can be read, in their order. */
  nights: readonly string[];
  /** The same for every night. */
  price: string;
}

/** What each night costs. */
export function NightlyPrices({ texts, nights, price }: NightlyPricesProps) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  // The two headings are also part of every row's spoken text, in the order date heading, day,
  // price heading, price, so a row makes sense when heard alone.
  const date = t(`${texts}.date`);
  const pricePerNight = t(`${texts}.pricePerNight`);
  return (
    <>
      <PricingSummaryRow isHighlighted label={date} value={pricePerNight} />
      {nights.map((night) => (
        <PricingSummaryRow
          accessibilityLabel={[date, DateUtils.formatForAccessibility(night, language), pricePerNight, price].join(
            ', ',
          )}
          key={night}
          label={writeDay(night, language)}
          value={price}
        />
      ))}
    </>
  );
}
