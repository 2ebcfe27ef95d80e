import { StayDetailsContainer } from './StayDetailsContainer';
import { StayDetailsHero } from './StayDetailsHero';
import { StayDetailsPropertyContact } from './StayDetailsPropertyContact';
import { StayDetailsRoomDetails } from './StayDetailsRoomDetails';
import { StayDetailsSummary } from './StayDetailsSummary';

/** The blocks of a stay's page, in the order in which they stand there. They only show what they are given. */
export const StayDetails = {
  Container: StayDetailsContainer,
  Hero: StayDetailsHero,
  Summary: StayDetailsSummary,
  PropertyContact: StayDetailsPropertyContact,
  RoomDetails: StayDetailsRoomDetails,
};
