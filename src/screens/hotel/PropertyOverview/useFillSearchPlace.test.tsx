/*
 * Checks what useFillSearchPlace does when the guest acts between the request for a town's name
 * and its answer. Each row gives the action, the place shown after the answer, and the place left
 * once an edit is cancelled.
 */
import { act, renderHookAsync } from '@testing-library/react-native';

import { defer } from '@/auth/testing/defer';
import * as places from '@/services/places/getGoogleReverseGeocode';
import type { PropertySearchResult } from '@/services/search/types';
import {
  beginRoomsSearchEdit,
  cancelRoomsSearchEdit,
  discardBookingModificationState,
  setDestination,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { Providers } from '../../../../jest/renderComponent';
import { useFillSearchPlace } from './useFillSearchPlace';

const readPlace = () => store.getState().booking.destination.description;

// In the second row the edit goes on showing 'Pier', while 'Orlando' is filled in behind it and
// appears on cancelling. In the third, the guest's own 'Paris' wins over the late answer.
test.each([
  ['waits', undefined, 'Orlando', 'Orlando'],
  [
    'edits the search of its rooms',
    beginRoomsSearchEdit({ propertyDestinationDescription: 'Pier' }),
    'Pier',
    'Orlando',
  ],
  ['searches elsewhere', setDestination({ description: 'Paris', mainText: '', secondaryText: '' }), 'Paris', 'Paris'],
])('until the town of a linked hotel is known, its guest %s', async (_, action, shown, searched) => {
  store.dispatch(discardBookingModificationState());
  // Holds back the answer, so that the action certainly comes first.
  const name = defer<string>();
  jest.spyOn(places, 'getGoogleReverseGeocode').mockReturnValue(name.promise);
  // The coordinates are text here, which the hook turns into numbers.
  const record = { latitude: '28.5', longitude: '-81.4' } as unknown as PropertySearchResult;
  await renderHookAsync(() => useFillSearchPlace(true, record), { wrapper: Providers });
  if (action) await act(async () => store.dispatch(action));
  await act(async () => name.resolve('Orlando'));
  expect(readPlace()).toBe(shown);
  store.dispatch(cancelRoomsSearchEdit());
  expect(readPlace()).toBe(searched);
});
