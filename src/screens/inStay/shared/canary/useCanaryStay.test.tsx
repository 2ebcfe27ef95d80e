/*
 * Follows a stay through the chain of lookups in useCanaryStay: hotel, then reservation, then
 * check-in, keys and check-out. The vendor is a set of mocks that answer well by default, and a
 * test makes one of them fail to see what the hook reports and what a refresh asks again. The
 * stays differ in confirmation number or hotel, and so in their query keys, which keeps one stay's
 * answers apart from another's.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import type { GuestMessaging } from '@/platform/guestMessaging/types';
import type { Reservation } from '@/services/reservations/types';
import { store } from '@/store/store';
import { setEnvironment } from '@/store/slices/appSlice';

import { Providers } from '../../../../../jest/renderComponent';
import { getCanaryNavParams } from './canaryConfig';
import { useCanaryStay } from './useCanaryStay';

/**
 * Empty records are answers too, since the hook takes a lookup as answered when its data is
 * truthy. The slug in the reservation is what lets the check-out lookup run.
 */
const mockVendor = {
  start: jest.fn(async () => undefined),
  getHotel: jest.fn(async () => ({ name: 'Inn' })),
  getReservation: jest.fn(async () => ({ id: '1', isCheckedIn: false, checkOut: { slug: 'bye' } })),
  getCheckInDetails: jest.fn(async () => ({})),
  getMobileKeys: jest.fn(async () => []),
  getCheckOutDetails: jest.fn(async () => ({})),
} satisfies Partial<GuestMessaging>;

// The getter puts off reading mockVendor until a lookup is made. The factory itself can run while
// the imports load, before the constant has its value.
jest.mock('@/platform/guestMessaging/guestMessaging', () => ({
  get guestMessaging() {
    return mockVendor;
  },
}));

const stay = { confirmationNumber: '7', rooms: { propertyCode: '06929', lastName: 'Oduya' } } as Reservation;

test('a stay’s views are opened with its own names', () => {
  expect(getCanaryNavParams(stay, 'prod1')).toEqual({
    hotelSlug: 'zandoro-06929',
    confirmationNumber: '7',
    lastName: 'Oduya',
    propertyCode: '06929',
  });
});

// The reservation fails first, so check-in, keys and check-out have nothing to build on and stay
// pending. That is why isLoading and hasFailed are both true here.
test('each lookup waits for what it asks about, and a later one brings what has changed', async () => {
  await act(async () => void store.dispatch(setEnvironment('stage')));
  mockVendor.getReservation.mockRejectedValueOnce(new Error('offline'));
  const { result, rerenderAsync } = await renderHookAsync(useCanaryStay, { initialProps: stay, wrapper: Providers });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(mockVendor.getReservation).toHaveBeenCalledWith({ name: 'Inn' }, '7', { type: 'lastName', value: 'Oduya' });
  expect(mockVendor.getCheckInDetails).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ hotel: { name: 'Inn' }, isLoading: true, mobileKeys: [] });

  // The hotel is known, so the refresh leaves it alone and asks for the reservation. Its answer
  // then sets off the three lookups that were waiting for it.
  await act(() => result.current.refresh());
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, hasFailed: false }));
  expect(mockVendor.getCheckOutDetails).toHaveBeenCalledWith({ name: 'Inn' }, 'bye');

  mockVendor.getCheckInDetails.mockResolvedValueOnce({ submittedAt: '2026-05-04T10:00:00Z' });
  // Keys that can't be read don't count as a failure of the stay, and the empty list from the last
  // round stays in place.
  mockVendor.getMobileKeys.mockRejectedValueOnce(new Error('offline'));
  await act(() => result.current.refresh());
  await waitFor(() => expect(result.current.checkInDetails).toEqual({ submittedAt: '2026-05-04T10:00:00Z' }));
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: false });
  expect(mockVendor.getHotel).toHaveBeenCalledTimes(1);

  // The new number changes the query keys, so the submitted check-in of the stay before must not
  // show through. The hotel's key stays the same.
  await rerenderAsync({ ...stay, confirmationNumber: '9' }); // the next stay in the same hotel
  await waitFor(() => expect(result.current.checkInDetails).toEqual({}));
});

test('a vendor who knows nothing of the stay is asked again without anybody waiting for it', async () => {
  const unknown = { ...stay, confirmationNumber: '8' };
  mockVendor.getReservation.mockRejectedValue(new Error('unknown'));
  const seen: boolean[] = [];
  const { result } = await renderHookAsync(
    () => {
      // Every render is recorded, because a brief flicker of hasFailed during the new attempt
      // would escape a look at the final result.
      const canary = useCanaryStay(unknown);
      seen.push(canary.hasFailed);
      return canary;
    },
    { wrapper: Providers },
  );
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  // Drops the renders before the first failure, where false was right. While the question is asked
  // again the query is pending once more, but it still counts as fetched and has no data, so
  // hasFailed holds.
  seen.length = 0;
  await act(() => result.current.refresh());
  expect(mockVendor.getReservation).toHaveBeenLastCalledWith({ name: 'Inn' }, '8', expect.anything());
  expect(seen).not.toContain(false);
  // mockRejectedValue lasts beyond this test, and the next one needs a reservation again.
  mockVendor.getReservation.mockResolvedValue({ id: '1', isCheckedIn: false, checkOut: { slug: 'bye' } });
});

test('without a network nobody waits for the vendor, who is asked again once there is one', async () => {
  // Another hotel means another slug, and so a hotel query that has no answer yet.
  const elsewhere = { ...stay, rooms: { ...stay.rooms, propertyCode: '07654' } };
  mockVendor.getHotel.mockRejectedValueOnce(new Error('offline'));
  await act(async () => onlineManager.setOnline(false));
  const { result } = await renderHookAsync(() => useCanaryStay(elsewhere), { wrapper: Providers });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  // The hotel never grows stale once it is known, but a query without data counts as stale, so the
  // return of the network asks for it again.
  await act(async () => onlineManager.setOnline(true));
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, hasFailed: false }));
});
