import { fireEventAsync, screen } from '@testing-library/react-native';

import { AssetType } from '@/content/constants';
import type { CarouselImage } from '@/content/images/types';

import { renderComponent } from '../../../jest/renderComponent';
import { ImageGalleryBottomSheet } from './ImageGalleryBottomSheet';

// Draws what a sheet holds: opening and closing are the library's own.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));

const createImage = (name: string, type: AssetType, altText = ''): CarouselImage => ({
  asset: { _dmS7Url: `https://a.example/${name}`, path: name, type },
  altText,
  title: '',
  position: '1',
  videoKeyFrameImage: null,
});
const images = [
  createImage('film', AssetType.MULTIMEDIA),
  createImage('pool', AssetType.IMAGE, 'The pool'),
  createImage('spa', AssetType.IMAGE),
];

test('each picture has a name and tells when it is pressed or missing', async () => {
  const handlers = { onImagePress: jest.fn(), onVideoPress: jest.fn(), onImageLoadError: jest.fn() };
  const view = await renderComponent(<ImageGalleryBottomSheet {...handlers} images={images} onClose={jest.fn()} />);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Property video. Tap to play.' }));
  await fireEventAsync.press(screen.getByRole('button', { name: 'The pool' }));
  await fireEventAsync.press(screen.getByRole('button', { name: 'Property image 3' }));
  expect(handlers.onVideoPress.mock.calls).toEqual([[images[0]]]);
  expect(handlers.onImagePress.mock.calls).toEqual([[1], [2]]);

  await fireEventAsync(screen.getByTestId('property-gallery-image-2', { includeHiddenElements: true }), 'error', {
    nativeEvent: { error: 'gone' },
  });
  expect(handlers.onImageLoadError.mock.calls).toEqual([[images[2], 2]]);
  expect(screen.getByTestId('property-gallery-image-2-fallback')).toBeOnTheScreen();

  // A host without a player: the film stays a picture.
  await view.rerenderAsync(<ImageGalleryBottomSheet images={images} onClose={jest.fn()} />);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Property video. Tap to play.' }));
  expect(handlers.onVideoPress).toHaveBeenCalledTimes(1);
});
