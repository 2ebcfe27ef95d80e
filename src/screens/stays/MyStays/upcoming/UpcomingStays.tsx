/*
 * Lists the stays that are under way or to come, each as a full property card with the stay's
 * details inside. One hook supplies the items, the favourites and the handlers, and the tab object
 * reports presses to analytics before the handlers act on them. Items arrive ready to render, with
 * reservation, stay info and hotel data side by side, so nothing is sorted or looked up here.
 */
import { useUpcomingStays, type UpcomingStayItem } from '@/booking/stays/useUpcomingStays';
import { useContentCard } from '@/components/journeyOffers/useContentCard';
import { PropertyCard } from '@/components/PropertyCard/PropertyCard';
import { StayCardContent } from '@/screens/stays/shared/StayCardContent';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

import { StaysList } from '../list/StaysList';
import { useStaysTab } from '../list/useStaysTab';

/**
 * Kept outside the component because it needs nothing from it, and so stays the same function from
 * render to render.
 */
const getConfirmationNumber = ({ reservation }: UpcomingStayItem) => reservation.confirmationNumber;

/** The stays that are under way or to come. */
export function UpcomingStays() {
  const { upcomingStays, isFavorite, isMutating, openStay, handleWishlistPress } = useUpcomingStays();
  const tab = useStaysTab('upcoming', upcomingStays.length > 0);
  useContentCard('stay-detail'); // ahead of the page that shows it

  const renderStay = ({ reservation, stayInfo, propertyCardData: hotel }: UpcomingStayItem) => (
    <PropertyCard
      isFavorite={isFavorite(hotel.hotelCode)}
      onHeroImagePressAnalytics={() => tab.dispatchStayCardImageClick(hotel.hotelName)}
      onPress={() => {
        tab.dispatchStayCardClick(hotel.hotelName);
        openStay(reservation);
      }}
      onWishlistPress={() => {
        // Reports the state the press asks for, the opposite of the current one, as in the list of
        // past stays.
        tab.dispatchWishlistToggle(!isFavorite(hotel.hotelCode));
        handleWishlistPress(hotel);
      }}
      property={hotel}
      testID={StaysIds.upcomingStayCard(reservation.confirmationNumber)}
      wishlistDisabled={isMutating}
    >
      <StayCardContent stayInfo={stayInfo} />
    </PropertyCard>
  );
  return (
    <StaysList getConfirmationNumber={getConfirmationNumber} renderStay={renderStay} stays={upcomingStays} tab={tab} />
  );
}
