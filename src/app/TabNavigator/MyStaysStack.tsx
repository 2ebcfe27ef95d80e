import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { EmptyRoom } from '@/app/EmptyRoom';
import type { MyStaysStackParams } from '@/app/navigation/routeParams';
import { Screens } from '@/app/navigation/screens';
import { renderScreenLayout } from '@/app/stackLayout';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

const Stack = createNativeStackNavigator<MyStaysStackParams>();

export function MyStaysStack() {
  const isMember = useAppSelector(selectUser) !== null;
  const names = isMember
    ? [Screens.MyStaysMain, Screens.InStays, Screens.SmsTerms]
    : [Screens.MyStaysUnauth, Screens.InStays];
  return (
    <Stack.Navigator
      screenLayout={renderScreenLayout}
      screenOptions={{ animation: 'fade', animationDuration: 180, freezeOnBlur: true, headerShown: false }}
    >
      {names.map((name) => (
        <Stack.Screen component={EmptyRoom} key={name} name={name} />
      ))}
    </Stack.Navigator>
  );
}
