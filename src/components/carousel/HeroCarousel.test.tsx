/*
 * Renders the whole carousel and follows what it tells the outside: labels, announcements,
 * callbacks and the pictures it fetches or mounts. Movement comes from the snap function handed to
 * onCarouselReady or from the screen reader's increment action, so no swipe has to be imitated.
 */
import { act, fireEventAsync, screen } from '@testing-library/react-native';

import { AssetType } from '@/content/constants';
import { prefetchImageToDisk } from '@/platform/imageCache/imageCache';
import { announce } from '@/platform/screenReader/announce';

import { renderComponent } from '../../../jest/renderComponent';
import { HeroCarousel } from './HeroCarousel';

// Recorded instead of spoken, so that the exact words can be compared.
jest.mock('@/platform/screenReader/announce', () => ({ announce: jest.fn() }));
jest.mock('@/platform/imageCache/imageCache', () => ({
  isImageOnDisk: async () => false,
  prefetchImageToDisk: jest.fn(async () => true),
}));

const createSlide = (position: string, title?: string, type: AssetType = AssetType.IMAGE) => ({
  position,
  title,
  asset: { type, _dmS7Url: `https://a.example/${position}.jpg` },
});
/**
 * Out of order on purpose. Sorted as text, position 10 would come before 2; sorted as numbers the
 * order is Lobby, Pool, Beach.
 */
const slides = [createSlide('2', 'Pool'), createSlide('10', 'Beach'), createSlide('1', 'Lobby')];
const keys = {
  containerAccessibilityLabelKey: 'components.heroCarousel.carousel.container.accessibilityLabel',
  interpolationParams: { carouselTitle: 'Photos' },
};
const getCarousel = () => screen.getByRole('adjustable');

test('shows its slides by the number of their position, and tells where it is', async () => {
  const onCarouselReady = jest.fn();
  const onImageChange = jest.fn();
  const onIndexChange = jest.fn();
  const handlers = { onCarouselReady, onImageChange, onIndexChange };
  const view = await renderComponent(<HeroCarousel {...keys} {...handlers} items={slides} testID="hero" />);
  expect(getCarousel()).toHaveProp('accessibilityLabel', 'Photos, Lobby, item 1 of 3');
  expect(onIndexChange.mock.calls).toEqual([[0]]);

  // The ready callback gets the carousel first and the snap function second.
  const [, snapToItem] = onCarouselReady.mock.calls[0];
  // Index 2 is Beach, the slide at position 10, which callbacks and labels count as number 3.
  await act(async () => snapToItem(2));
  expect(getCarousel()).toHaveProp('accessibilityLabel', 'Photos, Beach, item 3 of 3');
  expect(onImageChange).toHaveBeenLastCalledWith(3, 3);
  expect(announce).toHaveBeenLastCalledWith('Item 3 of 3, Beach');
  expect(screen.getByTestId('hero-counter-text')).toHaveTextContent('3/3');

  // A shorter list: the place is its last slide, and the new pictures are fetched ahead.
  await view.rerenderAsync(
    <HeroCarousel {...keys} {...handlers} items={[createSlide('4'), createSlide('5', 'Spa')]} />,
  );
  expect(getCarousel()).toHaveProp('accessibilityLabel', 'Photos, Spa, item 2 of 2');
  // Neither order nor further calls matter here, only that pictures of both lists were fetched.
  expect(jest.mocked(prefetchImageToDisk).mock.calls.map(([address]) => address)).toEqual(
    expect.arrayContaining(['https://a.example/1.jpg', 'https://a.example/4.jpg', 'https://a.example/5.jpg']),
  );
  // A new list of slides doesn't make the carousel ready a second time.
  expect(onCarouselReady).toHaveBeenCalledTimes(1);
});

/**
 * Lists the slides whose photo is mounted; empty slides carry another test id and don't match.
 */
const listPhotos = () =>
  screen.queryAllByTestId(/^hero-item-\d$/, { includeHiddenElements: true }).map(({ props }) => props.testID as string);
const load = (index: number) =>
  fireEventAsync(screen.getByTestId(`hero-item-${index}`, { includeHiddenElements: true }), 'load', {
    nativeEvent: {},
  });
const turn = () => fireEventAsync(getCarousel(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

// The last column counts the photos mounted after the first has loaded and before anything moves.
test.each([
  ['the others follow the first photo', false, 3],
  ["a card's others wait until the strip moves", true, 1],
])('%s', async (_, isCard, countAtRest) => {
  // Without prefetching, the slides that aren't current depend on canLoadAhead alone.
  await renderComponent(
    <HeroCarousel
      {...keys}
      enablePropertyCardImageLoadingState={isCard}
      items={slides}
      prefetchImages={false}
      testID="hero"
    />,
  );
  expect(listPhotos()).toEqual(['hero-item-0']);
  await load(0);
  expect(listPhotos()).toHaveLength(countAtRest);
  // For a card, the load alone wasn't enough; the move is what brings in the second photo.
  await turn();
  expect(listPhotos()).toContain('hero-item-1');
});

test.each([
  [createSlide('1', undefined, AssetType.MULTIMEDIA), 'Item 1 of 1, Video'],
  [{ ...createSlide('1'), altText: 'A pool' }, 'Item 1 of 1, A pool'],
  [createSlide('1'), 'Item 1 of 1, Image'],
])('reads out what a slide without a title shows', async (slide, words) => {
  // Snapping to the only slide from within the ready callback brings about the announcement.
  const onCarouselReady = jest.fn((_carousel, snapToItem: (index: number) => void) => snapToItem(0));
  await renderComponent(<HeroCarousel {...keys} items={[slide]} onCarouselReady={onCarouselReady} testID="hero" />);
  expect(announce).toHaveBeenLastCalledWith(words);
  // A single slide needs no counter.
  expect(screen.queryByTestId('hero-counter')).toBeNull();
});

test('without slides it says so', async () => {
  // Passes no testID either, so the id found below also pins the default stem.
  await renderComponent(<HeroCarousel noImagesAvailableKey="components.heroCarousel.carousel.noImagesAvailable" />);
  expect(screen.getByTestId('image-carousel-hero-empty')).toHaveProp('accessibilityLabel', 'No images available');
});
