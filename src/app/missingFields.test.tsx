/*
 * Finds out which fields of the company's answers a screen can't do without, by leaving them out
 * one at a time. An adapter in front of the usual one records the answers and serves altered ones
 * in their place. For each query family the answers are recorded whole, then reloaded once per
 * field, and a reported error marks the field as needed. The adapter, both maps and the error mock
 * are shared, so the families have to run one after another.
 */
import { act, fireEventAsync, screen } from '@testing-library/react-native';
import axios, { type AxiosAdapter, type AxiosResponse } from 'axios';

import { company, renderApp } from '../../jest/renderApp';
import { signInAs } from '../../jest/signInAs';

import { reportErrorToDatadog } from '@/analytics/reportErrorToDatadog';
import { queryClient } from '@/store/queryClient';
import type { QueryFamily } from '@/store/queryKeys';
import { setUuid } from '@/store/slices/appSlice';
import { store } from '@/store/store';

jest.mock('@/analytics/reportErrorToDatadog', () => ({ reportErrorToDatadog: jest.fn() }));
const report = jest.mocked(reportErrorToDatadog);

/** The company's answers by their address. A changed one comes in place of the company's from then on. */
const told = new Map<string, AxiosResponse<string>>();
const changed = new Map<string, AxiosResponse<string>>();
const askCompany = axios.defaults.adapter as AxiosAdapter;
axios.defaults.adapter = async (config) => {
  // The query string is cut off: "/a?x=1" and "/a?x=2" share one entry, and the later answer
  // stands.
  const [address = ''] = config.url?.split('?') ?? [];
  const answer: AxiosResponse<string> = changed.get(address) ?? (await askCompany(config));
  told.set(address, answer);
  // A stored answer carries the config of an earlier request, so the present one is put in.
  return { ...answer, config };
};

function listFields(text: string): string[] {
  const names = new Set<string>();
  // The reviver serves only to visit the names at every depth; it hands each value back unchanged.
  // The root comes with an empty name, which the pattern skips.
  JSON.parse(text, (name, value: unknown) => {
    if (!/\d|^$/.test(name)) names.add(name); // entries go by numbers and codes
    return value;
  });
  return [...names];
}

/**
 * A reviver that returns undefined removes the property, here wherever the name occurs and not
 * just at the top.
 */
const leaveOut = (text: string, field: string): string =>
  JSON.stringify(JSON.parse(text, (name, value: unknown) => (name === field ? undefined : value)));

/** An answer that counts as failed would be asked for again, seconds later. */
const load = (family: QueryFamily) =>
  act(() => {
    // Active queries are those that something mounted is watching, so a reload also redraws it.
    const shown = { queryKey: [family], type: 'active' } as const;
    const queries = queryClient.getQueryCache().findAll(shown);
    queries.forEach((query) => query.setOptions({ ...query.options, retry: false }));
    return queryClient.refetchQueries(shown);
  });
const press = async (tab: string) =>
  fireEventAsync.press(await screen.findByRole('button', { name: new RegExp(`^${tab}, tab`) }));

/** The fields without which something can't be drawn. */
async function findNeeded(family: QueryFamily): Promise<string[]> {
  told.clear();
  await load(family);
  const needed: string[] = [];
  // Goes through a copy, because the loads inside write altered answers into `told`.
  for (const [address, answer] of new Map(told)) {
    for (const field of listFields(answer.data)) {
      // Starts from the full answer each time, so one name is missing at a time.
      changed.set(address, { ...answer, data: leaveOut(answer.data, field) });
      await load(family);
      if (report.mock.calls.length > 0) needed.push(`${family}: ${field}`);
      report.mockClear();
    }
    // The full answer has to be back before the next address has its turn, or two would be altered
    // at once.
    changed.clear();
  }
  // Leaves the screen with whole data for the next family.
  await load(family);
  return needed;
}

test.each<[string, string, QueryFamily[]]>([
  [
    'Explore',
    'Our Brands',
    ['GET_HERO_CAROUSEL', 'GET_HOME_SCREEN', 'GET_HOMEPAGE_ALERTS', 'GET_MEMBER_PROFILE', 'GET_TAB_BARS_LABELS'],
  ],
  ['Explore', 'Our Brands', ['GET_MEMBER_RESERVATIONS', 'GET_MEMBER_PROMOTIONS']],
  ['Book', 'Where to next?', ['GET_SPECIAL_RATES', 'GET_TRAVEL_BUNDLE_TABS', 'GET_MEMBER_PREFERENCES']],
])('whatever field an answer lacks, %s is drawn, and Book opens', async (tab, sight, families) => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.doMock('@/screens/home/Home/HomeRoute', () => jest.requireActual('@/screens/home/Home/HomeRoute'));
  store.dispatch(setUuid('device'));
  await renderApp();
  await signInAs(company, 'greta@guests.example');
  await press(tab);
  await screen.findByText(sight);
  const needed: string[] = [];
  for (const family of families) needed.push(...(await findNeeded(family)));
  expect(needed).toEqual([]);
  await press('Book');
  expect(await screen.findByText('Where to next?')).toBeVisible();
});
