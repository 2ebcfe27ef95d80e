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

test.each([
  ['Asia/Tokyo', '2027-03-13T06:00:00.000Z', '2027-03-14T02:00:00.000Z'],
  ['America/New_York', '2027-03-13T20:00:00.000Z', '2027-03-14T15:00:00.000Z'], // the clocks change that night
])('a stay in %s keeps its hours wherever the phone is', async (timeZone, startDate, endDate) => {
  await addToCalendar({ ...stay, start: new Date(2027, 2, 13, 15), end: new Date(2027, 2, 14, 11), timeZone });
  const [event] = jest.mocked(createEventInCalendarAsync).mock.lastCall!;
  expect(event).toMatchObject({ startDate: new Date(startDate), endDate: new Date(endDate), timeZone });
});

test.each([undefined, '', 'Middle Earth'])(
  'in the time zone %j a stay has the hours of the phone',
  async (timeZone) => {
    await addToCalendar({ ...stay, timeZone });
    const [event] = jest.mocked(createEventInCalendarAsync).mock.lastCall!;
    expect(event).toEqual({ title: stay.title, startDate: stay.start, endDate: stay.end });
  },
);
