/*
 * Backs the party screen with a draft. The store is read once, with the counts clamped to their
 * limits; the setters and the age picker then change only the draft, and applyChanges checks the
 * ages, dispatches the values and goes back. The list of ages is kept as long as the number of
 * children, so both places that set this number also run fitAges.
 */
import { useState } from 'react';

import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import {
  selectAdults,
  selectBringingPets,
  selectChildren,
  selectChildrenAges,
  selectRoomCount,
  setAdults,
  setBringingPets,
  setChildAge,
  setChildren,
  setRoomCount,
} from '@/store/slices/bookingSlice';
import type { RootState } from '@/store/store';
import type { ChildAge } from '@/store/types/search';

import { clampCount, counterLimits } from '@/booking/criteria/counterLimits';
import { useAgePicker } from './useAgePicker';

/** As many ages as there are children: the last ones go, new ones are still to be chosen. */
const fitAges = (ages: readonly ChildAge[], count: number): ChildAge[] =>
  Array.from({ length: count }, (_, index) => ages[index] ?? null);

/** What the search holds, as far as this screen allows it. */
function readParty(state: RootState) {
  // Clamped before the ages are read, because their list is cut or filled to this number.
  const children = clampCount(selectChildren(state), counterLimits.children);
  return {
    rooms: clampCount(selectRoomCount(state), counterLimits.rooms),
    adults: clampCount(selectAdults(state), counterLimits.adults),
    children,
    ages: fitAges(selectChildrenAges(state), children),
    pets: selectBringingPets(state),
  };
}

/** A working copy of the party, written back by Apply only. */
export function usePartyCompositionScreen() {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const store = useAppStore();
  // Reads the store without subscribing to it, so later changes there don't overwrite what the
  // guest has entered.
  const [party, setParty] = useState(() => readParty(store.getState()));
  const change = (changes: Partial<typeof party>) => setParty((before) => ({ ...before, ...changes }));
  const agePicker = useAgePicker(party.ages, (child, age) =>
    change({ ages: party.ages.map((before, index) => (index === child ? age : before)) }),
  );

  const applyChanges = () => {
    // A null is an age still to be chosen. One of them stops everything before the first dispatch,
    // so the store never gets half a party from here.
    if (party.ages.includes(null)) {
      showAlert(t('book.party.composition.childAgeError'), undefined, [{ text: t('common.ok') }]);
      return;
    }
    dispatch(setRoomCount(party.rooms));
    dispatch(setAdults(party.adults));
    dispatch(setChildren(party.children));
    party.ages.forEach((age, index) => dispatch(setChildAge({ index, age })));
    dispatch(setBringingPets(party.pets));
    goBack();
  };

  return {
    party,
    setRoomCountState: (rooms: number) => change({ rooms }),
    setAdultCount: (adults: number) => change({ adults }),
    // Number and ages change in one step. From the ages [4, 7], 3 children give [4, 7, null] and 1
    // child gives [4]; going back to 2 then asks for the second age anew.
    setChildrenCount: (children: number) => change({ children, ages: fitAges(party.ages, children) }),
    setBringingPetsState: (pets: boolean) => change({ pets }),
    agePicker,
    applyChanges,
  };
}
