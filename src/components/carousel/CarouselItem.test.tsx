/*
 * Renders single slides on fake timers and drives them by hand: native load and error events stand
 * for the network, and waits let the retry delays and the time limit pass. The shared props
 * describe a current picture slide with prefetching on, and the tests override what they are
 * about. Pictures already seen are remembered outside the components, so that memory is reset
 * before each test; otherwise a picture loaded in one test would count as known in the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';

import { AssetType } from '@/content/constants';

import { renderComponent } from '../../../jest/renderComponent';
import { wait } from '../../../jest/wait';
import { CarouselItem, type CarouselItemProps } from './CarouselItem';
import { __resetSeenPropertyCardImageUrlsForTests } from './seenPictures';

// Reports every picture as absent from disk, so that no result depends on a real cache.
jest.mock('@/platform/imageCache/imageCache', () => ({ isImageOnDisk: async () => false }));

const address = 'https://a.example/1.jpg';
const props: CarouselItemProps = {
  testID: 'hero',
  index: 0,
  isCurrentItem: true,
  canLoadAhead: false,
  item: { position: '1', altText: 'The pool', asset: { type: AssetType.IMAGE, _dmS7Url: address } },
  width: 390,
  height: 200,
  processedImages: new Set(),
  prefetchEnabled: true,
  enablePropertyCardImageLoadingState: false,
  accessibilityKeys: {},
  isScreenFocused: true,
};
/**
 * Hidden elements are included, so the query tells whether the picture is mounted, not whether a
 * screen reader could reach it.
 */
const getPicture = () => screen.getByTestId('hero-item-0', { includeHiddenElements: true });
/**
 * Looks the picture up anew on each call, since a retry replaces the element and an event on the
 * old one would go nowhere.
 */
const fail = () => fireEvent(getPicture(), 'error', { nativeEvent: { error: 'gone' } });
const load = () => fireEvent(getPicture(), 'load', { nativeEvent: {} });

beforeEach(() => {
  // Must come before the first render, or the delays that a slide starts would run on the real
  // clock.
  jest.useFakeTimers();
  __resetSeenPropertyCardImageUrlsForTests();
});

test('a slide that is neither seen nor fetched ahead stays empty', async () => {
  // Starts as not current with an empty set of fetched pictures. As prefetching is on and the
  // loading state is off, only that set can let the slide fill; canLoadAhead isn't asked.
  const view = await renderComponent(<CarouselItem {...props} isCurrentItem={false} />);
  expect(screen.getByTestId('hero-image-container-empty-0')).toBeOnTheScreen();
  await view.rerenderAsync(<CarouselItem {...props} isCurrentItem={false} processedImages={new Set([address])} />);
  expect(getPicture()).toBeOnTheScreen();
});

test("a result card's slide says that it is loading, also before its photo may load, until it is there", async () => {
  // With the loading state on, the set of fetched pictures no longer counts and canLoadAhead alone
  // decides for a slide that has never been current.
  const card = { ...props, enablePropertyCardImageLoadingState: true, prefetchEnabled: false, isCurrentItem: false };
  const view = await renderComponent(<CarouselItem {...card} />);
  expect(screen.queryByTestId('hero-item-0', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  await view.rerenderAsync(<CarouselItem {...card} canLoadAhead />);
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  load();
  await wait(50);
  expect(screen.queryByText('Loading...')).toBeNull();
  // canLoadAhead is false again here. The slide keeps its picture because it has settled; without
  // that rule it would fall back to the empty box.
  await view.rerenderAsync(<CarouselItem {...card} />);
  expect(getPicture()).toBeOnTheScreen();
});

test('a picture that fails is tried three times more, after 2, 4 and 8 seconds', async () => {
  const onImageLoadError = jest.fn();
  const onImageLoad = jest.fn();
  await renderComponent(<CarouselItem {...props} onImageLoad={onImageLoad} onImageLoadError={onImageLoadError} />);
  for (const seconds of [2, 4, 8]) {
    fail();
    expect(screen.getByTestId('hero-fallback-overlay-0')).toBeOnTheScreen();
    // The caller hears nothing while attempts remain.
    expect(onImageLoadError).not.toHaveBeenCalled();
    const failed = getPicture();
    // oxlint-disable-next-line no-await-in-loop
    await wait(seconds * 1000 - 100);
    // In the first round this is 1900 ms after the failure, so the failed element must still be
    // there. 150 ms later, at 2050, the delay of 2000 has passed and another element shows that a
    // new attempt has begun.
    expect(getPicture()).toBe(failed);
    // oxlint-disable-next-line no-await-in-loop
    await wait(150);
    expect(getPicture()).not.toBe(failed);
  }
  // The fourth failure, after one first attempt and three retries, is the final one. It reports
  // the error once and settles the slide once with hasFailed set, which also proves that the
  // earlier failures settled nothing.
  fail();
  expect(onImageLoadError).toHaveBeenCalledTimes(1);
  expect(onImageLoad.mock.calls).toEqual([[true]]);
});

test('a picture that comes at the second attempt takes the place of the fallback', async () => {
  const onImageLoadError = jest.fn();
  await renderComponent(<CarouselItem {...props} onImageLoadError={onImageLoadError} slideFallback="splash" />);
  fail();
  // 50 ms past the first delay, so that the load event reaches the second attempt.
  await wait(2050);
  load();
  expect(screen.queryByTestId('hero-fallback-overlay-0')).toBeNull();
  // Longer than the longest delay of 8 seconds, so a retry left running after the success would
  // show up here.
  await wait(10_000);
  expect(onImageLoadError).not.toHaveBeenCalled();
});

test('on a result card a slide says that it is loading, gives up after 15 s, and is known the next time', async () => {
  const card = <CarouselItem {...props} enablePropertyCardImageLoadingState />;
  const view = await renderComponent(card);
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  // Stops 100 ms short of the limit; the next wait goes on to 15.1 seconds, just past it.
  await wait(14_900);
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  await wait(200);
  expect(screen.queryByText('Loading...')).toBeNull();
  expect(screen.getAllByLabelText('Image Not Available')).not.toHaveLength(0);
  // A picture that comes after the limit still wins: the label goes back from the missing-image
  // text to the alt text.
  load();
  expect(screen.getByLabelText('The pool')).toBeOnTheScreen();
  // Unmounting drops the slide's own state, so only the memory of seen pictures can keep the
  // overlay away in the next render.
  await view.unmountAsync();
  await renderComponent(card);
  expect(screen.queryByText('Loading...')).toBeNull();
});

test('an offer lies on the first slide only, and a press hands it over', async () => {
  const offer = { eyebrow: 'Members only', title: 'Pay for two' };
  const onOfferPress = jest.fn();
  const view = await renderComponent(
    <CarouselItem {...props} offer={{ offer: [offer, {}] }} onOfferPress={onOfferPress} />,
  );
  fireEvent.press(screen.getByTestId('carousel-offer'));
  // The data held a list of an offer and an empty object; the handler must get the single offer,
  // not the list.
  expect(onOfferPress).toHaveBeenCalledWith(offer);
  await view.rerenderAsync(<CarouselItem {...props} index={1} offer={{ offer }} />);
  expect(screen.queryByTestId('carousel-offer')).toBeNull();
  // Back at index 0 the slide does mount the banner, so it is the banner itself that must show
  // nothing without an eyebrow.
  await view.rerenderAsync(<CarouselItem {...props} offer={{ offer: { title: 'No eyebrow' } }} />);
  expect(screen.queryByTestId('carousel-offer')).toBeNull();
});

test('a film settles its slide when it can play, plays while it is seen, and gives way to its still picture', async () => {
  // Keeps the statusChange listeners so that the test can report states through them; listeners
  // for other events are accepted and dropped.
  const listeners = new Set<(event: object) => void>();
  const player = {
    addListener: (name: string, listener: (event: object) => void) => {
      if (name === 'statusChange') listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    play: jest.fn(),
    pause: jest.fn(),
    status: 'loading',
  };
  jest.mocked(useVideoPlayer).mockReturnValue(player as unknown as VideoPlayer);
  // Wrapped in act, so that the state changes set off by the listeners are rendered before the
  // next expectation.
  const report = (event: object) => act(async () => listeners.forEach((listener) => listener(event)));
  const onImageLoad = jest.fn();
  const item = {
    ...props.item,
    asset: { type: AssetType.MULTIMEDIA, _dmS7Url: 'https://a.example/1.mp4' },
    videoKeyFrameImage: { _dmS7Url: address },
  };
  const film = { ...props, item, onImageLoad, enablePropertyCardImageLoadingState: true };
  const view = await renderComponent(<CarouselItem {...film} canLoadAhead isCurrentItem={false} />);
  expect(screen.getByTestId('hero-video-poster-0')).toBeOnTheScreen();
  // Loading ahead mounts the poster only. The player gets no source until the slide has been
  // current once, so an unseen film costs no download.
  expect(useVideoPlayer).toHaveBeenLastCalledWith(null, expect.anything());
  await view.rerenderAsync(<CarouselItem {...film} />);
  expect(player.play).toHaveBeenCalled();
  expect(onImageLoad).not.toHaveBeenCalled();

  await report({ status: 'readyToPlay' });
  await wait(50);
  expect(onImageLoad).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Loading...')).toBeNull();
  expect(screen.queryByTestId('hero-video-poster-0')).toBeNull();

  await view.rerenderAsync(<CarouselItem {...film} isCurrentItem={false} />);
  // Having been current once is enough to keep the source, so swiping back needn't load the film
  // again.
  expect(useVideoPlayer).toHaveBeenLastCalledWith(item.asset._dmS7Url, expect.anything());
  await view.rerenderAsync(<CarouselItem {...film} isScreenFocused={false} />);
  // The call order counts across all mocks, so this shows that the last thing the player was told
  // was to pause, although the slide is current again.
  expect(player.pause.mock.invocationCallOrder.at(-1)).toBeGreaterThan(
    player.play.mock.invocationCallOrder.at(-1) ?? 0,
  );

  // Silences the expected warning and lets its words be checked.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await report({ status: 'error', error: { message: 'gone' } });
  expect(warn).toHaveBeenCalledWith('🎥 Video player error:', 'gone');
  expect(screen.getByTestId('hero-fallback-item-0', { includeHiddenElements: true })).toBeOnTheScreen();
});
