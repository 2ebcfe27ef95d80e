import { fireEventAsync, screen } from '@testing-library/react-native';

import { SpecialRateType } from '@/content/constants';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { getInitialDates } from '@/store/slices/bookingDates';
import { setEndDate, setPropertyDates, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { renderScreen } from '../../../../../jest/renderScreen';
import { HomeTakeAnotherLook } from './HomeTakeAnotherLook';
import { toTakeAnotherLookProperty } from './useHomeTakeAnotherLook';

jest.mock('@/analytics/useAnalytics', () => ({ useAnalytics: () => ({ dispatchEvent: () => undefined }) }));
jest.mock('@/platform/imageCache/imageCache', () => ({
  isImageOnDisk: async () => false,
  prefetchImageToDisk: async () => true,
}));
jest.mock('./useHomeTakeAnotherLook', () => {
  const actual = jest.requireActual<typeof import('./useHomeTakeAnotherLook')>('./useHomeTakeAnotherLook');
  return { ...actual, useHomeTakeAnotherLook: () => mockProperties };
});
const mockProperties = [toTakeAnotherLookProperty({ hotelCode: '87041', title: 'Pier' }, 0)];

test('a hotel opens for tonight, without the rate that was chosen in another hotel’s calendar', async () => {
  const tonight = getInitialDates();
  store.dispatch(setStartDate(tonight.startDate));
  store.dispatch(setEndDate(tonight.endDate));
  store.dispatch(
    setPropertyDates({ ...tonight, specialRate: 'AARP', specialRateType: SpecialRateType.AARP_AFFILIATE }),
  );
  await renderScreen(HomeTakeAnotherLook, Screens.Splash, undefined, [Screens.PropertyOverview]);
  const activate = { nativeEvent: { actionName: 'activate' } };
  await fireEventAsync(screen.getByRole('adjustable'), 'accessibilityAction', activate);
  expect(rootNavigationRef.getCurrentRoute()?.params).toEqual({ isAvailable: true, propertyId: '87041' });
  expect(store.getState().booking).toMatchObject({ ...tonight, propertyDates: null });
});
