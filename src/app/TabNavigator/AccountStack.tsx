import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { EmptyRoom } from '@/app/EmptyRoom';
import type { AccountStackParams } from '@/app/navigation/routeParams';
import { Screens } from '@/app/navigation/screens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { useLocale } from '@/content/useLocale';
import { AccountSummaryScreen } from '@/screens/AccountSummary/AccountSummaryScreen';

const Stack = createNativeStackNavigator<AccountStackParams>();

export function AccountStack() {
  const { t } = useLocale();
  return (
    <Stack.Navigator screenLayout={renderScreenLayout} screenOptions={stackOptions}>
      <Stack.Screen component={AccountSummaryScreen} name={Screens.AccountSummary} options={{ headerShown: false }} />
      <Stack.Screen
        component={EmptyRoom}
        name={Screens.AppInfo}
        options={{ title: t('account.appInfoScreen.title') }}
      />
      <Stack.Screen
        component={EmptyRoom}
        name={Screens.DeleteAccount}
        options={{ title: t('account.appInfoScreen.deleteAccount') }}
      />
      <Stack.Screen
        component={EmptyRoom}
        name={Screens.LanguageSettings}
        options={{ title: t('account.appInfoScreen.languageSettings') }}
      />
      <Stack.Screen component={EmptyRoom} initialParams={{ title: 'Environment' }} name={Screens.Environment} />
    </Stack.Navigator>
  );
}
