import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { contentService } from '@/content/contentService';
import type { MobileScreenContent } from '@/content/types';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { share } from '@/platform/share/share';
import { queryClient } from '@/store/queryClient';
import type { SelectedRoom } from '@/store/types/selection';
import { setSelectedProperty, setSelectedRoom, updateGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../../../jest/renderComponent';
import { renderScreen } from '../../../../../jest/renderScreen';
import { ConfirmationFullscreenOverlay } from './ConfirmationFullscreenOverlay';
import { ConfirmationHero } from './ConfirmationHero';
import { ConfirmationInfo, type ConfirmationInfoProps } from './ConfirmationInfo';
import { usePrefetchConfirmation } from './usePrefetchConfirmation';

jest.mock('@/platform/share/share', () => ({ share: jest.fn() }));

test.each([
  [{ confirmationCode: '7', isReservationModified: false }, 'You are Booked!. Confirmation: #7'],
  [
    { confirmationCode: '7', confirmationCodes: ['9'], isReservationModified: true },
    'Reservation Updated!. Confirmation: #7',
  ],
  [{ confirmationCode: '', isReservationModified: false }, 'You are Booked!. Confirmation'],
  [
    { confirmationCodes: ['7', '8'], isReservationModified: true, isInstantHold: true, optionalMessage: 'Until six' },
    'Your Room Is Being Held. Confirmation: #7. Confirmation: #8. ' +
      'Complete your check-in before the hold expires to guarantee your room.. Until six',
  ],
  [{ cancellationCode: 'C7', isInstantHold: true }, 'Your reservation has been canceled.. Confirmation: #C7'],
  [{ cancellationCode: '', isInstantHold: false }, 'Your reservation has been canceled.. Confirmation'],
])('%j is read out as %s', async (props, label) => {
  await renderComponent(<ConfirmationHero {...props} />);
  expect(screen.getByRole('header').props.accessibilityLabel).toBe(label);
});

const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
const drawOverlay = (isLoading: boolean) => (
  <ConfirmationFullscreenOverlay isLoading={isLoading} visible>
    <Text>You are Booked!</Text>
  </ConfirmationFullscreenOverlay>
);

test('an answer that comes while the panel slides in does not keep it there for longer', async () => {
  jest.useFakeTimers();
  const { rerenderAsync } = await renderComponent(drawOverlay(true));
  await pass(1000);
  await rerenderAsync(drawOverlay(false));
  await pass(200);
  expect(screen.getByText("You're Almost There!")).toBeOnTheScreen();
  await pass(600);
  expect(screen.getByText('You are Booked!')).toBeOnTheScreen();
  jest.useRealTimers();
});

const ignore = () => undefined;
const stay: ConfirmationInfoProps = {
  confirmationCode: '7',
  isAuthenticated: false,
  isReservationModified: false,
  propertyName: 'Zandoro Pier',
  propertyAddress: '1 Pier',
  dateRange: { checkInDate: 'Mar 7', checkOutDate: 'Mar 9' },
  onAddToCalendar: ignore,
  onBookAnotherRoom: ignore,
  onCancelReservation: ignore,
  onModifyReservation: ignore,
};

const room = { roomTypeCode: 'NK1', roomName: 'King', noOfUnits: 3 } as SelectedRoom;
const choose = (name: string, hotel: string) => {
  store.dispatch(setSelectedRoom({ ...room, roomName: name }));
  store.dispatch(setSelectedProperty({ hotelCode: hotel, brand: 'TV', phone1: hotel }));
};
const open = (props: Partial<ConfirmationInfoProps> = {}) =>
  renderScreen(() => <ConfirmationInfo {...stay} {...props} />, Screens.Confirmation, undefined, [Screens.RoomDetails]);

test('the page keeps to the stay that was booked, whatever is chosen afterwards', async () => {
  choose('King', '555-0100');
  store.dispatch(updateGuestInformation({ firstName: 'Greta' }));
  await open();
  choose('Queen', '555-0199');
  fireEvent.press(screen.getByLabelText('Share'));
  const title = 'Greta Has Shared Their Hotel Details with You';
  expect(share).toHaveBeenCalledWith({
    title,
    message: `${title}\n\nZandoro Pier\n1 Pier\nPhone: 555-0100\nCheck-In Date: Mar 7\nCheckout Date: Mar 9`,
  });
  fireEvent.press(screen.getByRole('button', { name: 'Room Details' }));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.RoomDetails,
    params: { roomName: 'King', numberOfUnits: 3, images: [], isAccessible: false },
  });
});

test('rows and bar come with what they do, and a nameless room has no page', async () => {
  choose('  ', '');
  await open();
  const names = ['Total for Stay', 'Room Details', 'Cancellation Policy', 'View Reservation Details', 'Close'];
  expect(names.filter((name) => screen.queryByRole('button', { name }))).toEqual([]);
  await open({
    onTotalForStayPress: ignore,
    onCancellationPolicyPress: ignore,
    onViewReservationDetails: ignore,
    onHeaderClosePress: ignore,
    showModifyReservation: false,
  });
  expect(names.filter((name) => screen.queryByRole('button', { name }))).toEqual([
    'Total for Stay',
    'Cancellation Policy',
    'View Reservation Details',
    'Close',
  ]);
  expect(screen.queryByRole('button', { name: 'Modify Reservation' })).toBeNull();
});

function Form() {
  usePrefetchConfirmation();
  return null;
}

async function fillForm() {
  await renderComponent(<Form />);
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
}

test('a banner needs a picture and a link, which the form has asked for: it never comes late', async () => {
  const getContent = jest.spyOn(contentService, 'getAboutZRContent');
  const answerWith = (card: object) =>
    getContent.mockResolvedValue({
      data: {
        mobileScreenGenericContainerList: {
          items: [
            { id: 'aboutZR', items: [{ type: 'MobileScreenGenericCardModel', id: 'becomeCorviaCard', ...card }] },
          ],
        },
      },
    } as MobileScreenContent);
  const banner = { name: 'Zandoro Rewards Corvia' };
  answerWith({ image: { _dynamicUrl: '/a.png' } });
  await fillForm();
  await open();
  expect(screen.queryByRole('button', banner)).toBeNull();
  answerWith({ image: { _dynamicUrl: '/a.png' }, primaryCta: { url: 'https://corvia.example' } });
  await act(() => queryClient.refetchQueries());
  expect(screen.queryByRole('button', banner)).toBeNull();

  queryClient.clear();
  await fillForm();
  await open();
  expect(screen.getByRole('button', banner)).toBeTruthy();
});
