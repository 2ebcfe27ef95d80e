import { Alert } from 'react-native';

import { showAlert } from './showAlert';

test('a last step that is pressed before anybody can have read the question brings it again', () => {
  jest.useFakeTimers();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const cancel = jest.fn();
  const keep = jest.fn();
  const press = (place: number) => alert.mock.lastCall?.[2]?.[place]?.onPress?.();
  showAlert('Cancel?', 'Your room goes.', [
    { text: 'No', onPress: keep },
    { text: 'Yes', isLastStep: true, onPress: cancel },
  ]);
  press(0);
  expect(keep).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(900);
  press(1);
  expect(cancel).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(1000);
  press(1);
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(2);
});
