import type { CarouselImage } from '@/content/images/types';
import type { RoomDetailsParams } from '@/navigation/bookingParams';
import type { BookingState } from '@/store/slices/bookingSlice';

type Selection = Pick<BookingState, 'selectedRoom' | 'hotelAmenities' | 'accessibleAmenities'> & {
  roomImages?: CarouselImage[];
};

/** The page of the room that was chosen. None for a room without a name or a code. */
export function buildRoomDetailsParamsFromBookingSelection({
  selectedRoom,
  hotelAmenities,
  accessibleAmenities,
  roomImages = [],
}: Selection): RoomDetailsParams | null {
  if (!selectedRoom?.roomTypeCode?.trim() || !selectedRoom.roomName?.trim()) return null;
  const { roomTypeCode, roomName, roomDescription, accessible, noOfUnits } = selectedRoom;
  // Rooms of stays that were booked before come with texts in place of both.
  const units = Number.parseFloat(String(noOfUnits));
  return {
    roomTypeCode,
    roomName,
    roomDescription,
    hotelAmenities,
    accessibleAmenities,
    images: roomImages,
    isAccessible: String(accessible) === 'true',
    ...(Number.isFinite(units) && { numberOfUnits: units }),
  };
}
