import { act, renderHookAsync } from '@testing-library/react-native';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';

import { type AppStateStatus, subscribeToAppState } from '@/platform/appState/appState';

import { useFilmPlayer } from './useFilmPlayer';

jest.mock('@/platform/appState/appState', () => ({ subscribeToAppState: jest.fn(() => () => undefined) }));

const changeAppState = (state: AppStateStatus) => jest.mocked(subscribeToAppState).mock.lastCall?.[0](state);

async function open(params: { initialPosition?: number; initialPaused?: boolean }) {
  const listeners = new Set<(event: object) => void>();
  const did: string[] = [];
  const player = {
    addListener: (name: string, listener: (event: object) => void) => {
      if (name === 'statusChange') listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    status: 'loading',
    playing: false,
    play: () => {
      did.push('play');
      player.playing = true;
    },
    pause: () => {
      did.push('pause');
      player.playing = false;
    },
    set currentTime(position: number) {
      did.push(`seek ${position}`);
    },
  };
  jest.mocked(useVideoPlayer).mockReturnValue(player as unknown as VideoPlayer);
  await renderHookAsync(() => useFilmPlayer({ videoUrl: 'https://a.example/film.mp4', ...params }));
  const report = (status: string) => act(async () => listeners.forEach((listener) => listener({ status })));
  return { did, report };
}

test.each([
  [{ initialPosition: 12 }, ['seek 12', 'play']],
  [{ initialPosition: 12, initialPaused: true }, ['seek 12']],
  [{ initialPosition: -1 }, ['play']],
])('opened with %j, a film that can play does so once', async (params, expected) => {
  const { did, report } = await open(params);
  expect(did).toEqual([]);
  for (const status of ['readyToPlay', 'loading', 'readyToPlay']) await report(status);
  expect(did).toEqual(expected);
});

test.each([
  [false, ['play', 'pause', 'play']],
  [true, ['pause']],
])('a film that is paused (%s) while the app rests is so afterwards', async (initialPaused, expected) => {
  const { did, report } = await open({ initialPaused });
  await report('readyToPlay');
  for (const state of ['inactive', 'background', 'active'] as const) changeAppState(state);
  expect(did).toEqual(expected);
});
