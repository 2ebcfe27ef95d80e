/*
 * Connects the row of nearby places with navigation, analytics and links. The property's
 * coordinates feed the place search, its results go to the carousel, and the carousel calls back
 * with the pressed place or for the whole area. Without places the carousel renders nothing, so
 * this component needs no check of its own.
 */
import { useNavigation } from '@react-navigation/native';

import {
  attractionAnalyticsLabel,
  createInStayCardClickEvent,
  inStayAnalyticsHeaders,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { Screens } from '@/navigation/screens';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';

import type { PlaceCarouselItem } from '../../shared/places/placeItems';
import { InStayTestIds } from '../InStayTestIds';
import { InStaySectionCarousel } from './InStaySectionCarousel';
import { useFoursquarePlaces } from './useFoursquarePlaces';

interface AttractionsSectionProps {
  stay: Reservation;
  property?: ReservationProperty;
}

/** What there is to see near the hotel. Nothing while nobody knows of any. */
export function AttractionsSection({ stay, property }: AttractionsSectionProps) {
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  // Defaults take the place of an early return here, because the hook below has to run on every
  // render, with or without a property.
  const { latitude = '', longitude = '', propertyName: hotelName = '' } = property ?? {};
  const { places } = useFoursquarePlaces(latitude, longitude);

  // The click is reported before the link opens, and also for a place that has no link: an empty
  // actionUrl is sent as null and nothing opens. Position 2 with the title 'Fig Tree' is reported
  // as '2. Fig Tree'.
  const openPlace = ({ title, actionUrl }: PlaceCarouselItem, position: number) => {
    const { areaAttractions: headerText } = inStayAnalyticsHeaders;
    const cardText = attractionAnalyticsLabel(position, title);
    dispatchEvent(createInStayCardClickEvent({ headerText, cardText, cardUrl: actionUrl || null }));
    if (actionUrl) void openLink(actionUrl);
  };
  // Hands over the same coordinates that the search used, so the area screen starts from the same
  // point as this row.
  const exploreArea = () =>
    navigation.navigate(Screens.AreaAttractions, {
      hotelLatitude: latitude,
      hotelLongitude: longitude,
      hotelName,
      brandCode: stay.rooms.brandId,
      hotelCode: stay.rooms.propertyCode,
    });

  return (
    <InStaySectionCarousel
      items={places}
      onItemPress={openPlace}
      onKeepExploringPress={exploreArea}
      testID={InStayTestIds.attractions}
    />
  );
}
