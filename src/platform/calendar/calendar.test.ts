import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';

import { addToCalendar } from './calendar';

jest.mock('expo-calendar/legacy', () => ({
  createEventInCalendarAsync: jest.fn(),
  requestCalendarPermissionsAsync: jest.fn(),
}));

const stay = { title: 'Zandoro Pier', start: new Date(2027, 2, 7, 15), end: new Date(2027, 2, 8, 11) };

test.each([
  ['16.7', true, 1, true],
  ['16.7', false, 1, false],
  ['17.0', false, 0, true],
])('iOS %s, the calendar allowed: %s', async (version, granted, questions, isOpened) => {
  jest.clearAllMocks();
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.mocked(requestCalendarPermissionsAsync).mockResolvedValue({ granted } as never);
  expect(await addToCalendar(stay)).toBe(isOpened);
  expect(requestCalendarPermissionsAsync).toHaveBeenCalledTimes(questions);
  expect(createEventInCalendarAsync).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});
