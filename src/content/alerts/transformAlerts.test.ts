/*
 * Feeds raw answers to `transformAEMAlertResponse` and checks the alerts that come out: titles,
 * dates, ids, buttons, kinds and both forms of the answer. The last table checks how a
 * subscription amount is read.
 */
import { parseZrCorviaSubscriptionAmount } from '../deals/subscriptionAmount';
import { transformAEMAlertResponse } from './transformAlerts';

/**
 * Wraps one item in the newer form of the answer and returns its only alert.
 */
const transform = (item: object) => transformAEMAlertResponse({ alerts: [item] }).alerts[0];

// The order of preference: the editor's title, the first bold words, the first sentence cut to 50
// characters, then `Alert`. In the row `. Then` the text before the first full stop is empty, so
// the last one applies.
test.each([
  [{ title: 'Pool closed', alertMessage: { html: '<b>Heads up</b>' } }, 'Pool closed'],
  [{ alertMessage: { html: '<p>Tonight&rsquo;s works</p><p>Sorry.</p>' } }, 'Tonight’s works'],
  [{ alertMessage: { html: '<p><b>Heads up</b> Soon.</p>' } }, 'Heads up'],
  [{ alertMessage: { html: '<p>We are working on it. Back soon</p>' } }, 'We are working on it'],
  [{ alertMessage: { html: 'x'.repeat(70) } }, 'x'.repeat(50)],
  [{ alertMessage: { html: '. Then' } }, 'Alert'],
  [{}, 'Alert'],
])('%j is titled %s', (item, title) => {
  expect(transform(item)?.title).toBe(title);
});

test('dates become UTC; without them an alert has begun and stays', () => {
  // 12:03 at five hours behind UTC is 17:03 UTC. The end is a bare day and becomes midnight UTC.
  const dated = { startDate: '2026-03-26T12:03:00.000-05:00', endDate: '2026-03-30' };
  expect(transform(dated)).toMatchObject({
    startDateTime: '2026-03-26T17:03:00.000Z',
    endDateTime: '2026-03-30T00:00:00.000Z',
  });
  // Text that can't be read as a date counts as no date at all.
  expect(transform({ startDate: 'soon' })).toMatchObject({
    startDateTime: '1970-01-01T00:00:00.000Z',
    endDateTime: '9999-12-31T23:59:59.999Z',
  });
});

test('an alert without an id keeps the same one, so that it stays dismissed', () => {
  const item = { title: 'Pool closed', startDate: '2026-03-26' };
  // The copy shows that the id comes from the title and start date, not from the object's
  // identity.
  expect(transform(item)?.id).toBe(transform({ ...item })?.id);
  expect(transform({ ...item, alertId: 'a1' })?.id).toBe('a1');
});

// A button needs both a label and an address that resolves. URL parsers skip leading blanks and
// tabs, so the spaced-out script address still has to be refused.
test.each([
  ['Know more', '/en-us/help', { label: 'Know more', url: '/en-us/help' }],
  ['Know more', 'https://zandoro.example/help', { label: 'Know more', url: 'https://zandoro.example/help' }],
  ['Know more', '', undefined],
  ['', '/en-us/help', undefined],
  ['Know more', ' java\tscript:alert(1)', undefined],
  ['Know more', 'file:///etc/hosts', undefined],
])('a button %j to %j gives %j', (buttonLink__text, _path, expected) => {
  expect(transform({ buttonLink__text, buttonLink__href: { _path } })?.primaryCTA).toEqual(expected);
});

test('kinds and the older form of the answer', () => {
  expect(['Outage', 'General', undefined].map((alertType) => transform({ alertType })?.type)).toEqual([
    'outage',
    'general',
    'general',
  ]);
  // Here the message is bare text and the flag is a word, where the newer form has an object and a
  // boolean.
  const sitewidealert = { siteWideAlertId: 's1', alertMessage: 'Down. Sorry', textIsRich: 'TRUE' };
  expect(transformAEMAlertResponse({ sitewidealert }).alerts).toMatchObject([
    { id: 's1', type: 'outage', title: 'Down', message: 'Down. Sorry', isRichText: true },
  ]);
  for (const response of [undefined, null, {}, { alerts: 'none' }]) {
    expect(transformAEMAlertResponse(response)).toEqual({ alerts: [] });
  }
});

// Zero is a real amount and must not turn into null. A number written as text isn't accepted.
test.each([
  [0, 0],
  [95, 95],
  ['95', null],
  [undefined, null],
])('a subscription amount of %j is read as %j', (subscriptionAmount, expected) => {
  const data = { zrCorviaAnnualSubscriptionAmountList: { items: [{ subscriptionAmount }] } };
  expect(parseZrCorviaSubscriptionAmount({ data })).toBe(expected);
});
