/*
 * Checks the button's waiting time by going to another page and back under fake timers. Each
 * return must start the wait anew, while the button keeps its usual colour.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';

import { renderScreen } from '../../../jest/renderScreen';
import { wait } from '../../../jest/wait';
import { LastStepButton } from './LastStepButton';

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Order' }));

test('what can’t be taken back waits a second after its page has come, each time, and looks as ever', async () => {
  jest.useFakeTimers();
  const order = jest.fn();
  await renderScreen(() => <LastStepButton label="Order" onPress={order} />, Screens.Booking, undefined, [
    Screens.PaymentMethod,
  ]);
  press();
  expect(order).toHaveBeenCalledTimes(1); // no page was there before

  for (const times of [2, 3]) {
    // The five seconds spent on the other page must not count towards the wait.
    await act(async () => rootNavigationRef.navigate(Screens.PaymentMethod));
    await wait(5000);
    await act(async () => rootNavigationRef.goBack());
    // Checked before the second is over, when the button is still disabled but must not look grey.
    expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#002d72' });
    press();
    // Presses at 0 and 950 ms are ignored, the one at 1050 ms counts: the limit lies between the
    // last two.
    await wait(950);
    press();
    expect(order).toHaveBeenCalledTimes(times - 1);
    await wait(100);
    press();
    expect(order).toHaveBeenCalledTimes(times);
  }
});
