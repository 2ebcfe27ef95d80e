/*
 * Checks the slices from outside: most cases hand a row of actions to getStateAfter and compare
 * what the selectors or the state then give. They centre on rules that a small change can break,
 * such as which inputs count as the same, which of two values wins and what one action resets in
 * another slice. Only the agency-number case sets up a store itself, because it has to move the
 * clock between two dispatches.
 */
import type { UnknownAction } from '@reduxjs/toolkit';

import { setupStore } from '../store';
import { remindMeLater, removeRemindMeLater, selectRemindMeLaterIds } from './alertsSlice';
import { selectLanguage, selectLanguageResolved, setEnvironment, setLanguage } from './appSlice';
import { type AuthState, clearAuth, setCredentials } from './authSlice';
import { addAppliedCardCpcCode, selectAppliedCardCpcCodes } from './barclaysSlice';
import { credentialsRefreshFinished, credentialsRefreshStarted } from './credentialsRefreshSlice';
import {
  clearIATA,
  type EnrollmentOrigin,
  selectEnrollmentOrigin,
  setEnrollmentOrigin,
  setTrackingParams,
} from './deeplinkSlice';
import { selectEpicFlagOverrides, setEpicFlagOverride } from './featureFlagDebugSlice';
import { getStateAfter } from './getStateAfter';
import {
  endHomeEntrance,
  markHomeEntrancePlayed,
  selectShouldPlayHomeEntrance,
  startHomeEntrance,
} from './homeEntranceSlice';
import { selectNotificationHistory, recordNotificationHistory } from './notificationSlice';
import { setSavedPaymentMethod } from './paymentSlice';
import {
  selectAllScreens,
  selectSurfaceIdByScreenComponent,
  selectSurfaceIdsByJourney,
  setSurfaceIds,
} from './surfaceIdSlice';
import { selectToast, setToast } from './toastSlice';
import { dismissTooltip, selectTooltip, setTooltip } from './tooltipSlice';

// Spaces around the language go, but its case stays. Blank text and null both give 'en-us' with
// the resolved flag down, so a reader can tell a given language from the default.
test.each([
  [' de-DE ', 'de-DE', true],
  ['  ', 'en-us', false],
  [null, 'en-us', false],
])('the language %p is taken as %s', (given, language, isResolved) => {
  const state = getStateAfter(setLanguage(given));
  expect([selectLanguage(state), selectLanguageResolved(state)]).toEqual([language, isResolved]);
});

test.each([
  ['stage', 'stage', 'STAGE'],
  ['dev99', 'prod', 'PROD'], // a name without hosts would fail every request
])('the environment %s is taken as %s', (given, environment, name) =>
  expect(getStateAfter(setEnvironment(given)).app).toMatchObject({ environment, environmentConfig: { name } }),
);

/**
 * The refresh and ID tokens are the same in every set, so here only the access token can make two
 * sets differ.
 */
const makeCredentials = (accessToken: string, user: AuthState['user']): AuthState => ({
  accessToken,
  refreshToken: 'r',
  idToken: 'i',
  user,
});

describe('credentials', () => {
  const ada = { sub: 'ada' };
  const eve = { sub: 'eve' };
  // Each row gives what is held, what arrives and what must remain. With 'a' after 'a', a missing
  // user becomes ada, but ada isn't replaced by eve. With 'b' after 'a', the user is taken over
  // even when it is null, so that no guest stays beside tokens that came without one.
  test.each([
    [
      'the same tokens fill in a missing user',
      makeCredentials('a', null),
      makeCredentials('a', ada),
      makeCredentials('a', ada),
    ],
    [
      'the same tokens never change the user',
      makeCredentials('a', ada),
      makeCredentials('a', eve),
      makeCredentials('a', ada),
    ],
    [
      'new tokens bring their user, even none',
      makeCredentials('a', ada),
      makeCredentials('b', null),
      makeCredentials('b', null),
    ],
  ])('%s', (_name, held, given, expected) => {
    expect(getStateAfter(setCredentials(held), setCredentials(given)).auth).toEqual(expected);
  });

  // The payment slice listens for clearAuth too, so this one action must empty both. Otherwise the
  // card's digits would still be there for whoever signs in next.
  test('signing out forgets the card as well', () => {
    const state = getStateAfter(
      setCredentials(makeCredentials('a', ada)),
      setSavedPaymentMethod({ lastDigits: '1111', cardTypeAsset: '' }),
      clearAuth(),
    );
    expect([state.auth, state.payment]).toEqual([
      { accessToken: '', refreshToken: '', idToken: '', user: null },
      { savedCard: null },
    ]);
  });

  // The stamp says which refresh has ended. Finishing 2 leaves null, as it was the latest to
  // start; finishing 1 must leave 2 in place, or the refresh that still runs would pass for done.
  test.each([
    [2, null],
    [1, 2],
  ])('the refresh that began at %i ends while that of 2 runs', (stamp, expected) => {
    const state = getStateAfter(
      credentialsRefreshStarted(1),
      credentialsRefreshStarted(2),
      credentialsRefreshFinished(stamp),
    );
    expect(state.credentialsRefresh.inFlightSince).toBe(expected);
  });
});

// Codes are trimmed and put in capitals before they are compared, so ' ab1 ' and 'AB1' become one
// entry. Empty and blank texts, the number and null add nothing.
test('card codes are listed once, whatever the page sends', () => {
  const state = getStateAfter(...[' ab1 ', 'AB1', '', ' ', 7, null, 'cd2'].map((code) => addAppliedCardCpcCode(code)));
  expect(selectAppliedCardCpcCodes(state)).toEqual(['AB1', 'CD2']);
});

/**
 * createdAt serves as the mark by which the test sees whether the first or the second origin was
 * kept.
 */
const makeOrigin = (source: EnrollmentOrigin['source'], createdAt: number): EnrollmentOrigin => ({
  navState: { routes: [{ name: 'Tabs' }] },
  source,
  createdAt,
  autoSignInAfterEnrollment: true,
});

describe('links', () => {
  // Only one pair keeps the first origin: one from inside the app doesn't push out one from a deep
  // link. In the other three the later origin wins.
  test.each([
    ['deeplink', 'inApp', 1],
    ['inApp', 'deeplink', 2],
    ['inApp', 'inApp', 2],
    ['deeplink', 'deeplink', 2],
  ] as const)('an origin from %s, then one from %s: the one of %i holds', (first, second, expected) => {
    const state = getStateAfter(setEnrollmentOrigin(makeOrigin(first, 1)), setEnrollmentOrigin(makeOrigin(second, 2)));
    expect(selectEnrollmentOrigin(state)?.createdAt).toBe(expected);
  });

  test('dropping the agency number is no activity', () => {
    // The clock is faked before the first dispatch, so the activity is stamped 1000. Dropping the
    // number at 2000 must leave that stamp and the other parameter alone.
    jest.useFakeTimers({ now: 1000 });
    const store = setupStore();
    store.dispatch(setTrackingParams({ IATA: '123', CID: 'summer' }));
    jest.setSystemTime(2000);
    store.dispatch(clearIATA());
    expect(store.getState().deeplink).toMatchObject({ trackingParams: { CID: 'summer' }, lastActivityAt: 1000 });
    // Without this, the tests further down would run on the fake clock.
    jest.useRealTimers();
  });

  test('the last five notifications are kept, newest first', () => {
    // Six entries are one more than the limit, so '1' must fall off the end. They share one
    // timestamp, which shows that the order comes from recording and not from sorting by time.
    const entries = ['1', '2', '3', '4', '5', '6'].map((id) =>
      recordNotificationHistory({ id, timestamp: 0, source: 'tap' }),
    );
    expect(selectNotificationHistory(getStateAfter(...entries)).map(({ id }) => id)).toEqual(['6', '5', '4', '3', '2']);
  });
});

const makeEntry = (surfaceId: string) => ({ _path: '', surfaceId, componentId: null });

test('surfaces are found by their place, the first stored one first', () => {
  // The ids cover each case of the prefix: 'one' gets it, 'offers/two' doesn't get it twice and
  // the empty one stays empty. The three calls also show that storing adds to what is there, and
  // that an empty set removes nothing.
  const state = getStateAfter(
    setSurfaceIds({ 'book/home/card': makeEntry('one'), 'stay/home/card': makeEntry('offers/two') }),
    setSurfaceIds({ 'stay/hub/card': makeEntry('') }),
    setSurfaceIds({}),
  );
  // Two keys fit home and card, under book and under stay; the one stored first is returned.
  expect(selectSurfaceIdByScreenComponent(state, 'home', 'card')?.surfaceId).toBe('offers/one');
  expect(selectSurfaceIdByScreenComponent(state, 'home', 'banner')).toBeUndefined();
  expect(selectSurfaceIdsByJourney(state, 'stay').map(({ surfaceId }) => surfaceId)).toEqual(['offers/two', '']);
  // toBe asks for the very same array, which fails if the selector makes a new list on each call.
  expect(selectSurfaceIdsByJourney(state, 'stay')).toBe(selectSurfaceIdsByJourney(state, 'stay'));
  expect(selectAllScreens(state)).toEqual(['home', 'hub']);
});

test('an alert is put off once and can be taken back', () => {
  // The second 'a' neither adds an entry nor moves the first one. Taking back 'c', which was never
  // put off, changes nothing.
  const putOff = [remindMeLater('a'), remindMeLater('b'), remindMeLater('a')];
  expect(selectRemindMeLaterIds(getStateAfter(...putOff))).toEqual(['a', 'b']);
  expect(selectRemindMeLaterIds(getStateAfter(...putOff, removeRemindMeLater('a'), removeRemindMeLater('c')))).toEqual([
    'b',
  ]);
});

// False is kept as an override, while null takes the key out of the map.
test('a flag set to false by hand is not the same as none', () => {
  const off = setEpicFlagOverride({ key: 'flag', value: false });
  expect(selectEpicFlagOverrides(getStateAfter(off))).toEqual({ flag: false });
  expect(selectEpicFlagOverrides(getStateAfter(off, setEpicFlagOverride({ key: 'flag', value: null })))).toEqual({});
});

/**
 * Each pair in the results reads offers first, then stays.
 */
const shouldPlay = (...actions: UnknownAction[]) =>
  ['offers', 'stays'].map((section) => selectShouldPlayHomeEntrance(getStateAfter(...actions), section));

// Nothing plays before an entrance starts. Once offers is marked as played, only stays is still
// due; a new start makes both due again, and ending the entrance leaves neither.
test('each section of Home comes in once for every entrance', () => {
  const entrance = [startHomeEntrance({ heroImageUrl: 'a' }), markHomeEntrancePlayed('offers')];
  expect(shouldPlay()).toEqual([false, false]);
  expect(shouldPlay(...entrance)).toEqual([false, true]);
  expect(shouldPlay(...entrance, startHomeEntrance())).toEqual([true, true]);
  expect(shouldPlay(...entrance, endHomeEntrance())).toEqual([false, false]);
});

// An empty type counts as left out and becomes 'info'. The tooltip's own visible: false is
// overruled, and dismissing it keeps the message so that it can still be drawn while it goes.
// Dismissing when there is none leaves null.
test('a toast fills in what its caller leaves out, a tooltip always begins visible', () => {
  expect(selectToast(getStateAfter(setToast({ message: 'Saved', type: '' })))).toEqual({
    message: 'Saved',
    type: 'info',
    position: 'top',
    scope: 'screen',
  });
  const tooltip = setTooltip({ message: 'Two nights', visible: false });
  expect(selectTooltip(getStateAfter(dismissTooltip()))).toBeNull();
  expect(selectTooltip(getStateAfter(tooltip))).toEqual({ message: 'Two nights', visible: true });
  expect(selectTooltip(getStateAfter(tooltip, dismissTooltip()))).toEqual({ message: 'Two nights', visible: false });
});
