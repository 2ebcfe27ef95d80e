import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { MyStaysStackParams, RouteParams } from '@/navigation/routeParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';

import { renderComponent } from './renderComponent';

type Params = RouteParams & MyStaysStackParams;

const Stack = createNativeStackNavigator();
const Empty = () => null;

/** Renders one screen with its parameters. The others that it may open are empty. */
export function renderScreen<Name extends keyof Params>(
  component: ComponentType,
  name: Name,
  params: Params[Name],
  others: readonly (keyof Params)[] = [],
) {
  return renderComponent(
    <NavigationContainer ref={rootNavigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={component} initialParams={params} name={name} />
        {others.map((other) => (
          <Stack.Screen component={Empty} key={other} name={other} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
