/*
 * Tests the consent to SMS terms from the press of the button to the stored flag. The screen runs
 * in a real navigator with two empty screens below it, so that the place where the guest ends up
 * can be checked. The second test leaves the screen out and asks only how a failing store is read.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { appStorage } from '@/store/appStorage';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderComponent } from '../../../../jest/renderComponent';
import { getAgreedToTermsFor } from './agreedToTerms';
import { SmsTermsScreen } from './SmsTermsScreen';

connectToCompany();
const Stack = createNativeStackNavigator();
const Empty = () => null;
/**
 * The order is that of the stack. Going back once from SmsTerms ends on InStays, and going back
 * twice would end on MyStaysMain, which is how a doubled action would show.
 */
const routes = [Screens.MyStaysMain, Screens.InStays, Screens.SmsTerms].map((name) => ({ name }));

test('a guest reads the terms and agrees once, however often the button is pressed', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  // Proves that the flag starts out unset, so the later true can only come from the press.
  expect(await getAgreedToTermsFor()).toBe(false);
  await renderComponent(
    <NavigationContainer initialState={{ index: 2, routes }} ref={rootNavigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={Empty} name={Screens.MyStaysMain} />
        <Stack.Screen component={Empty} name={Screens.InStays} />
        <Stack.Screen component={SmsTermsScreen} name={Screens.SmsTerms} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText(/Reply STOP to end it/);
  const button = screen.getByRole('button', { name: 'Accept and Continue' });
  // Both presses share one act, so the second arrives before the button has been drawn as
  // disabled. Only the guard in the press handler can stop it.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(await getAgreedToTermsFor()).toBe(true);
  expect(rootNavigationRef.getCurrentRoute()?.name).toBe(Screens.InStays);
  expect(sendEvent).toHaveBeenCalledTimes(1);
  expect(sendEvent.mock.calls[0]?.[0].buttonClick).toEqual({
    headerText: 'SMS Terms and Conditions',
    buttonText: 'Accept and Continue',
    buttonUrl: 'app://in-stay/sms-terms/accept',
    componentDescription: 'In-Stay',
  });
});

test('a store that fails counts as no consent', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  // Throwing from the mock makes the result independent of a consent that the test above may have
  // left in the store.
  jest.spyOn(appStorage, 'getBoolean').mockImplementation(() => {
    throw new Error('Broken');
  });
  expect(await getAgreedToTermsFor()).toBe(false);
  expect(log).toHaveBeenCalledWith('Error reading agreed-to-terms-for flag:', new Error('Broken'));
});
