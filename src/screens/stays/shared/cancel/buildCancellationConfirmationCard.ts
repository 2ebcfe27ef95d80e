/*
 * Shapes what a screen knows of a stay, together with the result of its cancellation, into the
 * card of the confirmation page.
 */
import type { CancellationConfirmationCard, StayDateRange } from '@/navigation/bookingParams';

type Shared = Omit<
  CancellationConfirmationCard,
  'propertyAddress' | 'dateRange' | 'cancellationConfirmationNumber' | 'cancelledAt'
>;

/** What a screen knows of the stay that may be canceled on it. */
export interface ConfirmationCardDetails extends Shared, Partial<StayDateRange> {
  /** The street. */
  propertyAddress?: string;
  propertyCity?: string;
  propertyState?: string;
  propertyPostalCode?: string;
}

/**
 * The address parts and the two dates are taken out first, so they don't reach the card as loose
 * fields; the rest passes through. The cancellation is spread last and so has the final word.
 */
export function buildCancellationConfirmationCard(
  details: ConfirmationCardDetails,
  cancellation: Pick<CancellationConfirmationCard, 'cancellationConfirmationNumber' | 'cancelledAt'>,
): CancellationConfirmationCard {
  const { propertyAddress, propertyCity, propertyState, propertyPostalCode, checkInDate, checkOutDate, ...rest } =
    details;
  return {
    ...rest,
    propertyAddress: [propertyAddress, propertyCity, propertyState, propertyPostalCode].filter(Boolean).join(', '),
    dateRange: { checkInDate, checkOutDate },
    ...cancellation,
  };
}
