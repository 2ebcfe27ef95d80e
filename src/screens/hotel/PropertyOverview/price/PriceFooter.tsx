/*
 * Fits the result of useHotelPrice to the sticky footer and adds the button for choosing a room.
 * It keeps no state: the price comes in as a prop and presses go out through the callbacks.
 */
import { StickyFooter } from '@/components/StickyFooter/StickyFooter';
import { useLocale } from '@/content/useLocale';

import { PropertyFooterButton } from './PropertyFooterButton';
import type { HotelPrice } from './useHotelPrice';

interface PriceFooterProps {
  price: HotelPrice;
  isBookable: boolean;
  /**
   * Only enables the button; which variant the footer shows depends on isBookable.
   */
  canSelectRoom: boolean;
  onSelectRoom: () => void;
  onPriceCalendarPress: () => void;
}

/** What a night costs, and the way to the rooms. */
export function PriceFooter({ price, isBookable, canSelectRoom, onSelectRoom, ...props }: PriceFooterProps) {
  const { t } = useLocale();
  // Loading is shown only while there is no availability status, so a price already known from the
  // hotel's card stays visible while the hotel's own answer is awaited.
  const { bookWithPoints, availabilityStatus, isLoading, hasFailed } = price;
  const payment = bookWithPoints ? 'defaultWithPoints' : 'defaultWithPrice';
  return (
    <StickyFooter
      actionButton={
        <PropertyFooterButton
          disabled={!canSelectRoom}
          label={t('book.roomsAndRates.selectRoom')}
          onPress={onSelectRoom}
        />
      }
      currencyCode={price.currencyCode}
      isRateLoading={isLoading && !availabilityStatus}
      onPriceCalendarPress={props.onPriceCalendarPress}
      onRetry={hasFailed ? price.retry : undefined}
      price={price.cashPrice}
      priceDisplayType={price.priceDisplayType}
      priceInPoints={price.priceInPoints}
      totalForStay={price.totalForStay}
      variant={isBookable ? payment : 'unavailableProperty'}
    />
  );
}
