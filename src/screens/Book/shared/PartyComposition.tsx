import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/app/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { useLocale } from '@/content/useLocale';
import { buildPartyMixLabelWithRoom } from '@/screens/PartyComposition/shared/partyMixLabel';
import { useAppSelector } from '@/store/hooks';
import { selectAdults, selectBringingPets, selectChildren, selectRoomCount } from '@/store/slices/bookingSlice';

import { SummaryField } from './SummaryField';

/** "2 Rooms, 5 Guests, Pets". */
export function PartyComposition() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const party = buildPartyMixLabelWithRoom({
    numberOfRooms: useAppSelector(selectRoomCount),
    roomLabelSingular: t('book.search.roomLabel'),
    roomLabelPlural: t('book.search.roomsLabel'),
    numberOfAdults: useAppSelector(selectAdults),
    numberOfChildren: useAppSelector(selectChildren),
    guestLabelSingular: t('book.search.guestLabel'),
    guestLabelPlural: t('book.search.guestsLabel'),
    hasPets: useAppSelector(selectBringingPets),
    petsLabel: t('book.search.petsLabel'),
  });
  return (
    <SummaryField
      label={t('book.search.partyLabel')}
      onPress={() => navigation.navigate(Screens.PartyComposition)}
      testID={BookIds.partyCompositionLabel}
      value={party}
    />
  );
}
