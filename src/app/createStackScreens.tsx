import type { ParamListBase } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { Translate } from '@/content/useLocale';
import type { AppRoute } from '@/navigation/routes';
import { screenOptions } from '@/navigation/screenOptions';

type Stack = Pick<ReturnType<typeof createNativeStackNavigator<ParamListBase>>, 'Screen'>;

function getTitle({ title }: AppRoute, params: object | undefined, t: Translate) {
  // Each title function stands beside the name of its own route, whose parameters these are.
  return typeof title === 'function'
    ? (title as (given: object, t: Translate) => string)(params ?? {}, t)
    : t(title ?? '');
}

/** Registers routes of the table with a stack. Titles follow the language. */
export const createStackScreens = ({ Screen }: Stack, routes: AppRoute[], t: Translate) =>
  routes.map((route) => (
    <Screen
      component={route.component}
      initialParams={route.initialParams}
      key={route.name}
      name={route.name}
      options={({ route: { params } }) => screenOptions({ title: getTitle(route, params, t), ...route.options })}
    />
  ));
