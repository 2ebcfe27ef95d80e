/*
 * Gathers what the home screen needs: the sign-in state, whether a stay is coming up, the cards to
 * discover and a handler for their links. Beside that it ends the home entrance in the store when
 * the screen loses focus or goes away.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { useCredentials } from '@/auth/useCredentials';
import { getUpcomingReservations } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';
import { endHomeEntrance } from '@/store/slices/homeEntranceSlice';

import { useGetHomeDiscoverMore } from './discoverMore/useGetHomeDiscoverMore';

export function useHomeScreen() {
  const { isAuthenticated } = useCredentials();
  const { reservations } = useGetMemberReservations();
  const navigation = useNavigation();
  useEntranceEnd();
  return {
    isAuthenticated,
    hasUpcomingStay: isAuthenticated && getUpcomingReservations(reservations).length > 0,
    discoverMoreCards: useGetHomeDiscoverMore(),
    /** For the screens that editors may name. */
    handleDiscoverMoreScreenNavigation: (screen: string) => {
      // This name must match to the letter, while "offers" matches in any case. Other names do
      // nothing.
      if (screen === 'OurBrands') navigation.navigate(Screens.OurBrands);
      else if (screen.toLowerCase() === 'offers') navigation.navigate(Screens.DealsOffersScreen);
    },
  };
}

/** Whoever comes back to the page finds it as it was. */
function useEntranceEnd() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(() => {
    const end = () => void dispatch(endHomeEntrance());
    const unsubscribe = navigation.addListener('blur', end);
    // A screen can be unmounted without a blur, so the clean-up ends the entrance as well. After a
    // blur the action is simply dispatched once more.
    return () => {
      unsubscribe();
      end();
    };
  }, [dispatch, navigation]);
}
