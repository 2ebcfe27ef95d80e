/*
 * Runs `useAJO` down to the experience platform, of which only two methods are mocked, and checks
 * what a screen gets while loading and afterwards. `propose` sets what the platform holds, `load`
 * renders the hook and waits for it to settle, and the store supplies the member. Content
 * fragments go through the request layer, where `answerRequests` gives the reply and records what
 * was sent. Each load takes at least the half second that `fetchOffers` waits before it reads.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { PropositionItem } from '@/platform/experiencePlatform/types';
import { clearAuth, setCredentials } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { answerRequests } from '../../../jest/answerRequests';
import { Providers } from '../../../jest/renderComponent';
import { useAJO } from './useAJO';

const JSON_SCHEMA = 'https://ns.adobe.com/personalization/json-content-item';
/**
 * The surface with its prefix. Tests pass "card" or this whole id, and both have to reach the same
 * propositions, while the results stay keyed by the id as given.
 */
const SURFACE = 'offers/card';

const updatePropositions = jest.spyOn(experiencePlatform, 'updatePropositions');
const getPropositions = jest.spyOn(experiencePlatform, 'getPropositions');

/**
 * Each argument is one proposition with its items. `readSurface` flattens them, so their order
 * decides which content wins.
 */
const propose = (...propositions: PropositionItem[][]) =>
  getPropositions.mockResolvedValue({ [SURFACE]: propositions.map((items) => ({ items })) });

const fragmentOptions = { modelIdentifier: 'card', componentId: 'mine' };

async function load(surfaceIds: string[], options?: typeof fragmentOptions) {
  // The overloads of `useAJO` take options or none, not `undefined`, hence two calls.
  const { result } = await renderHookAsync(() => (options ? useAJO(surfaceIds, options) : useAJO(surfaceIds)), {
    wrapper: Providers,
  });
  // Taken while the fetch still waits, so it shows the values of the loading state.
  const first = result.current;
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return { first, last: result.current };
}

beforeEach(() => {
  // It has to return a promise, because `fetchWithMessaging` calls `catch` on the result without
  // awaiting it.
  updatePropositions.mockReset().mockResolvedValue();
  getPropositions.mockReset();
  jest.spyOn(console, 'warn').mockReset().mockImplementation();
});

const offer = { title: 'Two nights' };
const item = (content: unknown, schema = JSON_SCHEMA): PropositionItem => ({ schema, data: { content } });

// In the fourth row the schema rules out the first item, "{" fails to parse and "7" parses to a
// number, so the next proposition is read. A list passes as an object, which is why "[1]" gives
// content with a null offer instead of null.
test.each<[string, PropositionItem[][], unknown]>([
  ['a record', [[item({ offer })]], { raw: { offer }, offer }],
  ['a text', [[item(JSON.stringify({ offers: [offer], offer: null }))]], { offer: [offer] }],
  ['content without data', [[{ schema: 'application/json', content: { offer } }]], { offer }],
  ['the first that can be read', [[item({ offer }, 'text/html'), item('{'), item('7')], [item({ offer })]], { offer }],
  ['a list, which holds no offer', [[item('[1]')]], { raw: [1], offer: null }],
  ['nothing', [[item({ offer }, 'text/html')]], null],
])('a surface holds %s', async (_what, propositions, content) => {
  propose(...propositions);
  const { first, last } = await load(['card']);
  expect(updatePropositions).toHaveBeenCalledWith([SURFACE]);
  expect(first).toMatchObject({ data: { card: null }, isLoading: true, isSuccess: false });
  expect(last).toMatchObject({ data: { card: content }, error: null, isSuccess: true });
});

test('the text that an offer names is asked for with the values for its reader, and shown as far as they fill it', async () => {
  const sent = answerRequests({ mine: { item: { title: 'For Ada', text: { html: '<p>Soon {{nextLevel}}</p>' } } } });
  const named = {
    offerDetails: { contentFragmentLocation: '/texts/card' },
    profilePersonalizationDetails: { firstName: 'Ada' },
  };
  // The first item names no fragment, so it is passed over without a request.
  propose([item({ offers: [offer] }), item({ offer: named })]);
  const { last } = await load([SURFACE], fragmentOptions);
  // `text` is gone: its {{nextLevel}} has no value among the offer's details.
  expect(last.data).toEqual({ [SURFACE]: { title: 'For Ada' } });
  expect(sent.map(({ data }) => JSON.parse(data as string) as unknown)).toEqual([
    {
      offers: [
        {
          offerDetails: { contentFragmentLocation: '/texts/card', ...fragmentOptions },
          placeholderData: { firstName: 'Ada' },
        },
      ],
    },
  ]);

  answerRequests({}, 500);
  last.refetch();
  // Another `componentId` makes another query key, so the words loaded above can't answer from the
  // cache. The failed request is caught in `toContentFragment` and leaves null, not an error.
  expect((await load([SURFACE], { ...fragmentOptions, componentId: 'other' })).last.data).toEqual({ [SURFACE]: null });
});

test('another member is not shown the last one’s offers', async () => {
  propose([item({ offer })]);
  await load(['card']);
  propose([item({ offer: { title: 'For Ada' } })]);
  const tokens = { accessToken: 'a', idToken: 'b', refreshToken: 'c' };
  await act(async () => void store.dispatch(setCredentials({ ...tokens, user: { membership_number: '1' } })));
  const { first, last } = await load(['card']);
  // The first value is null because the membership number is part of the query key; without it,
  // the earlier offer could come from the cache.
  expect([first.data.card, last.data.card]).toMatchObject([null, { offer: { title: 'For Ada' } }]);
  // The store is shared, so a member left in it would carry over into the next test.
  await act(async () => void store.dispatch(clearAuth()));
});

test('without a surface nobody is asked; a platform that fails is an error', async () => {
  // The query is disabled for an empty list and never succeeds by itself; the hook reports success
  // for it.
  expect((await load([])).last).toMatchObject({ data: {}, isSuccess: true });
  expect(updatePropositions).not.toHaveBeenCalled();
  // This rejection is swallowed; the error that the hook reports comes from `getPropositions`.
  updatePropositions.mockRejectedValue(new Error('offline'));
  getPropositions.mockRejectedValue(new Error('offline'));
  const { last } = await load(['card']);
  expect(last).toMatchObject({ data: { card: null }, error: new Error('offline'), isSuccess: false });
});
