/*
 * Checks which links from content may open and in what form. The table runs in the store's initial
 * environment, and the last test switches to the local one and back.
 */
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { resolveLink } from './resolveLink';

// Web links come out as https and paths gain the company's host. The backslash case is refused
// because browsers read it as a second slash, which would lead to another host.
test.each([
  ['https://a.example/?b=1', 'https://a.example/?b=1'],
  ['http://a.example/offer', 'https://a.example/offer'],
  ['//a.example/offer', 'https://a.example/offer'],
  ['/en-us/help?a=1#top', 'https://www.zandoro.example/en-us/help?a=1#top'],
  [' mailto:desk@a.example?subject=My stay ', 'mailto:desk@a.example?subject=My stay'],
  ['TEL:+12125550100', 'TEL:+12125550100'],
  ['sms:+12125550100', 'sms:+12125550100'],
  ['javascript:alert(1)', undefined],
  ['https://router.ⓛan/', undefined],
  ['\u0001java\nscript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['file:///etc/hosts', undefined],
  ['/\\a.example', undefined],
  ['#terms', undefined],
  ['https://TBD', undefined],
  ['', undefined],
])('the link %j leads to %j', (link, address) => {
  expect(resolveLink(link)).toBe(address);
});

test('the local company answers without encryption', () => {
  store.dispatch(setEnvironment('local'));
  const { endpoint } = store.getState().app.environmentConfig;
  expect(endpoint).toMatch(/^http:/);
  expect(resolveLink('/deals')).toBe(`${endpoint}/deals`);
  expect(resolveLink(`${endpoint}/deals`)).toBe(`${endpoint}/deals`);
  expect(resolveLink(`${endpoint}?card=1`)).toBe(`${endpoint}?card=1`);
  // The endpoint must end where the match ends; comparing the beginning alone would accept this
  // longer address.
  expect(resolveLink(`${endpoint}0/deals`)).toBeUndefined();
  // The store is shared, so the environment is put back.
  store.dispatch(setEnvironment('prod'));
});
