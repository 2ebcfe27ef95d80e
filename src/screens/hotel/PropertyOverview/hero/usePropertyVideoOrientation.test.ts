import { renderHookAsync } from '@testing-library/react-native';

import { AssetType } from '@/content/constants';
import { allowEveryOrientation, lockPortrait, subscribeToOrientation } from '@/platform/orientation/orientation';

import { usePropertyVideoOrientation } from './usePropertyVideoOrientation';

jest.mock('@/platform/orientation/orientation', () => ({
  allowEveryOrientation: jest.fn(),
  lockPortrait: jest.fn(),
  subscribeToOrientation: jest.fn(() => () => undefined),
}));

const createSlide = (type: AssetType) => ({ position: '1', asset: { _dmS7Url: type, type } });
const film = { activeItem: createSlide(AssetType.MULTIMEDIA), isScreenFocused: true, videoUrl: 'film.mp4' };
const photo = { ...film, activeItem: createSlide(AssetType.IMAGE) };

const turn = (isLandscape: boolean) => jest.mocked(subscribeToOrientation).mock.lastCall?.[0](isLandscape);

async function show(initialProps: typeof film) {
  const onLandscapeVideo = jest.fn();
  const view = await renderHookAsync(
    (props: typeof film) => usePropertyVideoOrientation({ ...props, onLandscapeVideo }),
    { initialProps },
  );
  return { ...view, onLandscapeVideo };
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('the phone turns for a film only, which opens once each time', async () => {
  const { onLandscapeVideo, rerenderAsync, unmountAsync } = await show(film);
  expect(allowEveryOrientation).toHaveBeenCalledTimes(1);
  turn(true);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(1);

  // The player closes and puts the phone upright, which the guest still holds on its side.
  await rerenderAsync({ ...film, isScreenFocused: false });
  await rerenderAsync(film);
  turn(false);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(1);
  jest.setSystemTime(Date.now() + 5000);
  turn(false);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(2);

  await rerenderAsync(photo);
  expect(lockPortrait).toHaveBeenCalledTimes(1);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(2);
  await unmountAsync();
  expect(lockPortrait).toHaveBeenCalledTimes(2);
});

test('a film without an address leaves the phone upright', async () => {
  jest.mocked(allowEveryOrientation).mockClear();
  const { onLandscapeVideo } = await show({ ...film, videoUrl: '' });
  turn(true);
  expect(onLandscapeVideo).not.toHaveBeenCalled();
  expect(allowEveryOrientation).not.toHaveBeenCalled();
});
