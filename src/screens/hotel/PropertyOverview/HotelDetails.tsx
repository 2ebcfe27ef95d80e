/*
 * Builds the body of the hotel page from the search record and the details that are loaded for it.
 * Loading, failure and content are judged separately, so the parts that need only the record
 * appear even when the details fail. Every hook runs before the early return for the loader, which
 * keeps their order the same in each render.
 */
import { useNavigation } from '@react-navigation/native';

import { createPropertyOverviewLinkClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useHasWaited } from '@/booking/property/useHasWaited';
import { readNumber } from '@/booking/rates/readNumber';
import { PropertyAlertPanel } from '@/components/PropertyAlertPanel/PropertyAlertPanel';
import { PropertyContact } from '@/components/PropertyContact/PropertyContact';
import { HotelMapPreview } from '@/components/PropertyMapPreview/HotelMapPreview';
import { ZRParticipationNotice } from '@/components/ZRParticipationNotice/ZRParticipationNotice';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { Screens } from '@/navigation/screens';
import type { PropertySearchResult } from '@/services/search/types';

import { HotelAmenities } from './amenities/HotelAmenities';
import { DetailsLoader } from './DetailsLoader';
import { DetailsNotice } from './DetailsNotice';
import { PropertySectionLinks } from './links/PropertySectionLinks';
import { useReportAlert } from './notice/useReportAlert';
import { PropertyHighUpOffer } from './promotions/PropertyHighUpOffer';
import { PropertyPromoCarousel } from './promotions/PropertyPromoCarousel';
import { SectionCards } from './sections/SectionCards';
import { useHotelDetails } from './useHotelDetails';
import { useRoomsAhead } from './useRoomsAhead';

interface HotelDetailsProps {
  record: PropertySearchResult;
  /**
   * Used for loading the details; the participation check and its notice go by the record's own
   * brand.
   */
  brandCode: string;
  onReviewPress: () => void;
}

/** All that a hotel's page says below its name. */
export function HotelDetails({ record, brandCode, onReviewPress }: HotelDetailsProps) {
  // What stays in details is the loading state, the retry, the badge images and the description.
  const { alert, amenities, content, ...details } = useHotelDetails(record, brandCode);
  const readMore = useReadMore(record.hotelName);
  // A coordinate that cannot be read becomes 0, so the preview and the map screen get numbers, and
  // the same ones. The contact block receives the record's raw values instead.
  const position = { latitude: readNumber(record.latitude) ?? 0, longitude: readNumber(record.longitude) ?? 0 };
  const navigation = useNavigation();
  const openMap = () => navigation.navigate(Screens.PropertyMapDetail, { ...position, hotelName: record.hotelName });
  const isZRParticipant = useIsZRParticipant(record.brand);
  const hasWaited = useHasWaited();
  useReportAlert(alert?.message);
  useRoomsAhead(record);
  // What comes late would push away what the guest is reading.
  if (details.isLoading && !hasWaited) return <DetailsLoader />;
  // Reached once loading ends or the wait is over, so alert and content may still be undefined
  // here: spreading an undefined alert passes no props, and the section cards are left out. The
  // failure notice does not replace content, and both can show. A rating count of 0 or none means
  // no reviews link.
  return (
    <>
      {!isZRParticipant && <ZRParticipationNotice brandCode={record.brand} />}
      <PropertyAlertPanel {...alert} />
      <PropertyHighUpOffer highUpOffer={content?.highUpOfferDetails} />
      <PropertyContact
        hotelAddressLine={record.address1}
        hotelCity={record.city}
        hotelCountryCode={record.countryCode}
        hotelName={record.hotelName}
        hotelPostalCode={record.postalCode}
        hotelState={record.state}
        latitude={record.latitude}
        longitude={record.longitude}
        phone={record.phone1 ?? ''}
      />
      <HotelMapPreview {...position} onPress={openMap} />
      <HotelAmenities
        amenities={amenities}
        badgeImages={details.badgeImages}
        hotelName={record.hotelName}
        onReadMorePress={readMore}
        propertySubtitle={details.description}
      />
      <PropertyPromoCarousel />
      {details.hasFailed && <DetailsNotice onRetry={details.retry} />}
      {content && <SectionCards content={content} />}
      <PropertySectionLinks
        hasAmenities={amenities.length > 0}
        hasHotelnPolicies
        hasReviews={Boolean(record.ratingCount)}
        onReviewPress={onReviewPress}
      />
    </>
  );
}

/**
 * Gives back the press handler for the description's link. The labels in the event are fixed
 * English text, so they do not change with the guest's language.
 */
function useReadMore(hotelName: string) {
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  return () => {
    dispatchEvent(
      createPropertyOverviewLinkClickDataEvent(hotelName, 'Read More Modal', 'Read More', 'Hotel Description'),
    );
    navigation.navigate(Screens.HotelInformation);
  };
}
