import { getCruiseSearchRedirectUrl } from './getCruiseSearchRedirectUrl';
import { parseWidgetSearchUrl } from './parseWidgetSearchUrl';
import { transformAEMTabs } from './travelBundleTabs';
import { buildWidgetHtml } from './widgetPage';

const item = (tabId: string, order = 0, enabled = true) => ({ tabId, order, enabled, label: tabId });

test.each([
  [
    [item('cruises', 5), item('cars', 2)],
    ['cars', 'cruises'],
  ],
  [
    [item('Hotels_Flights'), item('ALL-INCLUSIVE')],
    ['hotel_flights', 'all_inclusive'],
  ],
  [[item('activities'), item('hotel_flights'), item('cars', 1, false)], []],
  [
    [item('tours-activities', 2), item('transfers', 2), item('TOURS_ACTIVITIES', 1)],
    ['activities', 'transfers'],
  ],
])('the categories of %j are %j', (items, expected) => {
  const tabs = transformAEMTabs({ data: { travelBundleTabs: { items } } });
  expect(tabs.map(({ tabId }) => tabId)).toEqual(expected);
});

const site = 'https://www.zandoro.example/travel-packages';
const mark = 'request_source=zandoro_widget';
const party = 'travelers=1%20Room,%202%20Adults,%202%20Children,%201%20Infant';

test.each([
  [
    `en-us/search/air-hotel?destination=Rome&checkIn=2025-03-14&checkOut=2025-03-10&${party}&rate=AAA&allInclusive=TRUE`,
    { tabName: 'Hotels + Flights', checkIn: 'March 14th, 2025', nights: 4, totalGuests: 4, specialRateType: 'AAA' },
  ],
  [
    'search/air-hotel?allInclusive=true&checkIn=03/01/2025&rate=Special%20Rates&travelers=2%20adults%201%20child',
    { tabName: 'All Inclusive', checkOut: '', nights: 0, children: 1, specialRate: false, specialRateType: null },
  ],
  [`search/air?origin=JFK&${party}`, { tabName: 'Flights', travelers: 5, from: 'JFK', to: '', depart: '' }],
  ['SEARCH/CARS?pickupDate=2025-06-02', { tabName: 'Cars', carPickUpDate: 'June 2nd, 2025', dropOffLocation: '' }],
  ['search/activities?destination=Rome', { tabName: 'Activities', tourDestination: 'Rome', pickUpDate: '' }],
  ['search/transfers?passengers=3', { tabName: 'Transfers', passengers: 3 }],
  ['search/transfers?', { passengers: 0 }],
])('%s is reported as %j', (path, expected) => {
  expect(parseWidgetSearchUrl(`${site}/${path}&${mark}`)).toMatchObject(expected);
});

test.each([
  'no address',
  `${site}/search/air?origin=JFK`,
  `${site}/search/air?request_source=other`,
  `${site}/cruise/search?${mark}`,
  `${site}/search/air?departureDate=2025-02-30&${mark}`,
])('%s is no search to report', (address) => expect(parseWidgetSearchUrl(address)).toBeUndefined());

test.each([
  ['/Cruise/Search?to=a%20b&src=web&x=+', '/Cruise/Search?to=a%20b&src=mobileApp&x=+'],
  ["/./cruise/search?from=/a?b='c'&&%73rc=x&src&y", "/./cruise/search?from=/a?b='c'&&src=mobileApp&y"],
  ['/en/cruise/search/all#deck?', '/en/cruise/search/all?src=mobileApp#deck?'],
  ['/cruise/search?', '/cruise/search?src=mobileApp'],
  ['/cruise/search?src=mobileApp', undefined],
  ['/cruises', undefined],
])('the cruise page %s becomes %s', (path, expected) => {
  expect(getCruiseSearchRedirectUrl(site + path)).toBe(expected && site + expected);
});

const page = { activeTab: 'cars', language: 'de-DE', endpoint: 'https://www.zandoro.example', retryCount: 2 } as const;

test("the page loads scripts from the company's host only", () => {
  expect(buildWidgetHtml({ ...page, scriptPath: '.other.example/app.umd.js' })).toBe('');
  const html = buildWidgetHtml({ ...page, scriptPath: '/a"><script src="//other.example/app.umd.js' });
  expect(html).toContain(
    'src="https://www.zandoro.example/a&quot;&gt;&lt;script src=&quot;//other.example/app.umd.js"',
  );
  expect(buildWidgetHtml({ ...page, scriptPath: '/w/app.umd.js' })).toContain(
    'css-file-url="https://www.zandoro.example/w/zandoro-react-widget.css"',
  );
});
