/*
 * Renders the payment methods screen with the app's real store and checks what it shows and where
 * it leads. The first test changes the store while the screen is open, so the card has to follow
 * without a new visit. The second presses the manage button and checks both the route that results
 * and the analytics event. Events are caught at the platform's edge, so the building of the event
 * is tested too.
 */
import { act, fireEventAsync, screen } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { clearAuth } from '@/store/slices/authSlice';
import { setSavedPaymentMethod } from '@/store/slices/paymentSlice';
import { store } from '@/store/store';

import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { PaymentMethodsInfoIds } from './PaymentMethodsInfoIds';
import { PaymentMethodsInfoScreen } from './PaymentMethodsInfoScreen';

/**
 * The stub resolves at once and sends nothing; its recorded calls are what the second test reads.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
jest.spyOn(console, 'info').mockImplementation();

test('the card that the wallet reported is shown at once, until the member signs out', async () => {
  await renderScreen(PaymentMethodsInfoScreen, Screens.PaymentMethodsInfo, undefined);
  expect(screen.queryByText('Credit Card')).toBeNull();
  await act(async () => store.dispatch(setSavedPaymentMethod({ lastDigits: '4242', cardTypeAsset: 'visa' })));
  expect(readTexts()).toEqual(expect.arrayContaining(['Credit Card', 'Ending in 4242']));
  await act(async () => store.dispatch(setSavedPaymentMethod({ lastDigits: '', cardTypeAsset: '' })));
  expect(screen.getByText('Ending in ')).toBeOnTheScreen();
  // Signing out must clear the saved card as well, or the next member on this device would see it.
  await act(async () => store.dispatch(clearAuth()));
  expect(screen.queryByText('Credit Card')).toBeNull();
});

test('cards are managed as the account’s, outside any booking', async () => {
  await renderScreen(PaymentMethodsInfoScreen, Screens.PaymentMethodsInfo, undefined, [Screens.PaymentMethod]);
  await fireEventAsync.press(screen.getByTestId(PaymentMethodsInfoIds.managePaymentButton));
  // No params means that no booking is handed to the wallet's page.
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.PaymentMethod, params: undefined });
  // Events without a button click are dropped by the flatMap, so the list proves that one press
  // reports exactly one click.
  expect(sendEvent.mock.calls.flatMap(([data]) => data.buttonClick ?? [])).toEqual([
    {
      headerText: 'Payment Methods',
      buttonText: 'Manage Payment Information',
      buttonUrl: 'app://account-home/payment-methods',
      componentDescription: 'Account - Payment Methods',
    },
  ]);
});
