import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { createStackScreens } from '@/app/createStackScreens';
import type { BookStackParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { routes } from '@/app/routes';
import { useLocale } from '@/content/useLocale';
import { BookScreen } from '@/screens/search/Book/BookScreen';

const Stack = createNativeStackNavigator<BookStackParams>();

/** These open inside the tab as well as above the tabs. */
const sharedNames: string[] = [
  Screens.Booking,
  Screens.Confirmation,
  Screens.HoldConfirmation,
  Screens.Reviews,
  Screens.Dinings,
  Screens.Meetings,
  Screens.Furnishings,
];
const sharedRoutes = routes.filter(({ name }) => sharedNames.includes(name));

export function BookStack() {
  const { t } = useLocale();
  return (
    <Stack.Navigator screenLayout={renderScreenLayout} screenOptions={stackOptions}>
      <Stack.Screen component={BookScreen} name={Screens.BookStack} options={{ headerShown: false }} />
      {createStackScreens(Stack, sharedRoutes, t)}
    </Stack.Navigator>
  );
}
