/*
 * Checks where the splash leads, and when, for first launches, guests and members. Each test opens
 * the screen in one of its two flows, moves fake time on and compares the root routes. Whether the
 * app is ready comes from a context around the screen, which a test can switch in the middle of a
 * run. Storage and the skip flag are reset before each test, since both decide the way.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { logout } from '@/auth/session/session';
import { getCreditCardOfferMappingsQuery } from '@/content/offers/useGetCreditCardOfferMappings';
import { StartupContext } from '@/navigation/startup';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { appStorage } from '@/store/appStorage';
import { queryClient } from '@/store/queryClient';
import { setHasSkippedAuthGate } from '@/store/slices/authGateSlice';
import { selectHeroHandoffImageUrl, selectIsHomeEntranceActive } from '@/store/slices/homeEntranceSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { wait } from '../../../../jest/wait';
import { SplashIds } from './guest/SplashIds';
import * as sequence from './intro/runAnimationSequence';
import { AuthenticatedSplashIds } from './member/AuthenticatedSplashIds';
import { SplashScreenWrapper } from './SplashScreenWrapper';

/**
 * By this time the intro is over and has led on; at 5000 ms it has not.
 */
const INTRO_MS = 6500;
/**
 * The member's picture lands around this time: not yet 100 ms before it, but surely 100 ms after.
 */
const LANDED_MS = 5600;

/**
 * Holds the state setter of the mounted Splash, so that a test can make the app ready from
 * outside. Before mounting it does nothing, and it belongs inside act.
 */
const start = { setIsReady: (_isReady: boolean) => undefined as void };

/**
 * The prop counts at mounting only; later changes come through start.setIsReady.
 */
function Splash({ isReady: isReadyAtFirst }: { isReady: boolean }) {
  const [isReady, setIsReady] = useState(isReadyAtFirst);
  useEffect(() => {
    start.setIsReady = setIsReady;
  }, []);
  return (
    <StartupContext value={{ isInitialized: true, hasFinishPrefetch: isReady }}>
      <SplashScreenWrapper />
    </StartupContext>
  );
}
const ReadySplash = () => <Splash isReady />;
const EarlySplash = () => <Splash isReady={false} />;

const open = (flow: 'startup' | 'authGate', component = ReadySplash) =>
  renderScreen(component, Screens.Splash, { flow }, [Screens.Onboarding, Screens.Tabs, Screens.WebView]);
/**
 * Keeps names and params only, because the keys of routes are generated and differ from run to
 * run.
 */
const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);
const tabs = [[Screens.Tabs, undefined]];
const openPage = () => act(async () => rootNavigationRef.navigate(Screens.WebView, {}));
const closePage = () => act(async () => rootNavigationRef.goBack());
/**
 * Fires the load event by hand, as no native image does so under Jest.
 */
const loadPhoto = () =>
  fireEvent(screen.getByTestId(AuthenticatedSplashIds.imageBackground), 'load', { nativeEvent: {} });

beforeEach(() => {
  // With queueMicrotask left real, work queued through it runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  appStorage.clearAll();
  store.dispatch(setHasSkippedAuthGate(false));
});
afterEach(() => jest.useRealTimers());

test.each([
  ['the first questions, at a first launch', {}, [[Screens.Onboarding, undefined]]],
  ['the way in, later', { '@zand/onboarding-completed': 'true' }, [[Screens.Splash, { flow: 'authGate' }]]],
  [
    'the first questions again, when a tester wants them',
    { '@zand/onboarding-completed': 'true', '@zand/onboarding-force-every-launch': true },
    [[Screens.Onboarding, undefined]],
  ],
])('the intro leads to %s', async (_name, flags, routes) => {
  // Written after beforeEach has emptied the storage and before the screen opens.
  for (const [key, value] of Object.entries(flags)) appStorage.set(key, value);
  // Opened while the app is not ready, which shows that the intro does not wait for it.
  await open('startup', EarlySplash);
  await wait(5000);
  expect(getRoutes()).toEqual([[Screens.Splash, { flow: 'startup' }]]);
  await wait(INTRO_MS - 5000);
  expect(getRoutes()).toEqual(routes);
});

test('an intro that fails keeps nobody', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(sequence, 'runAnimationSequence').mockRejectedValueOnce(new Error('no animations'));
  await open('startup');
  // Far less than the intro takes, so it is the failure that leads on.
  await wait(50);
  expect(getRoutes()).toEqual([[Screens.Onboarding, undefined]]);
  expect(error).toHaveBeenCalledWith('Animation sequence error:', expect.any(Error));
});

test('a page over the intro stays; the way goes on when it closes', async () => {
  await open('startup');
  await openPage();
  await wait(INTRO_MS);
  // The splash and the page over it: the end of the intro has replaced neither.
  expect(getRoutes()).toHaveLength(2);
  await closePage();
  await wait(50);
  expect(getRoutes()).toEqual([[Screens.Onboarding, undefined]]);
});

test('a guest may skip the welcome, and is not asked again', async () => {
  await open('authGate', EarlySplash);
  await wait(3000);
  // Three seconds have passed, so it is the app that the button still waits for.
  expect(screen.getByTestId(SplashIds.skipButton)).toBeDisabled();
  await act(async () => start.setIsReady(true));
  fireEvent.press(screen.getByTestId(SplashIds.skipButton));
  // The way out takes time after the press: at 550 ms the splash is still there, at 600 ms the
  // tabs are.
  await wait(550);
  expect(getRoutes()).toEqual([[Screens.Splash, { flow: 'authGate' }]]);
  await wait(50);
  expect(getRoutes()).toEqual(tabs);
  await wait(50);
  expect(store.getState().authGate.hasSkippedAuthGate).toBe(true);
});

test('who has skipped it before waits for the app alone, and keeps a page that a link has opened', async () => {
  store.dispatch(setHasSkippedAuthGate(true));
  await open('authGate', EarlySplash);
  await openPage();
  // No time is moved on in this test: once the flag is set, readiness and the closed page are
  // enough.
  await act(async () => start.setIsReady(true));
  expect(getRoutes()).toHaveLength(2);
  await closePage();
  expect(getRoutes()).toEqual(tabs);
});

describe('a member', () => {
  const company = connectToCompany();
  const seamlessTabs = [[Screens.Tabs, { seamlessEntry: true }]];
  // Runs after the outer beforeEach, so clearing the storage does not undo the signing in.
  beforeEach(() => signInAs(company, 'greta@guests.example'));
  // Runs before the outer afterEach, while the timers are still fake.
  afterEach(() => act(logout));

  test('sees the picture land, which then waits for the app', async () => {
    await open('authGate', EarlySplash);
    loadPhoto();
    await wait(LANDED_MS - 100);
    expect(selectIsHomeEntranceActive(store.getState())).toBe(false);
    await wait(200);
    expect(selectHeroHandoffImageUrl(store.getState())).toMatch(/beach/);
    // The picture has landed, but the route stays until the app is ready as well.
    expect(getRoutes()).toEqual([[Screens.Splash, { flow: 'authGate' }]]);
    await act(async () => start.setIsReady(true));
    expect(getRoutes()).toEqual(seamlessTabs);
  });

  test('gets in without a photo too, after the whole welcome, also when a guest has skipped it here', async () => {
    store.dispatch(setHasSkippedAuthGate(true));
    await open('authGate');
    // The app is ready and the skip flag is set, which would let a guest through at once; a member
    // still sees the welcome.
    await wait(1500);
    expect(getRoutes()).toEqual([[Screens.Splash, { flow: 'authGate' }]]);
    await wait(LANDED_MS + 100);
    expect(getRoutes()).toEqual(seamlessTabs);
  });

  test('in Canada brings the words of the credit card there to the home page, which shows no late ones', async () => {
    await signInAs(company, 'amos@guests.example');
    await open('authGate', EarlySplash);
    await wait(LANDED_MS);
    // The app is not ready yet, so the answer was fetched while the splash was still showing.
    expect(queryClient.getQueryData(getCreditCardOfferMappingsQuery('en-ca').queryKey)).toBeDefined();
  });

  test('finds no picture over a page that a link has opened', async () => {
    await open('authGate', EarlySplash);
    loadPhoto();
    await wait(LANDED_MS + 100);
    await openPage();
    // The picture had time to land before the page opened, yet the page takes the handoff away.
    // The tabs are still entered seamlessly later.
    expect(selectHeroHandoffImageUrl(store.getState())).toBeNull();
    await act(async () => start.setIsReady(true));
    expect(getRoutes()).toHaveLength(2);
    await closePage();
    expect(getRoutes()).toEqual(seamlessTabs);
  });
});
