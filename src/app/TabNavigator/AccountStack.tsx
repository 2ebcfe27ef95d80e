import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { createStackScreens } from '@/app/createStackScreens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { useLocale } from '@/content/useLocale';
import type { AccountStackParams } from '@/navigation/routeParams';
import { developerAccountTabRoutes } from '@/screens/developer/routes';
import { accountTabRoutes } from '@/screens/member/accountTabRoutes';

const Stack = createNativeStackNavigator<AccountStackParams>();

export function AccountStack() {
  const { t } = useLocale();
  return (
    <Stack.Navigator screenLayout={renderScreenLayout} screenOptions={stackOptions}>
      {createStackScreens(Stack, [...accountTabRoutes, ...developerAccountTabRoutes], t)}
    </Stack.Navigator>
  );
}
