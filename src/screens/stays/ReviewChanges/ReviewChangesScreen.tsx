/*
 * Shows a stay beside the change chosen for it, and the outcome once the change is sent. The
 * confirmation number from the route selects the stays to compare, and the reservation channel
 * found with them goes into the hook that completes the change. That hook's result is the shared
 * state: it decides whether the review is still mounted, whether the blur covers the screen and
 * what the confirmation shows. The confirmation is rendered throughout and comes last, so it lies
 * over the rest.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { theme } from '@/components/theme/theme';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { usePrefetchConfirmation } from '@/screens/booking/shared/confirmation/usePrefetchConfirmation';

import { ChangeConfirmation } from './confirmation/ChangeConfirmation';
import { Review } from './Review';
import { useComparedStays } from './useComparedStays';
import { useCompleteChange } from './useCompleteChange';

/** The last look at a change, and its confirmation. */
export function ReviewChangesScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.ReviewChanges>>();
  const { confirmationNumber } = params;
  const stays = useComparedStays(confirmationNumber);
  // Undefined as long as the look-up holds no retrieved stay; the hook below is called regardless.
  const reservationChannel = stays.lookup?.retrieve?.reservationChannel;
  usePrefetchConfirmation();
  const change = useCompleteChange({ confirmationNumber, reservationChannel });
  return (
    <View style={styles.screen}>
      {!change.isReviewOver && <Review {...params} change={change} stays={stays} />}
      <FullscreenBlurLoadingOverlay visible={change.isLookingUp} />
      <ChangeConfirmation change={change} confirmationNumber={confirmationNumber} stays={stays} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
});
