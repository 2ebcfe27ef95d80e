import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { CloseButton } from '@/components/GlobalHeader/CloseButton';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';

/** A guest may have several stays: the hub shows the one that was ordered for. */
export function navigateToInStaysFromApplebeesOrder(
  navigation: Pick<NavigationProp<RouteParams>, 'navigate'>,
  reservation: Reservation | undefined,
) {
  const hub = { screen: Screens.InStays, params: reservation && { reservation }, pop: true } as const;
  navigation.navigate(Screens.Tabs, { screen: Screens.MyStays, params: hub }, { pop: true });
}

export function ApplebeesOrderWebViewCloseButton() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.ApplebeesOrderWebView>>();
  return <CloseButton onPress={() => navigateToInStaysFromApplebeesOrder(navigation, params.reservation)} />;
}
