import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { createStackScreens } from '@/app/createStackScreens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { useLocale } from '@/content/useLocale';
import type { WishlistStackParams } from '@/navigation/routeParams';
import { wishlistTabRoutes } from '@/screens/member/wishlistTabRoutes';

const Stack = createNativeStackNavigator<WishlistStackParams>();

export function WishlistStack() {
  const { t } = useLocale();
  return (
    <Stack.Navigator screenLayout={renderScreenLayout} screenOptions={stackOptions}>
      {createStackScreens(Stack, wishlistTabRoutes, t)}
    </Stack.Navigator>
  );
}
