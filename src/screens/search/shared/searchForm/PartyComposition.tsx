/*
 * Puts the party of the search into words and opens the screen that edits it on a press. It only
 * reads the store; `describeParty` builds the text from the four values and the translator.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { useLocale } from '@/content/useLocale';
import { describeParty } from '@/screens/search/shared/party/partyMixLabel';
import { useAppSelector } from '@/store/hooks';
import { selectAdults, selectBringingPets, selectChildren, selectRoomCount } from '@/store/slices/bookingSlice';

import { SummaryField } from './SummaryField';

/** "2 Rooms, 5 Guests, Pets". */
export function PartyComposition() {
  const { t } = useLocale();
  const navigation = useNavigation();
  // Hooks stand inside this object, so none of its entries may become conditional: React needs
  // them in the same order at each render.
  const party = {
    roomCount: useAppSelector(selectRoomCount),
    adults: useAppSelector(selectAdults),
    children: useAppSelector(selectChildren),
    bringingPets: useAppSelector(selectBringingPets),
  };
  return (
    <SummaryField
      label={t('book.search.partyLabel')}
      onPress={() => navigation.navigate(Screens.PartyComposition)}
      testID={BookIds.partyCompositionLabel}
      value={describeParty(party, t)}
    />
  );
}
