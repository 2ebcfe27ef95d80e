/*
 * Plays whole runs of the app against a device that lives in memory, and checks what of the state
 * survives from one run to the next. A run begins with launch, which loads the store anew and
 * waits until the kept parts are back, and ends with quit, which waits until the changes are
 * written. Between runs only the mocked files and secure items carry anything over. Tests
 * therefore either let an earlier run write them, or lay entries there by hand before they launch,
 * and then look at the next run's state or at the raw entries.
 */
import { mockFiles, mockSecureItems, mockSecurePlace } from '../../jest/device';

/**
 * Jest lifts the mock factory below above the imports and lets it use outer variables only if
 * their names begin with "mock". The variable is read when getBuildExtras is called, so a test has
 * to set it before it launches.
 */
let mockVariant: string | undefined;

jest.mock('@/platform/appInfo/buildExtras', () => ({
  getBuildExtras: () => ({ appVariant: mockVariant }),
  getManifestVersion: () => '1.0.0',
  getDevelopmentServer: () => undefined,
}));

/** Starts the app's state as a new run does, and waits until what was kept is back. */
async function launch() {
  // With an empty module registry the next import builds a new store with first values. Without
  // this line a second launch would get the store of the first, and every test of a restart would
  // pass without reading anything.
  jest.resetModules();
  const { configurePersistor, store } = await import('./store');
  const persistor = configurePersistor();
  // This settles over damaged entries too, because restore turns a failed read into "nothing
  // stored". A test that looked at the state before it would see first values.
  await persistor.restored;
  // The promise is the one that is current when quit is called, so quit has to come after the
  // dispatches whose writing it should wait for.
  return { store, quit: persistor.flush };
}

/** Leaves an entry in the plain store as an earlier run has written it. */
const leave = (key: string, record: Record<string, unknown>) =>
  mockFiles.set(
    'app-storage',
    new Map([
      [
        `persist:${key}`,
        JSON.stringify(
          Object.fromEntries(Object.entries(record).map(([name, value]) => [name, JSON.stringify(value)])),
        ),
      ],
    ]),
  );

// Resetting the modules does not empty these maps, so what one test has written would come back in
// the next.
beforeEach(() => {
  mockFiles.clear();
  mockSecureItems.clear();
  mockVariant = undefined;
});

const origin = {
  navState: { index: 0, routes: [{ name: 'Tabs', params: { guest: 'Ada' } }] },
  source: 'inApp' as const,
  createdAt: 6,
  autoSignInAfterEnrollment: true,
};

test('after a restart exactly what is kept comes back', async () => {
  const first = await launch();
  // Taken before any dispatch, this is the base of the expected state below: only what should
  // differ after the restart has to be spelled out there.
  const fresh = first.store.getState();
  const { dispatch } = first.store;
  const actions = {
    ...(await import('./slices/alertsSlice')),
    ...(await import('./slices/appSlice')),
    ...(await import('./slices/authGateSlice')),
    ...(await import('./slices/authSlice')),
    ...(await import('./slices/barclaysSlice')),
    ...(await import('./slices/bookingSlice')),
    ...(await import('./slices/credentialsRefreshSlice')),
    ...(await import('./slices/deeplinkSlice')),
    ...(await import('./slices/featureFlagDebugSlice')),
    ...(await import('./slices/forceUpdateSlice')),
    ...(await import('./slices/homeEntranceSlice')),
    ...(await import('./slices/loyaltySlice')),
    ...(await import('./slices/notificationSlice')),
    ...(await import('./slices/onboardingSlice')),
    ...(await import('./slices/ordersSlice')),
    ...(await import('./slices/paymentSlice')),
    ...(await import('./slices/quantumMetricSlice')),
    ...(await import('./slices/searchPreferencesSlice')),
    ...(await import('./slices/signInSlice')),
    ...(await import('./slices/staysSlice')),
    ...(await import('./slices/surfaceIdSlice')),
    ...(await import('./slices/toastSlice')),
    ...(await import('./slices/tooltipSlice')),
  };
  const user = { sub: 'member|1', membership_number: '100200300' };
  const destination = { screen: 'WISHLIST', validatedParams: { adults: 2 }, createdAt: 5 };
  // isUntouched is not among the fields of the model order that the stored orders are checked
  // against. It returns all the same, since a field that passes its check is kept whole, with
  // whatever else it holds.
  const order = {
    id: 'order-1',
    stay: {
      hotelId: '06929',
      checkIn: '2026-06-02',
      checkOut: '2026-06-05',
      roomType: 'NQ1',
      ratePlan: 'RROD',
      rooms: 1,
      party: '2+0',
      guest: 7,
    },
    isHold: false,
    isUntouched: true,
    sentOn: '2026-05-04',
    knownNumbers: ['TV1'],
  };
  const change = { wish: '81234567 to RROD', id: 'change-1', isLost: true, sentOn: '2026-05-04' };
  const subscription = { memberNumber: '100200300', orderId: 'order-0', orderedAt: 9, isBought: true };
  const openSignIn = { state: 'state-1', codeVerifier: 'verifier-1', returnAddress: 'demo://a/callback', openedAt: 8 };
  // Being dispatched above the inner note does not mean being kept: the geo location, the ready
  // flag, the session params and the channel belong to kept slices, yet to fields that start anew,
  // and the expected state has their first values. The surface goes in as "card" and is expected
  // as "offers/card"; reading back changes no values, so that happens before it is written.
  for (const action of [
    actions.setEnvironment('stage'),
    actions.setUuid('a-device'),
    actions.chooseLanguage('de-de'),
    actions.setGeoLocation({ countryCode: 'DE', regionCode: 'BE' }),
    actions.setApiClientsReady(true),
    actions.setTrackingParams({ CID: 'summer' }),
    actions.setLastActivityAt(7),
    actions.setSessionParams({ adults: 2 }),
    actions.setPendingDestination(destination),
    actions.setChannel('email'),
    actions.setCredentials({ accessToken: 'access', refreshToken: 'refresh', idToken: 'id', user }),
    actions.setAvailablePoints(4200),
    actions.setOpenOrders([order]),
    actions.setOpenChanges([change]),
    actions.noteBooked(['TV2']),
    actions.noteCanceled('TV3'),
    actions.setSubscription(subscription),
    actions.setOpenSignIn(openSignIn),
    actions.setProfileTokenData({ firstName: 'Ada' }),
    actions.setSavedPaymentMethod({ lastDigits: '1111', cardTypeAsset: 'visa' }),
    actions.setHasSkippedAuthGate(true),
    actions.setOnboarding({ onboardingComplete: true }),
    actions.setSortOrder('distance'),
    actions.setSelectedAmenities(['POOL']),
    actions.setSurfaceIds({ 'a/home-screen/card': { _path: '/a', surfaceId: 'card', componentId: null } }),
    // None of the following may outlive the run.
    actions.setEnrollmentOrigin(origin),
    actions.remindMeLater('alert'),
    actions.addAppliedCardCpcCode('ABC'),
    actions.setAdults(3),
    actions.credentialsRefreshStarted(1),
    actions.setEpicFlagOverride({ key: 'newCheckoutFlow', value: true }),
    actions.setLastCheckedAt(1),
    actions.startHomeEntrance(undefined),
    actions.recordDeepLinkOutcome({ timestamp: 1, url: 'zandoro://home', resolved: true, errors: [] }),
    actions.setQuantumMetricSession({ sessionCookie: 'a', userString: 'b', replayUrl: 'c' }),
    actions.setFirstName('Ada'),
    actions.setToast({ message: 'Saved' }),
    actions.setTooltip({ message: 'Two nights at least' }),
  ]) {
    // The first dispatch marks a write as due and the others find it so. The write starts only
    // after this loop, so all these changes reach storage together.
    dispatch(action);
  }
  // The settings of an environment are not written. The second run has to build them again from
  // the stored name "stage" and arrive at the same ones.
  const { environmentConfig } = first.store.getState().app;
  await first.quit();

  const second = await launch();
  // Comparing the whole state makes the test fail also when something comes back that should not,
  // or when a new slice is kept unnoticed.
  expect(second.store.getState()).toEqual({
    ...fresh,
    app: {
      ...fresh.app,
      environment: 'stage',
      environmentConfig,
      uuid: 'a-device',
      language: 'de-de',
      languageResolved: true,
      languageChosen: true,
    },
    deeplink: {
      trackingParams: { CID: 'summer' },
      lastActivityAt: 7,
      pendingDestination: destination,
      enrollmentOrigin: null,
      sessionParams: {},
      channel: 'direct',
      channelResolved: false,
    },
    auth: { accessToken: 'access', refreshToken: 'refresh', idToken: 'id', user },
    loyalty: { ...fresh.loyalty, availablePoints: 4200, profileTokenData: { firstName: 'Ada' } },
    orders: { open: [order], changes: [change], bookedNumbers: ['TV2'], canceledNumbers: ['TV3'], subscription },
    signIn: { open: openSignIn },
    payment: { savedCard: { lastDigits: '1111', cardTypeAsset: 'visa' } },
    authGate: { hasSkippedAuthGate: true, showSplashScreen: true },
    onboarding: { onboardingComplete: true },
    searchPreferences: { sortOrder: 'distance', selectedAmenities: ['POOL'] },
    surfaceId: { 'a/home-screen/card': { _path: '/a', surfaceId: 'offers/card', componentId: null } },
  });

  // Finding the sort order first proves that the plain store was written at all; otherwise the
  // search for private values would succeed on an empty one. The pattern covers tokens, member
  // number, points, names, hotel, link target and the sign-in verifier.
  const plain = JSON.stringify([...(mockFiles.get('app-storage') ?? [])]);
  expect(plain).toContain('distance');
  expect(plain).not.toMatch(/refresh|100200300|4200|Ada|06929|WISHLIST|verifier/);
  expect([...mockFiles.keys()]).toEqual(['app-storage', expect.stringMatching(/^secure-storage [0-9a-f]{32}$/)]);
});

/** Entries as versions up to 6.0.0 wrote them. */
const earlierEntries = {
  'app-storage': {
    'persist:root':
      '{"payment":"{\\"savedCard\\":{\\"lastDigits\\":\\"1111\\",\\"cardTypeAsset\\":\\"visa\\"}}","authGate":"{\\"hasSkippedAuthGate\\":true,\\"showSplashScreen\\":true}","onboarding":"{\\"onboardingComplete\\":true}","searchPreferences":"{\\"sortOrder\\":\\"distance\\",\\"selectedAmenities\\":[\\"POOL\\"]}","surfaceId":"{}","_persist":"{\\"version\\":-1,\\"rehydrated\\":true}"}',
    'persist:app':
      '{"environment":"\\"stage\\"","uuid":"\\"a-device\\"","language":"\\"de-de\\"","languageResolved":"true","localeFile":"null","isAuthenticated":"false","_persist":"{\\"version\\":-1,\\"rehydrated\\":true}"}',
  },
  [`secure-storage ${'0f'.repeat(16)}`]: {
    'persist:auth':
      '{"accessToken":"\\"access\\"","refreshToken":"\\"refresh\\"","idToken":"\\"id\\"","user":"{\\"sub\\":\\"member|1\\",\\"membership_number\\":\\"100200300\\"}","_persist":"{\\"version\\":-1,\\"rehydrated\\":true}"}',
  },
};

test('an update keeps the session and the choices, in entries of the same form', async () => {
  // The mocked encrypted store has its key in its name. With any other key the app would open a
  // store of another name and not find the session laid out here.
  mockSecureItems.set('zand_mmkv_encryption_key', '0f'.repeat(16));
  // Each run gets copies, for the app writes into these maps and the originals are compared with
  // the result at the end.
  for (const [name, entries] of Object.entries(earlierEntries)) mockFiles.set(name, new Map(Object.entries(entries)));
  const { store, quit } = await launch();
  const state = store.getState();
  expect(state).toMatchObject({
    app: { environment: 'stage', uuid: 'a-device', language: 'de-de', languageResolved: true },
    auth: { accessToken: 'access', refreshToken: 'refresh', user: { membership_number: '100200300' } },
    onboarding: { onboardingComplete: true },
    payment: { savedCard: { lastDigits: '1111' } },
    searchPreferences: { sortOrder: 'distance', selectedAmenities: ['POOL'] },
  });
  // Fields without a check of their own are let through, so in "app" and "auth" the note of
  // earlier versions would enter the state if the reader did not leave it out.
  expect(JSON.stringify(state)).not.toContain('_persist');

  // No action is dispatched here by the test: bringing a part back is itself a change of the
  // store, and a new writer has nothing written yet, so each restored part is written once.
  await quit();
  const note = ',"_persist":"{\\"version\\":-1,\\"rehydrated\\":true}"';
  for (const [name, entries] of Object.entries(earlierEntries)) {
    for (const [key, text] of Object.entries(entries)) {
      // The comparison is by text, so the order of the fields counts as well. It follows the
      // slice's first value, over which the stored fields are laid.
      expect(mockFiles.get(name)?.get(key)).toBe(text.replace(note, ''));
    }
  }
});

// The cut-off text makes JSON.parse throw, while the others parse and have to be turned down for
// not being records. Both ways end with nothing to restore.
test.each([
  ['cut off', '{"payment":"{\\"saved'],
  ['nothing', 'null'],
  ['a number', '7'],
  ['a text', '"x"'],
  ['a list', '["1"]'],
])('starts afresh over damaged entries: %s', async (_name, text) => {
  const fresh = (await launch()).store.getState();
  const keys = ['root', 'app', 'deeplink', 'auth', 'loyalty'];
  // The damage goes under each key in both stores, so the test need not know which part lies
  // where.
  for (const file of mockFiles.values()) for (const key of keys) file.set(`persist:${key}`, text);

  const { store: next } = await launch();

  expect(next.getState()).toMatchObject(fresh);
});

// Each row names a key, the record left under it and the part of the state expected. Checks work
// field by field: with showSplashScreen 'no' only that flag is dropped and hasSkippedAuthGate
// stays true, whereas onboarding 3 is no record and the whole slice is skipped. Language ' ' fails
// as blank text, and readApp then drops languageResolved too, so true turns into false; otherwise
// the first value would count as already settled.
test.each<[string, string, Record<string, unknown>, object]>([
  [
    'fields of another kind start anew, the others stay',
    'root',
    { payment: { savedCard: '1111' }, authGate: { hasSkippedAuthGate: true, showSplashScreen: 'no' }, onboarding: 3 },
    {
      payment: { savedCard: null },
      authGate: { hasSkippedAuthGate: true, showSplashScreen: true },
      onboarding: { onboardingComplete: false },
    },
  ],
  [
    'slices that were kept elsewhere once do not come back',
    'root',
    { auth: { accessToken: 'old' }, booking: { adults: 9 }, searchPreferences: { sortOrder: 'quality' } },
    {
      auth: { accessToken: '' },
      booking: { adults: 1 },
      searchPreferences: { sortOrder: 'quality', selectedAmenities: [] },
    },
  ],
  [
    'damaged surfaces are left out',
    'root',
    { surfaceId: { 'a/b/c': null, 'a/b/d': { _path: '', surfaceId: 'offers/d', componentId: null } } },
    { surfaceId: { 'a/b/d': { _path: '', surfaceId: 'offers/d', componentId: null } } },
  ],
  [
    'an older record lacks a field, a newer one has one more',
    'app',
    { language: 'fr-fr', addedLater: 1 },
    { app: { language: 'fr-fr', uuid: '', addedLater: 1 } },
  ],
  [
    'a language that was never chosen stays open',
    'app',
    { language: 'en-us', languageResolved: false },
    { app: { languageResolved: false } },
  ],
  [
    'a damaged language is chosen again',
    'app',
    { language: ' ', languageResolved: true },
    { app: { language: 'en-us', languageResolved: false } },
  ],
  [
    'what belongs to one run never comes back',
    'app',
    { apiClientsReady: true, countryCode: 'DE' },
    { app: { apiClientsReady: false, countryCode: null } },
  ],
  [
    'damaged link state',
    'deeplink',
    { trackingParams: null, lastActivityAt: 3, channel: 'sms' },
    { deeplink: { trackingParams: {}, lastActivityAt: 3, channel: 'direct' } },
  ],
])('%s', async (_name, key, record, expected) => {
  leave(key, record);
  expect((await launch()).store.getState()).toMatchObject(expected);
});

test('what an earlier version has left of a guest is removed, but a link that waits still opens', async () => {
  const pendingDestination = { screen: 'STAY', validatedParams: { email: 'ada@guests.example' }, createdAt: 5 };
  leave('deeplink', { enrollmentOrigin: origin, pendingDestination });
  await (await launch()).quit();
  // Once the plain entry is gone, the waiting link that the next launch finds can only have come
  // from where this run has put it.
  expect(mockFiles.get('app-storage')?.has('persist:deeplink')).toBe(false);
  const { store } = await launch();
  expect(store.getState().deeplink).toMatchObject({ enrollmentOrigin: null, pendingDestination });
});

// The columns are the stored name, the build's variant, the expected name and its label. 'STAGE'
// is found despite its capitals, an unknown name and a number fall back to prod, and the variant
// 'mock' wins over a stored 'prod'.
test.each([
  ['STAGE', undefined, 'stage', 'STAGE'],
  ['dev99', undefined, 'prod', 'PROD'],
  [7, undefined, 'prod', 'PROD'],
  ['prod', 'mock', 'local', 'MOCK'],
])(
  'a run that ended in %p starts (variant %p) in %s, with its present settings',
  async (stored, variant, name, label) => {
    mockVariant = variant;
    leave('app', { environment: stored, environmentConfig: { name: 'old', endpoint: 'https://old.example' } });

    const { app } = (await launch()).store.getState();

    expect(app).toMatchObject({ environment: name, environmentConfig: { name: label } });
    expect(app.environmentConfig.endpoint).not.toBe('https://old.example');
  },
);

test.each([
  ['does not answer', () => new Promise<never>(() => undefined)],
  ['refuses', () => Promise.reject(new Error('locked'))],
])('when the place of the key %s, a member is signed out for one run only', async (_name, trouble) => {
  const first = await launch();
  const { setCredentials } = await import('./slices/authSlice');
  first.store.dispatch(setCredentials({ accessToken: 'access', refreshToken: 'r', idToken: 'i', user: null }));
  await first.quit();

  // The clock has to be replaced before the launch, so that the wait for the key runs on fake
  // time.
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(); // the persistence layer reports the writes that fail
  mockSecurePlace.trouble = trouble;
  // Not awaited yet: when the key never arrives, the launch ends only after the time that the next
  // line lets pass.
  const starting = launch();
  await jest.advanceTimersByTimeAsync(5000);
  const second = await starting;
  expect(second.store.getState().auth.accessToken).toBe('');
  await second.quit();
  jest.useRealTimers();
  jest.restoreAllMocks();

  mockSecurePlace.trouble = undefined;
  // The first session is back, so the run without a key has neither overwritten nor removed it.
  expect((await launch()).store.getState().auth.accessToken).toBe('access');
});

test('what the device could not keep at first is kept with the next change, whatever that is', async () => {
  const { store, quit } = await launch();
  const { setLanguage } = await import('./slices/appSlice');
  const { clearToast } = await import('./slices/toastSlice');
  const complain = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The launch above has to come first, since it opens the store whose set is replaced. Only the
  // plain store is full; the encrypted parts go elsewhere and complain of nothing.
  jest.spyOn(mockFiles.get('app-storage')!, 'set').mockImplementation(() => {
    throw new Error('The device is full');
  });
  // Waiting after each action gives two rounds of writing. The language alone has changed, but
  // nothing of root was written before either, so both parts fail in the first round. clearToast
  // touches no kept field and still sets off the second, in which both fail again without a new
  // message: two complaints, not four.
  for (const action of [setLanguage('de-de'), clearToast()]) {
    store.dispatch(action);
    await quit();
  }
  expect(complain.mock.calls.map(([text]) => text)).toEqual([
    'The state "root" could not be kept:',
    'The state "app" could not be kept:',
  ]);
  jest.restoreAllMocks();
  // The writer remembers only what storage has accepted, so it still sees the language as
  // unwritten and now succeeds.
  store.dispatch(clearToast());
  await quit();
  expect((await launch()).store.getState().app.language).toBe('de-de');
});

test('without its key, what was encrypted is thrown away and a new session is kept as ever', async () => {
  const { setCredentials } = await import('./slices/authSlice');
  const signIn = async (accessToken: string) => {
    const { store, quit } = await launch();
    // Read before signing in, this is what the previous run has left, and it is what the calls
    // below compare.
    const before = store.getState().auth.accessToken;
    store.dispatch(setCredentials({ accessToken, refreshToken: 'r', idToken: 'i', user: null }));
    await quit();
    return before;
  };
  expect(await signIn('first')).toBe('');
  mockSecureItems.clear();
  expect(await signIn('second')).toBe('');
  // The second session returns, so the new key was itself kept and not made anew with each launch.
  expect(await signIn('third')).toBe('second');
  expect([...mockFiles.keys()].filter((name) => name.startsWith('secure-storage'))).toHaveLength(1);
});

test('all who ask for the encrypted store before it is open get the same one, with one key', async () => {
  jest.resetModules();
  const { getSecureStorage } = await import('./secureStorage');
  // Both calls are made before either is answered, the moment in which two keys and two stores
  // could arise.
  const [one, other] = await Promise.all([getSecureStorage(), getSecureStorage()]);
  expect(one).toBe(other);
  expect([...mockSecureItems]).toEqual([['zand_mmkv_encryption_key', expect.stringMatching(/^[0-9a-f]{32}$/)]]);
  expect(mockFiles.size).toBe(1);
});
