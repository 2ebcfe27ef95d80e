import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';

import { createStackScreens } from '@/app/createStackScreens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { useLocale } from '@/content/useLocale';
import type { MyStaysStackParams } from '@/navigation/routeParams';
import type { AppRoute } from '@/navigation/routes';
import { smsTermsRoute, stayHubRoute } from '@/screens/inStay/routes';
import { myStaysRoute, stayLookupRoute } from '@/screens/stays/staysTabRoutes';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

const Stack = createNativeStackNavigator<MyStaysStackParams>();

/** Each begins with its first route. */
const routes = {
  inStay: [stayHubRoute, smsTermsRoute, myStaysRoute],
  noStay: [myStaysRoute],
  guest: [stayLookupRoute, stayHubRoute],
} satisfies Record<string, AppRoute[]>;

/** Members who are in a hotel, or about to come, begin with that stay. */
export function MyStaysStack() {
  const { t } = useLocale();
  const user = useAppSelector(selectUser);
  const { hasActiveReservations, isLoading } = useGetMemberReservations();
  const situation = !user ? 'guest' : hasActiveReservations ? 'inStay' : 'noStay';
  // Only at first: later the lists wait for their own answers, and would ask anew each time they come back.
  const [isKnown, setIsKnown] = useState(!isLoading);
  if (!isKnown && !isLoading) setIsKnown(true);
  if (!isKnown) return <FullscreenLoadingSpinner />;
  return (
    <Stack.Navigator
      screenLayout={renderScreenLayout}
      screenOptions={{ ...stackOptions, animation: 'fade', animationDuration: 180, headerShown: false }}
    >
      {/* Another member or situation begins anew, also on a route that both have. */}
      <Stack.Group navigationKey={`${situation} ${user?.membership_number}`}>
        {createStackScreens(Stack, routes[situation], t)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
