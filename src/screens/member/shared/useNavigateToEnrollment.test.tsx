/*
 * Mounts a real navigator tree, a stack within a stack, and presses the same button from two
 * places. The first press, on the account screen, must store a trimmed copy of the navigation
 * state; the second, on the enrollment screen, must store nothing.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEventAsync, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { clearEnrollmentOrigin } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../../jest/renderComponent';
import { useNavigateToEnrollment } from './useNavigateToEnrollment';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();

/**
 * Stands in for both the account screen and the enrollment, so the hook can be called from either.
 */
function Join() {
  const navigateToEnrollment = useNavigateToEnrollment();
  return <Button onPress={() => navigateToEnrollment({ fromSplash: true })} title="Join" />;
}
const Account = () => (
  <Inner.Navigator>
    <Inner.Screen component={Join} name={Screens.AccountSummary} />
  </Inner.Navigator>
);

test('remembers the way to the screen from which a guest joins, but never the enrollment itself', async () => {
  // The hook reads the state of the whole tree through `rootNavigationRef`, so the container has
  // to carry that ref.
  await renderComponent(
    <NavigationContainer ref={rootNavigationRef}>
      <Root.Navigator>
        <Root.Screen component={Account} initialParams={{ screen: 'Account' }} name={Screens.Tabs} />
        <Root.Screen component={Join} name={Screens.Enrollment} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await fireEventAsync.press(screen.getByRole('button', { name: 'Join' }));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.Enrollment, params: { fromSplash: true } });
  // A partial match, as `createdAt` is different in each run.
  expect(store.getState().deeplink.enrollmentOrigin).toMatchObject({
    navState: {
      index: 0,
      routes: [
        {
          name: Screens.Tabs,
          params: { screen: 'Account' },
          state: { index: 0, routes: [{ name: Screens.AccountSummary }] },
        },
      ],
    },
    source: 'inApp',
    autoSignInAfterEnrollment: true,
  });

  // Without this the origin from the first press would still be there, and the null below could
  // not show that the second press stored none.
  store.dispatch(clearEnrollmentOrigin());
  await fireEventAsync.press(screen.getByRole('button', { name: 'Join' }));
  expect(store.getState().deeplink.enrollmentOrigin).toBeNull();
});
