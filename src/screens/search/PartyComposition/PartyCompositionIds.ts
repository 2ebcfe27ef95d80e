/**
 * Gives the controls of the party screen the ids by which tests find them. Screen and tests read
 * them from here, so a changed id reaches both. The row of a child is named by its number, not its
 * index: the third child's is "party-composition-child-3-age-row".
 */
export const PartyCompositionIds = {
  roomsHintText: 'party-composition-screen-rooms-hint-text',
  roomsIncrementButton: 'party-composition-screen-rooms-increment-button',
  roomsDecrementButton: 'party-composition-screen-rooms-decrement-button',
  adultsHintText: 'party-composition-screen-adults-hint-text',
  adultsIncrementButton: 'party-composition-screen-adults-increment-button',
  adultsDecrementButton: 'party-composition-screen-adults-decrement-button',
  childrenHintText: 'party-composition-screen-children-hint-text',
  childrenIncrementButton: 'party-composition-screen-children-increment-button',
  childrenDecrementButton: 'party-composition-screen-children-decrement-button',
  maxRoomLinkText: 'party-composition-screen-max-room-link-text',
  applyButton: 'party-composition-screen-apply-button',
  petsToggle: 'party-composition-screen-pets-toggle',
  ageWheel: 'party-composition-screen-age-wheel',
  /** The number counts from 1. */
  childAgeRow: (child: number) => `party-composition-child-${child}-age-row`,
} as const;
