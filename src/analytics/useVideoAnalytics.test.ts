import { renderHookAsync } from '@testing-library/react-native';
import type { VideoPlayer } from 'expo-video';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { useVideoAnalytics } from './useVideoAnalytics';

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({
  experiencePlatform: { sendEvent: jest.fn(async () => undefined) },
}));
jest.spyOn(console, 'info').mockImplementation(() => undefined);

type Listener = (event: object) => void;

/** A player of a film of 60 seconds, moved by hand. */
function makePlayer() {
  const listeners: Record<string, Listener> = {};
  const player = {
    duration: 60,
    currentTime: 0,
    timeUpdateEventInterval: 0,
    addListener: (name: string, listener: Listener) => {
      listeners[name] = listener;
      return { remove: () => delete listeners[name] };
    },
  };
  return {
    player: player as unknown as VideoPlayer,
    setDuration: (duration: number) => Object.assign(player, { duration }),
    moveTo: (currentTime: number) => {
      Object.assign(player, { currentTime });
      listeners.timeUpdate?.({});
    },
    setPlaying: (isPlaying: boolean) => listeners.playingChange?.({ isPlaying }),
    end: () => listeners.playToEnd?.({}),
  };
}

async function watch(options: { trackUserActions?: boolean; sessionKey?: string; videoName?: string } = {}) {
  const film = makePlayer();
  await renderHookAsync(() =>
    useVideoAnalytics({ player: film.player, componentDescription: 'Hero Image', ...options }),
  );
  return film;
}

/** What was reported since the last question, as in "pause 40%". */
async function takeReports(): Promise<string[]> {
  await Promise.resolve();
  const { calls } = jest.mocked(experiencePlatform.sendEvent).mock;
  return calls.splice(0).map(([data]) => {
    const { action = 'reached', duration } = (data.media ?? data.mediaDuration) as Record<string, string>;
    return `${action} ${duration}`;
  });
}

async function watchToHalf(sessionKey: string): Promise<string[]> {
  (await watch({ sessionKey })).moveTo(30);
  return takeReports();
}

test("the film's own start is not reported, what the viewer does is", async () => {
  const film = await watch();
  film.setPlaying(true);
  film.moveTo(24);
  film.setPlaying(false);
  film.setPlaying(true);
  film.setDuration(0);
  film.setPlaying(false);
  expect(await takeReports()).toEqual(['reached 25%', 'pause 40%', 'play 40%', 'pause 0%']);
});

test('each milestone is reported once, the last one only at the end', async () => {
  const film = await watch({ trackUserActions: false });
  film.moveTo(6);
  film.moveTo(48);
  film.moveTo(60);
  film.setPlaying(false);
  film.end();
  film.end();
  expect(await takeReports()).toEqual(['reached 25%', 'reached 50%', 'reached 75%', 'reached 100%']);
});

test('players of the same film share its milestones until twenty others have been watched', async () => {
  expect(await watchToHalf('film')).toHaveLength(2);
  expect(await watchToHalf('film')).toHaveLength(0);
  for (let other = 0; other < 20; other += 1) await watchToHalf(`other ${other}`);
  expect(await watchToHalf('film')).toHaveLength(2);
});

test('a film without a title has one in reports', async () => {
  const film = await watch({ videoName: '  ' });
  film.end();
  await Promise.resolve();
  expect(jest.mocked(experiencePlatform.sendEvent).mock.lastCall?.[0]).toMatchObject({
    mediaDuration: { name: 'Zandoro Feature Video', type: 'video' },
  });
});
