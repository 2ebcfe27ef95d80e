import { Alert, AppState, type AppStateStatus } from 'react-native';

import { showAlert } from './showAlert';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();

beforeEach(() => {
  alert.mockClear();
  AppState.currentState = 'active';
});

test('an alert that comes while the guest is in another app waits until they are back', () => {
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const remove = jest.fn();
  addListener.mockReturnValue({ remove });
  const change = (state: AppStateStatus) => addListener.mock.lastCall?.[1](state);
  AppState.currentState = 'background';
  showAlert('Already Booked', 'Book another one?');
  change('inactive');
  expect(alert).not.toHaveBeenCalled();
  change('active');
  expect(alert.mock.calls).toEqual([['Already Booked', 'Book another one?', undefined, undefined]]);
  expect(remove).toHaveBeenCalledTimes(1);
});

test('a last step that is pressed before anybody can have read the question brings it again', () => {
  jest.useFakeTimers();
  const cancel = jest.fn();
  const keep = jest.fn();
  const press = (place: number) => alert.mock.lastCall?.[2]?.[place]?.onPress?.();
  showAlert('Cancel?', 'Your room goes.', [
    { text: 'No', onPress: keep },
    { text: 'Yes', isLastStep: true, onPress: cancel },
  ]);
  press(0);
  expect(keep).toHaveBeenCalledTimes(1);

  for (const times of [2, 3]) {
    jest.advanceTimersByTime(450);
    press(1);
    expect(cancel).not.toHaveBeenCalled();
    expect(alert).toHaveBeenCalledTimes(times);
  }
  // By now the question has stood there for a second: it isn't a new one.
  jest.advanceTimersByTime(100);
  press(1);
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledTimes(3);
});
