import type { Translate } from '@/content/useLocale';
import type { RoomType } from '@/services/availability/types';

/** With more rooms than these nobody has to hurry. */
const FEW_ROOMS = 5;

/** "3 rooms left!"; empty when there are enough. */
export function getRoomsLeft({ noOfUnits: count }: Pick<RoomType, 'noOfUnits'>, t: Translate): string {
  if (count === 1) return t('book.roomsAndRates.oneRoomLeft');
  return count > 0 && count <= FEW_ROOMS ? t('book.roomsAndRates.roomsLeft', { count }) : '';
}

/** The room's name with what its photos' badges tell. */
export function getRoomLabel(
  { roomName, accessible }: Pick<RoomType, 'roomName' | 'accessible'>,
  availability: string,
  t: Translate,
): string {
  const badges = [accessible && 'Accessible', availability && 'Availability'].filter(Boolean).join('And');
  const key = `book.roomsAndRates.accessibility.roomCardLabel${badges && 'With'}${badges}`;
  return t(key, { roomName, availability });
}
