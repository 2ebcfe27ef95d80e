import { isHeldScreen } from '@/navigation/heldScreens';
import { resetRootNavigator } from '@/navigation/resets';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';

/** From the rooms to the order: they show what is searched for or chosen now, not what they were opened for. */
const choicePages: readonly string[] = [
  Screens.Rooms,
  Screens.RoomDetails,
  Screens.RateDetails,
  Screens.Booking,
  Screens.RoomRateDetails,
  Screens.PaymentMethod,
  Screens.ReviewChanges,
];

/**
 * To be called before a rate is taken. A form that still lay beneath would show the new choice beside the guest who was typed
 * in for the old one. The rooms in front stay, and so does what is booked already: its page holds its guest.
 */
export function closeEarlierChoice(): void {
  const state = rootNavigationRef.getRootState();
  if (!state) return;
  const rooms = state.routes.findLastIndex(({ name }) => name === Screens.Rooms);
  const routes = state.routes.filter(
    ({ key, name }, index) => index >= rooms || !choicePages.includes(name) || isHeldScreen(key),
  );
  if (routes.length < state.routes.length) resetRootNavigator({ ...state, routes, index: routes.length - 1 });
}
