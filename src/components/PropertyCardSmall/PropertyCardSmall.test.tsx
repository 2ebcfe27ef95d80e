import { fireEvent, screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { PropertyCardSmall } from './PropertyCardSmall';

const createHandlers = () => ({ onPress: jest.fn(), onWishlistPress: jest.fn(), onImagePressAnalytics: jest.fn() });
const common = { isFavorite: false, wishlistAccessibilityLabel: 'Add to wishlist', testID: 'card' };
const hotel = { ...common, variant: 'information', title: 'Tressal', location: 'San Mirela' } as const;

test('a press on the picture is counted, one on the heart does not open the card', async () => {
  const handlers = createHandlers();
  await renderComponent(<PropertyCardSmall {...hotel} {...handlers} />);
  fireEvent.press(screen.getByRole('button', { name: 'Tressal, San Mirela' }));
  expect(handlers.onPress).toHaveBeenCalledTimes(1);
  expect(handlers.onImagePressAnalytics).not.toHaveBeenCalled();

  fireEvent.press(screen.getByTestId('card-picture', { includeHiddenElements: true }));
  expect(handlers.onImagePressAnalytics).toHaveBeenCalledTimes(1);
  expect(handlers.onPress).toHaveBeenCalledTimes(2);

  fireEvent.press(screen.getByRole('button', { name: 'Add to wishlist' }));
  expect(handlers.onWishlistPress).toHaveBeenCalledTimes(1);
  expect(handlers.onPress).toHaveBeenCalledTimes(2);
});

test('a card that does not open still counts a press on its picture; a disabled heart does nothing', async () => {
  const { onImagePressAnalytics, onWishlistPress } = createHandlers();
  await renderComponent(
    <PropertyCardSmall {...hotel} {...{ onImagePressAnalytics, onWishlistPress }} wishlistDisabled />,
  );
  fireEvent.press(screen.getByTestId('card-picture', { includeHiddenElements: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Add to wishlist' }));
  expect(onImagePressAnalytics).toHaveBeenCalledTimes(1);
  expect(onWishlistPress).not.toHaveBeenCalled();
  expect(screen.getByTestId('card')).toBeDisabled();
});

test('a past stay can be booked again, and rated where that is offered', async () => {
  const onBookAgainPress = jest.fn();
  const stay = { ...common, propertyName: 'Heartvale Inn', stayDates: 'Aug 2 – 9', onBookAgainPress };
  const onWishlistPress = jest.fn();
  const view = await renderComponent(<PropertyCardSmall {...stay} onWishlistPress={onWishlistPress} />);
  screen.getByRole('button', { name: 'Heartvale Inn, Aug 2 – 9' });
  fireEvent.press(screen.getByRole('button', { name: 'Book Again' }));
  expect(onBookAgainPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Feedback' })).toBeNull();
  const onFeedbackPress = jest.fn();
  await view.rerenderAsync(
    <PropertyCardSmall {...stay} onFeedbackPress={onFeedbackPress} onWishlistPress={onWishlistPress} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Feedback' }));
  expect(onFeedbackPress).toHaveBeenCalledTimes(1);
});
