/**
 * Joins counts and their labels into one line of text, leaving out pets when there are none. The
 * singular goes with exactly 1, so 0 takes the plural.
 */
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
  // Adults and children are one number here: 2 and 3 give "5 Guests".
  const guests = party.numberOfAdults + party.numberOfChildren;
  return [
    choose(party.numberOfRooms, party.roomLabelSingular, party.roomLabelPlural),
    choose(guests, party.guestLabelSingular, party.guestLabelPlural),
    ...(party.hasPets ? [party.petsLabel] : []),
  ].join(', ');
}
