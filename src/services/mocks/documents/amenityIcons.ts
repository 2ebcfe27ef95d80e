/*
 * A canned list of amenity icons with a single entry, the meeting room.
 */
import type { AmenityIconsContent } from '@/content/fetchers/properties';

export const amenityIconsDocument: AmenityIconsContent = {
  data: { amenitiesIconList: { items: [{ iconId: 'meetingRoom', amenityName: 'Meeting Room' }] } },
};
