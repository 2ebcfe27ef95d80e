import { createModifyStayButtonClickEvent, modifyStayAnalyticsUrls } from '@/analytics/events/modifyStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { RoomTypeGroup } from '@/booking/property/roomTypeGroups';
import type { CarouselImage } from '@/content/images/types';
import { useAppSelector } from '@/store/hooks';
import {
  selectAccessibleAmenities,
  selectCurrentStay,
  selectHotelAmenities,
  selectSelectedProperty,
} from '@/store/slices/bookingSlice';

import { CurrentStayDetails } from './CurrentStayDetails';

interface CurrentStayPanelProps {
  /** All that are offered, whatever the guest filters. */
  rooms: readonly RoomTypeGroup[];
  roomImages: Readonly<Record<string, CarouselImage[]>>;
}

/** The stay that is being changed. What is offered now of its room completes what the reservation tells. */
export function CurrentStayPanel({ rooms: offered, roomImages }: CurrentStayPanelProps) {
  const { dispatchEvent } = useAnalytics();
  const hotelName = useAppSelector(selectSelectedProperty)?.hotelName ?? '';
  const hotelAmenities = useAppSelector(selectHotelAmenities);
  const accessibleAmenities = useAppSelector(selectAccessibleAmenities);
  const stay = useAppSelector(selectCurrentStay);
  if (!stay) return null;

  // Rooms may share a code, and with it their photos.
  const rooms = offered.filter(({ roomTypeCode }) => roomTypeCode === stay.roomTypeCode);
  const room = rooms.find(({ roomName }) => !stay.roomName || roomName === stay.roomName);
  const images = rooms.length > 0 ? roomImages[stay.roomTypeCode] : undefined;
  const reportRoomDetails = () =>
    dispatchEvent(
      createModifyStayButtonClickEvent({
        headerText: hotelName,
        buttonText: 'Room Details',
        buttonUrl: modifyStayAnalyticsUrls.roomDetails,
        componentDescription: 'Modify Stay',
      }),
    );
  return (
    <CurrentStayDetails
      accessibleAmenities={accessibleAmenities}
      hotelAmenities={hotelAmenities}
      imageUrl={images?.[0]?.asset._dmS7Url}
      isAccessible={room?.roomType.accessible}
      nightlyRate={stay.nightlyRate}
      numberOfUnits={room?.roomType.noOfUnits}
      onRoomDetailsAnalytics={reportRoomDetails}
      partyAndRoomSummary={stay.partyAndRoomSummary}
      rateName={stay.rateName}
      roomDescription={room?.roomType.roomDescription ?? stay.roomDescription}
      roomImages={images}
      roomName={room?.roomName || stay.roomName}
      roomTypeCode={stay.roomTypeCode}
    />
  );
}
