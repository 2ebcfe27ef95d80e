/*
 * Builds the map from tile to action that useInStayLayout hands to useQuickActions. The Canary
 * parameters, the openers of the hotel details and the key message come in as options, while
 * navigation, Uber and the feedback flow are reached from here.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';
import { usePastStaysActions } from '@/screens/stays/shared/usePastStaysActions';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import type { getCanaryNavParams } from '../../shared/canary/canaryConfig';
import { openUber } from '../quickActions/openUber';
import type { QuickActionHandlers } from '../quickActions/phasePresets';

interface TileOptions {
  stay: Reservation;
  propertyName: string;
  canaryParams: ReturnType<typeof getCanaryNavParams>;
  /**
   * Called by the key tile, which explains and opens no key itself: the layout passes the
   * DIGITAL_KEY_LOCKED message here.
   */
  explainKey: () => void;
  openDining: () => void;
  openAmenities: () => void;
}

/** What the hub's tiles do for this stay. */
export function useTileHandlers(options: TileOptions): QuickActionHandlers {
  const { stay, canaryParams } = options;
  const navigation = useNavigation();
  // A null user is a guest who hasn't signed in; only then does the whole reservation travel in
  // the navigation parameters.
  const isMember = useAppSelector(selectUser) !== null;
  const { handlePastStayFeedbackPress } = usePastStaysActions();
  const { confirmationNumber } = stay;
  return {
    onDigitalKey: options.explainKey,
    onTransportation: () => void openUber(),
    onReservation: () =>
      navigation.navigate(Screens.UpcomingStayDetails, {
        confirmationNumber,
        // Guests who looked their stay up have no list in which its page could find it.
        ...(!isMember && { reservation: stay }),
      }),
    onTipping: () => navigation.navigate(Screens.CanaryTipping, canaryParams),
    onDining: options.openDining,
    onAmenities: options.openAmenities,
    onBookAnother: () => navigation.navigate(Screens.Tabs, { screen: Screens.Book }),
    onFeedback: () => handlePastStayFeedbackPress(stay, options.propertyName),
  };
}
