import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { EmptyRoom } from '@/app/EmptyRoom';
import type { WishlistStackParams } from '@/app/navigation/routeParams';
import { Screens } from '@/app/navigation/screens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { useLocale } from '@/content/useLocale';

const Stack = createNativeStackNavigator<WishlistStackParams>();

export function WishlistStack() {
  const { t } = useLocale();
  return (
    <Stack.Navigator screenLayout={renderScreenLayout} screenOptions={stackOptions}>
      <Stack.Screen component={EmptyRoom} name={Screens.WishlistMain} options={{ title: t('wishlist.title') }} />
    </Stack.Navigator>
  );
}
