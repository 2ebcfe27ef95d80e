/*
 * Puts the list of offers and the page shown before an Applebee's order side by side. A single
 * hook feeds both, so a press on a card in the first can open the second.
 */
import type { Reservation, ReservationProperty } from '@/services/reservations/types';

import { InStayTestIds } from '../InStayTestIds';
import { ApplebeesInterstitial } from '../restaurant/ApplebeesInterstitial';
import { EnhanceYourStaySection } from './EnhanceYourStaySection';
import { useEnhanceYourStay } from './useEnhanceYourStay';

interface EnhanceYourStayProps {
  stay: Reservation;
  /**
   * May be missing; the hook accepts that.
   */
  property?: ReservationProperty;
  address: string;
}

/** What the hotel and its partners offer, and what guests read before they order dinner. */
export function EnhanceYourStay({ stay, property, address }: EnhanceYourStayProps) {
  const { cards, applebeesInterstitial } = useEnhanceYourStay(property, stay, address);
  return (
    <>
      <EnhanceYourStaySection cards={cards} testID={InStayTestIds.enhanceYourStay} />
      <ApplebeesInterstitial {...applebeesInterstitial} />
    </>
  );
}
