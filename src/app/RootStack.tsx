import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import { useNavigationAnalytics } from '@/analytics/useNavigationAnalytics';
import { usePendingSSOAction } from '@/auth/links/usePendingSSOAction';
import { useSessionRenewal } from '@/auth/session/useSessionRenewal';
import { useStayDatesRenewal } from '@/booking/dates/useStayDatesRenewal';
import { useLocale } from '@/content/useLocale';

import { createStackScreens } from './createStackScreens';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { shouldSkipSplash } from '@/services/environments/launchFlags';
import { renderScreenLayout, stackOptions } from './stackLayout';
import { routes } from './routes';
import { useLoadScreensAhead } from './startup/useLoadScreensAhead';
import { TabNavigator } from './TabNavigator/TabNavigator';

const Stack = createNativeStackNavigator<RouteParams>();

const renderErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary isAroundNavigator>{children}</ErrorBoundary>
);

/** The outermost navigator: the tabs, and every screen that opens above them. */
export function RootStack() {
  const { t } = useLocale();
  useNavigationAnalytics();
  useLoadScreensAhead();
  useSessionRenewal();
  usePendingSSOAction();
  useStayDatesRenewal();
  return (
    <Stack.Navigator
      initialRouteName={shouldSkipSplash() ? Screens.Tabs : Screens.Splash}
      layout={renderErrorBoundary}
      screenLayout={renderScreenLayout}
      screenOptions={stackOptions}
    >
      <Stack.Screen
        component={TabNavigator}
        name={Screens.Tabs}
        options={({ route }) => ({ animation: route.params?.seamlessEntry ? 'none' : 'fade', headerShown: false })}
      />
      {createStackScreens(Stack, routes, t)}
    </Stack.Navigator>
  );
}
