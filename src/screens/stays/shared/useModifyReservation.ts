import { useNavigation } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';
import { setRetrievedRoomName } from '@/store/slices/bookingSlice';

type BookedStay = RouteParams[typeof Screens.ModifyStay] & {
  /** As the hotel calls the room; else the reservation's own word counts. */
  retrievedRoomName?: string;
};

/** Opens the change of a stay. */
export function useModifyReservation() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  return {
    modifyReservation: ({ retrievedRoomName = '', ...params }: BookedStay) => {
      if (!params.confirmationNumber) return;
      dispatch(setRetrievedRoomName(retrievedRoomName));
      navigation.navigate(Screens.ModifyStay, params);
    },
  };
}
