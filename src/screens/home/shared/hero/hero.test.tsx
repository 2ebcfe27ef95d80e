/*
 * Checks the handoff windows' geometry, the overlay's time limit and the source of the hero's
 * slides. The overlay and slide tests run against the app's shared store and query client, so each
 * sets the state it depends on before it looks at the result.
 */
import { act, renderHookAsync, screen, waitFor } from '@testing-library/react-native';

import { FALLBACK_CAROUSEL_ITEMS } from '@/content/fallbackCarousel';
import { getHeroCarouselQuery } from '@/content/contentQueries';
import { getAuthSplashImageFromCarousel } from '@/content/splashPictures';
import { queryClient } from '@/store/queryClient';
import { setApiClientsReady } from '@/store/slices/appSlice';
import { startHomeEntrance } from '@/store/slices/homeEntranceSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { Providers, renderComponent } from '../../../../../jest/renderComponent';
import { wait } from '../../../../../jest/wait';
import { listHandoffWindows } from './handoffWindows';
import { HERO_HANDOFF_OVERLAY_TEST_ID, HomeHeroHandoffOverlay } from './HomeHeroHandoffOverlay';
import { useHeroCarousel } from './useHeroCarousel';

test('the hero shows around the card, whose corners are round', () => {
  // Rounding to one decimal hides floating-point noise. The hero is 800 * 0.55 = 440 high and the
  // card reaches 110 * 0.43 = 47.3 into it, so the card's top lies at 392.7.
  const windows = listHandoffWindows(400, 800).map(({ name, left, top, width, height }) => [
    name,
    ...[left, top, width, height].map((value) => Math.round(value * 10) / 10),
  ]);
  expect(windows).toEqual([
    ['above', 0, 0, 400, 392.7],
    ['left', 0, 392.7, 16, 47.3],
    ['right', 384, 392.7, 16, 47.3],
    ['leftCorner', 16, 392.7, 6, 6],
    ['rightCorner', 378, 392.7, 6, 6],
  ]);
  // On a tablet the card stands in a column of 600 points.
  expect(listHandoffWindows(800, 800).map(({ left }) => left)).toEqual([0, 0, 684, 116, 678]);
});

test('the splash’s picture stays for three seconds at most', async () => {
  // Work queued through queueMicrotask still runs while the timers are faked.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  await renderComponent(<HomeHeroHandoffOverlay />);
  expect(screen.queryByTestId(HERO_HANDOFF_OVERLAY_TEST_ID)).toBeNull();
  await act(async () => void store.dispatch(startHomeEntrance({ heroImageUrl: 'https://a.example/1.jpg' })));
  // The two waits add up to 2950 and then 3050 ms, on either side of the 3000 ms limit.
  await wait(2950);
  expect(screen.getByTestId(HERO_HANDOFF_OVERLAY_TEST_ID)).toBeOnTheScreen();
  await wait(100);
  expect(screen.queryByTestId(HERO_HANDOFF_OVERLAY_TEST_ID)).toBeNull();
  jest.useRealTimers();
});

const renderSlides = async () => (await renderHookAsync(() => useHeroCarousel(), { wrapper: Providers })).result;

describe('the slides', () => {
  test('are the built-in one until the company’s come, whose first may be a film', async () => {
    const company = connectToCompany();
    // With the clients not ready the query is disabled, so the slides are the placeholder, the
    // very same array.
    store.dispatch(setApiClientsReady(false));
    const result = await renderSlides();
    expect(result.current.data).toBe(FALLBACK_CAROUSEL_ITEMS.items);
    await act(async () => void store.dispatch(setApiClientsReady(true)));
    await waitFor(() => expect(result.current.data).toHaveLength(4));
    // Leaving out the first two of the four slides puts the film at the front. The splash must
    // still get a still picture from that list, and the film's own address must answer.
    const film = result.current.data.slice(2);
    expect(getAuthSplashImageFromCarousel(film)).toMatch(/city-evening\.svg$/);
    expect((await company.request(film[0]?.asset._dmS7Url ?? '')).status).toBe(200);
  });

  test('stay when nothing newer comes', async () => {
    connectToCompany();
    const kept = { items: [{ position: '1', asset: { type: 'image' as const, _dmS7Url: 'https://a.example/1.jpg' } }] };
    const { queryKey } = getHeroCarouselQuery('en-us');
    // Slides already in the cache stand for an earlier load. Without retries a failed request
    // settles at once and must leave them in place.
    queryClient.setQueryData(queryKey, kept);
    queryClient.setQueryDefaults(queryKey, { retry: false });
    const result = await renderSlides();
    expect(result.current.data).toEqual(kept.items);
  });
});
