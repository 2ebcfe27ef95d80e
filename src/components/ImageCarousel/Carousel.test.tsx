import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { SearchResultsIds } from '@/components/PropertyCard/SearchResultsIds';
import { AssetType } from '@/content/constants';
import type { CarouselImage } from '@/content/images/types';
import { queryClient } from '@/store/queryClient';

import { renderComponent } from '../../../jest/renderComponent';
import { wait } from '../../../jest/wait';
import { Carousel, type CarouselProps } from './Carousel';

jest.mock('@/platform/imageCache/imageCache', () => ({ isImageOnDisk: async () => false }));

const createStrip = (hotel: string): CarouselImage[] =>
  ['1', '2'].map((position) => {
    const address = `https://pictures.example/${hotel}-${position}.jpg`;
    const asset = { _dmS7Url: address, path: address, type: AssetType.IMAGE };
    return { position, asset, altText: '', title: '', videoKeyFrameImage: null };
  });
const { propertyCardCarouselContainer: container, propertyCardCarouselLoading: loading } = SearchResultsIds;

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const show = async (props: CarouselProps) => {
  const view = await renderComponent(<Carousel {...props} />);
  fireEvent(screen.getByTestId(container), 'layout', { nativeEvent: { layout: { width: 300 } } });
  return view;
};

test("a card's photos can be turned once its row has come to rest, and again for the row's next hotel", async () => {
  const handlers = { onImagePressAnalytics: jest.fn(), onIndexChange: jest.fn(), onPress: jest.fn() };
  const props = { ...handlers, enablePropertyCardImageLoadingState: true, prefetchImages: false };
  const view = await show({ ...props, images: createStrip('a') });
  await wait(400);
  expect(screen.queryByRole('adjustable')).toBeNull();
  fireEvent.press(screen.getByTestId(container).children[0] as ReactTestInstance); // a press needn't wait for that
  expect([handlers.onImagePressAnalytics.mock.calls, handlers.onPress.mock.calls]).toEqual([[[]], [[]]]);
  await wait(200);
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  await wait(1000);
  await view.rerenderAsync(<Carousel {...props} images={createStrip('b')} />);
  expect(screen.queryByRole('adjustable')).toBeNull();
  await wait(600);
  expect(screen.getByRole('adjustable')).toHaveProp('accessibilityLabel', 'Property Images Carousel, item 1 of 2');
  expect(props.onIndexChange.mock.calls.at(-1)).toEqual([0, 0]);
});

test('says whether photos are on their way or missing', async () => {
  const onPress = jest.fn();
  const view = await show({ images: [], isLoadingImages: true, onPress });
  screen.getByTestId(loading);
  expect(screen.queryByRole('button')).toBeNull();
  await view.rerenderAsync(<Carousel images={[]} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'No images available' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  await view.rerenderAsync(<Carousel images={createStrip('a')} prefetchImages={false} />);
  screen.getByTestId(loading);
});
