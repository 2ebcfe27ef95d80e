import type { Translate } from '@/content/useLocale';
import type { SearchCriteria } from '@/store/types/search';

const choose = (count: number, singular: string, plural: string) => `${count} ${count === 1 ? singular : plural}`;

interface RoomsAndGuests {
  numberOfRooms: number;
  roomLabelSingular: string;
  roomLabelPlural: string;
  numberOfAdults: number;
  numberOfChildren: number;
  guestLabelSingular: string;
  guestLabelPlural: string;
  hasPets: boolean;
  petsLabel: string;
}

/** "2 Rooms, 5 Guests, Pets". */
export function buildPartyMixLabelWithRoom(party: RoomsAndGuests): string {
  const guests = party.numberOfAdults + party.numberOfChildren;
  return [
    choose(party.numberOfRooms, party.roomLabelSingular, party.roomLabelPlural),
    choose(guests, party.guestLabelSingular, party.guestLabelPlural),
    ...(party.hasPets ? [party.petsLabel] : []),
  ].join(', ');
}

type Party = Pick<SearchCriteria, 'roomCount' | 'adults' | 'children' | 'bringingPets'>;

/** The same in the guest's language. */
export const describeParty = ({ roomCount, adults, children, bringingPets }: Party, t: Translate): string =>
  buildPartyMixLabelWithRoom({
    numberOfRooms: roomCount,
    roomLabelSingular: t('book.search.roomLabel'),
    roomLabelPlural: t('book.search.roomsLabel'),
    numberOfAdults: adults,
    numberOfChildren: children,
    guestLabelSingular: t('book.search.guestLabel'),
    guestLabelPlural: t('book.search.guestsLabel'),
    hasPets: bringingPets,
    petsLabel: t('book.search.petsLabel'),
  });
