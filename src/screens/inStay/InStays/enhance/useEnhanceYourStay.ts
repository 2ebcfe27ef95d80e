/*
 * Turns the editors' cards into ones that this guest can press. The list is first cut to what the
 * hotel can serve now, then the car rental card takes over the personal offer, and last each card
 * gets its handlers. A press reports to analytics before it opens anything. The state of the
 * Applebee's interstitial lives here too: a card opens it, and the caller gets the rest of its
 * props to render.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import {
  createInStayApplebeesExitLinkEvent,
  createInStayCardClickEvent,
  inStayAnalyticsHeaders,
  inStayCardUrl,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useClockText } from '@/booking/dates/useCalendarDay';
import { isWithinStayDates } from '@/booking/stays/stayWindow';
import { DateUtils } from '@/content/dates/DateUtils';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';

import { canOrderFromApplebees, getApplebeesEmFromProperty } from '../restaurant/applebeesOrder';
import { useGetApplebeesInterstitial } from '../restaurant/useGetApplebeesInterstitial';
import { useLaunchApplebeesOrder } from '../restaurant/useLaunchApplebeesOrder';
import type { EnhanceYourStayCard, EnhanceYourStayKey } from './enhanceYourStayCards';
import { useCarRentalOffer } from './useCarRentalOffer';
import { useEnhanceYourStayAvailability } from './useEnhanceYourStayAvailability';
import { useGetEnhanceYourStay } from './useGetEnhanceYourStay';
import { useOpenHotelDetails } from './useOpenHotelDetails';

/** The restaurant delivers from the check-in to the check-out. */
function useCanOrderNow(property: ReservationProperty | undefined, stay: Reservation): boolean {
  const { checkInTime, checkOutTime } = property ?? {};
  // The clock hook works with text, so the answer travels as "true" or "false". It must be
  // compared as a word below, since the text "false" would itself count as true.
  const isInHouse = useClockText(() => String(isWithinStayDates(stay, DateUtils.now, checkInTime, checkOutTime)));
  return isInHouse === 'true' && canOrderFromApplebees(property);
}

function useApplebeesInterstitial(property: ReservationProperty | undefined, stay: Reservation, hotelAddress: string) {
  const [isOpen, setIsOpen] = useState(false);
  // It lies over the whole app, and a link from outside may lead away from the hub.
  useFocusEffect(useCallback(() => () => setIsOpen(false), []));
  const launchApplebeesOrder = useLaunchApplebeesOrder(stay);
  return {
    open: () => setIsOpen(true),
    visible: isOpen,
    content: useGetApplebeesInterstitial(hotelAddress),
    onGoBack: () => setIsOpen(false),
    // Closes before launching, because the interstitial lies over the whole app and would cover
    // the order page.
    onContinue: () => {
      setIsOpen(false);
      launchApplebeesOrder(getApplebeesEmFromProperty(property));
    },
  };
}

/**
 * Typed as plain strings so that includes takes the key of any card, not just these two.
 */
const hotelKeys: readonly string[] = ['hotel-dining', 'explore-amenities'];

/** What the hotel and its partners offer to this guest now. */
export function useEnhanceYourStay(property: ReservationProperty | undefined, stay: Reservation, hotelAddress: string) {
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const { openDining, openAmenities } = useOpenHotelDetails(stay, property);
  // The opener stays behind for the card's press; the remaining props go to the interstitial as
  // they are.
  const { open: openApplebees, ...applebeesInterstitial } = useApplebeesInterstitial(property, stay, hotelAddress);
  const { hasDining, hasAmenities } = useEnhanceYourStayAvailability(property);
  const withCarRentalOffer = useCarRentalOffer();
  // Only these three depend on the hotel. A key that isn't listed, such as grubhub, yields
  // undefined and counts as available in the filter below, while false still hides its card.
  const isAvailable: Partial<Record<EnhanceYourStayKey, boolean>> = {
    applebees: useCanOrderNow(property, stay),
    'hotel-dining': hasDining,
    'explore-amenities': hasAmenities,
  };
  const open: Partial<Record<EnhanceYourStayKey, () => void>> = {
    applebees: openApplebees,
    'hotel-dining': openDining,
    'explore-amenities': openAmenities,
  };

  const press = ({ key, title, tapThroughLink }: EnhanceYourStayCard) => {
    // The hotel's cards report an address made from their key; the others report the editors'
    // link, which may be null.
    const url = hotelKeys.includes(key) ? inStayCardUrl(key) : tapThroughLink;
    const { tiles: headerText } = inStayAnalyticsHeaders;
    dispatchEvent(createInStayCardClickEvent({ headerText, cardText: title, cardUrl: url }));
    if (key === 'applebees') dispatchEvent(createInStayApplebeesExitLinkEvent({ linkText: title, linkUrl: url }));
    // A page of the app wins over the editors' link. A card with neither only sends its event.
    const openOwn = open[key];
    if (openOwn) openOwn();
    else if (tapThroughLink) void openLink(tapThroughLink);
  };

  // The filter applies to the fallback cards as well, so the list is empty for a hotel with
  // neither dining nor amenities. The offer has to be laid on before the handlers are made, or
  // press would report and open the editors' title and link instead.
  const cards = useGetEnhanceYourStay()
    .filter(({ key }) => isAvailable[key] ?? true)
    .map(withCarRentalOffer)
    .map((card) => {
      // Held in a constant so that the check for null still counts inside the handler that runs
      // later. Without a link there is no handler, and the section draws no button.
      const { ctaLink } = card;
      const onCtaPress = ctaLink ? () => void openLink(ctaLink) : undefined;
      return { ...card, onPress: () => press(card), onCtaPress };
    });
  return { cards, applebeesInterstitial };
}
