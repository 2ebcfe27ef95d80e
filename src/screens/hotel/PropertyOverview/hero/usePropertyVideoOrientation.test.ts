import { renderHookAsync } from '@testing-library/react-native';
import { addOrientationChangeListener, lockAsync, Orientation } from 'expo-screen-orientation';

import { AssetType } from '@/content/constants';
import { letPhoneTurn } from '@/platform/orientation/orientation';

import { usePropertyVideoOrientation } from './usePropertyVideoOrientation';

const mockPhone = { canTurn: false };
jest.mock('expo-screen-orientation', () => ({
  ...jest.requireActual<object>('expo-screen-orientation'),
  addOrientationChangeListener: jest.fn(() => ({ remove: () => undefined })),
  lockAsync: jest.fn(async () => void (mockPhone.canTurn = false)),
  unlockAsync: async () => void (mockPhone.canTurn = true),
}));

const createSlide = (type: AssetType) => ({ position: '1', asset: { _dmS7Url: type, type } });
const film = { activeItem: createSlide(AssetType.MULTIMEDIA), isScreenFocused: true, videoUrl: 'film.mp4' };
const photo = { ...film, activeItem: createSlide(AssetType.IMAGE) };

const turn = (isLandscape: boolean) => {
  const orientation = isLandscape ? Orientation.LANDSCAPE_LEFT : Orientation.PORTRAIT_UP;
  jest.mocked(addOrientationChangeListener).mock.lastCall?.[0]({ orientationInfo: { orientation } } as never);
};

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
  expect(mockPhone.canTurn).toBe(true);
  turn(true);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(1);

  // The player opens before the page is covered: the phone stays on its side.
  const closePlayer = letPhoneTurn();
  await rerenderAsync({ ...film, isScreenFocused: false });
  expect(lockAsync).not.toHaveBeenCalled();
  // It closes and puts the phone upright, which the guest still holds on its side.
  closePlayer();
  expect(mockPhone.canTurn).toBe(false);
  await rerenderAsync(film);
  turn(false);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(1);
  jest.setSystemTime(Date.now() + 5000);
  turn(false);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(2);

  await rerenderAsync(photo);
  expect(mockPhone.canTurn).toBe(false);
  turn(true);
  expect(onLandscapeVideo).toHaveBeenCalledTimes(2);
  await rerenderAsync(film);
  expect(mockPhone.canTurn).toBe(true);
  await unmountAsync();
  expect(mockPhone.canTurn).toBe(false);
});

test('the phone stays upright on the pages above a hotel with a film', async () => {
  const { rerenderAsync } = await show(film);
  await rerenderAsync({ ...film, isScreenFocused: false });
  expect(mockPhone.canTurn).toBe(false);
});

test('a film without an address leaves the phone upright', async () => {
  const { onLandscapeVideo } = await show({ ...film, videoUrl: '' });
  turn(true);
  expect(onLandscapeVideo).not.toHaveBeenCalled();
  expect(mockPhone.canTurn).toBe(false);
});
