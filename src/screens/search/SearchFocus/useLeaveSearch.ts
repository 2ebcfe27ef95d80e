import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { resetNavigationToBook } from '@/navigation/resets';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

/** Where a choice leads: to the Book tab, unless the screen that asked wants the guest back. */
export function useLeaveSearch() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.SearchFocus>>();
  return () => {
    Keyboard.dismiss();
    const isAwaited = params?.resetToBookOnSelect === false && navigation.canGoBack();
    if (isAwaited) navigation.goBack();
    else resetNavigationToBook(navigation);
  };
}
