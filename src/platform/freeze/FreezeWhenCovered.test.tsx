import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { renderAsync, screen } from '@testing-library/react-native';

import { NamedScreen } from '../../../jest/NamedScreen';
import { FreezeWhenCovered } from './FreezeWhenCovered.web';

const Tabs = createBottomTabNavigator();
const pause = () => new Promise((resolve) => setTimeout(resolve, 500));

test('frozen tabs cost no work', async () => {
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  await renderAsync(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator screenLayout={({ children }) => <FreezeWhenCovered>{children}</FreezeWhenCovered>}>
        {['Explore', 'Book', 'Stays'].map((name) => (
          <Tabs.Screen component={NamedScreen} key={name} name={name} />
        ))}
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  // As in a browser, React does its work when it likes.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  for (const name of ['Book', 'Stays', 'Explore']) {
    navigation.navigate(name);
    // oxlint-disable-next-line no-await-in-loop
    await pause();
  }
  expect(screen.getByRole('header', { name: 'Explore' })).toBeVisible();
  const before = process.cpuUsage();
  await pause();
  const milliseconds = process.cpuUsage(before).user / 1000;
  expect(milliseconds).toBeLessThan(250);
});
