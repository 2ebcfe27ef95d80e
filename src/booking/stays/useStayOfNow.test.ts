import { act, renderHook } from '@testing-library/react-native';

import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import type { ReservationProperty } from '@/services/reservations/types';

import { makeReservation } from './testing/makeReservation';
import { useStayOfNow } from './useStayOfNow';

const hotel = (checkInTime: string) => ({ checkInTime }) as ReservationProperty;
const stay = (name: string, checkInDate: string, checkOutDate: string, propertyCode = '1') =>
  makeReservation(name, { rooms: { checkInDate, checkOutDate, propertyCode } });

const leaving = stay('leaving', '2026-05-02', '2026-05-04');
const secondRoom = stay('second room', '2026-05-02', '2026-05-04');
const tonight = stay('tonight', '2026-05-04', '2026-05-06', '2');
const oneNight = stay('one night', '2026-05-04', '2026-05-05');
const nowhere = stay('nowhere', '2026-05-04', '2026-05-06', '3');
const later = stay('later', '2026-05-07', '2026-05-08', '2');
const hotels = { TV1: hotel('15:00:00'), TV2: hotel('16:00:00') };

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-05-04T15:59', [leaving, tonight], 'leaving'],
  ['2026-05-04T16:00', [leaving, secondRoom, tonight], 'tonight'],
  ['2026-05-04T16:00', [leaving, secondRoom, later], 'leaving'],
  ['2026-05-04T16:00', [leaving, nowhere], 'leaving'],
  ['2026-05-05T16:00', [tonight, later], 'tonight'],
  // Its night isn't over, though it ends on that day.
  ['2026-05-05T03:59', [oneNight, tonight], 'one night'],
  ['2026-05-05T04:00', [oneNight, tonight], 'tonight'],
  ['2026-05-05T16:00', [], undefined],
])('at %s the stay of now is the right one', (now, stays, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  const { result } = renderHook(() => useStayOfNow(stays, hotels));
  expect(result.current?.confirmationNumber).toBe(expected);
});

test('a night lasts as long where it can’t be booked after midnight', () => {
  const lateBooking = jest.replaceProperty(bundledAppConfig.sameDayBooking, 'enabled', 'false');
  jest.useFakeTimers({ now: new Date('2026-05-05T03:59') });
  const { result } = renderHook(() => useStayOfNow([oneNight, tonight], hotels));
  expect(result.current).toBe(oneNight);
  lateBooking.restore();
});

test('the next hotel takes its place while the guest looks', () => {
  jest.useFakeTimers({ now: new Date('2026-05-04T15:59') });
  const { result } = renderHook(() => useStayOfNow([leaving, tonight], hotels));
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe(tonight);
});
