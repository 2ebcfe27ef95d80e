/*
 * Wraps the price toggle in a header that can take the screen reader's focus. The route's
 * parameters decide whether it does, and the toggle's props pass through unchanged.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PriceToggle, type PriceToggleProps } from '@/components/PriceToggle/PriceToggle';
import { theme } from '@/components/theme/theme';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useHeaderFocus } from '@/navigation/useHeaderFocus';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';

/** Prices in money or in points. Screen readers begin here when the guest comes back with another search. */
export function PriceHeader(props: PriceToggleProps) {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.Rooms>>();
  // The route may have been opened without parameters, and then no focus is asked for. The ref has
  // to sit on the View that carries the header role, as that is the element to be focused.
  const ref = useHeaderFocus(params?.focusHeader ?? false);
  return (
    <View accessibilityRole="header" ref={ref} style={styles.header} testID={RoomsAndRatesIds.roomsScreenHeaderFocus}>
      <PriceToggle {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    backgroundColor: theme.color.background.default.lightest,
    paddingTop: theme.spacing.xs,
  },
});
