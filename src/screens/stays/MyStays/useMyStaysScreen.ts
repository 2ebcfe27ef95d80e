import { type NavigationProp, type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { useRefreshReservationsOnFocus } from '@/booking/stays/useRefreshReservationsOnFocus';
import type { MyStaysStackParams, StaysTabRoute } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';

const routes: Partial<Record<string, StaysTabRoute>> = { past: 'past', canceled: 'canceled' };

/** Keeps the stays fresh, and shows the list that whoever opened the screen has asked for: once, then the guest chooses. */
export function useMyStaysScreen(): void {
  const navigation = useNavigation<NavigationProp<MyStaysStackParams>>();
  const { params } = useRoute<RouteProp<MyStaysStackParams, typeof Screens.MyStaysMain>>();
  const wanted = params?.defaultStaysTab;
  useRefreshReservationsOnFocus();
  useFocusEffect(
    useCallback(() => {
      if (wanted) navigation.navigate(Screens.MyStaysMain, { screen: routes[wanted] ?? 'upcoming' });
    }, [navigation, wanted]),
  );
}
