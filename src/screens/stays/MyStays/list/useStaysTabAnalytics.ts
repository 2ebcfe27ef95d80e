/*
 * Builds the analytics of one list of stays and wraps its two actions with their reports. The kind
 * of list picks fixed English texts and URLs, which the returned functions put into events. An
 * effect watches for the list becoming empty and reports that by itself, using a ref to remember
 * what it has already told.
 */
import { useEffect, useRef } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import {
  createStaysEmptyStatePageViewEvent,
  createStaysHeroImageClickEvent,
  createStaysLinkClickEvent,
  createStaysToggleEvent,
  getStaysListDescription,
  staysAnalyticsUrls,
  type StayType,
} from '@/screens/stays/shared/events/staysEvents';

/** As reports know the lists, whatever language the guest reads. */
const lists = {
  upcoming: {
    cardText: 'Hotel Card',
    cardUrl: staysAnalyticsUrls.upcomingCard,
    emptyStateHeader: 'No Upcoming Stays Found',
    missingStayHeader: 'Missing a Upcoming Stay?',
  },
  past: {
    cardText: 'Hotel Card',
    cardUrl: staysAnalyticsUrls.pastCard,
    emptyStateHeader: 'No Past Reservations',
    missingStayHeader: 'Missing a Past Stay?',
  },
  cancelled: {
    cardText: 'Canceled Reservation Card',
    cardUrl: staysAnalyticsUrls.cancelledCard,
    emptyStateHeader: 'No Cancelled Reservations',
    missingStayHeader: 'Missing a Cancelled Reservation?',
  },
} satisfies Record<StayType, object>;

interface Options {
  stayType: StayType;
  hasStays: boolean;
  /** Nothing is known yet. */
  isLoading?: boolean;
  /**
   * Both actions may be left out; the press is then still reported and nothing follows.
   */
  onSearchHotels?: () => void;
  onCallMemberServices?: () => void;
}

/** What one of the lists of stays reports: each press before it acts, and each time that the list is empty. */
export function useStaysTabAnalytics({
  stayType,
  hasStays,
  isLoading = false,
  onSearchHotels,
  onCallMemberServices,
}: Options) {
  const { dispatchEvent } = useAnalytics();
  // A ref rather than state, since changing it need not draw anything again.
  const isEmptyReported = useRef(false);
  const componentDescription = getStaysListDescription(stayType);
  const { cardText, cardUrl, emptyStateHeader, missingStayHeader } = lists[stayType];

  // An empty list is reported once, and the flag stops a repeat when the effect runs again. Once
  // stays appear the flag falls back to false, so a later emptying is reported anew. Loading
  // returns before the flag is touched: going from empty through loading to empty gives one
  // report, not two.
  useEffect(() => {
    if (isLoading) return;
    if (!hasStays && !isEmptyReported.current) dispatchEvent(createStaysEmptyStatePageViewEvent({ stayType }));
    isEmptyReported.current = !hasStays;
  }, [dispatchEvent, hasStays, isLoading, stayType]);

  // Shared by the card and the two actions, which differ only in heading, text and URL.
  const dispatchLinkClick = (headerText: string, linkText: string, linkUrl: string) =>
    dispatchEvent(createStaysLinkClickEvent({ headerText, linkText, linkUrl, componentDescription }));

  return {
    componentDescription,
    dispatchEvent,
    dispatchStayCardClick: (headerText: string) => dispatchLinkClick(headerText, cardText, cardUrl),
    dispatchStayCardImageClick: (propertyName?: string) =>
      dispatchEvent(createStaysHeroImageClickEvent({ type: 'Hotel Card Image', propertyName, componentDescription })),
    // Expects the state after the toggle, not the one before it.
    dispatchWishlistToggle: (isFavoriteAfterToggle: boolean) =>
      dispatchEvent(createStaysToggleEvent({ type: componentDescription, isFavoriteAfterToggle })),
    // The heading is the empty state's, as this action belongs to its button.
    handleSearchHotelsPress: () => {
      dispatchLinkClick(emptyStateHeader, 'Search Hotels', staysAnalyticsUrls.searchHotels);
      onSearchHotels?.();
    },
    // Carries the heading about a missing stay wherever the link stands, so the report doesn't
    // tell the footer from the empty state.
    handleCallMemberServicesPress: () => {
      dispatchLinkClick(missingStayHeader, 'Call Member Services', staysAnalyticsUrls.callMemberServices);
      onCallMemberServices?.();
    },
  };
}
