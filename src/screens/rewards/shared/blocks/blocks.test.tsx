/*
 * Checks the blocks that the rewards pages share. Cards, the footer and the partner hook are
 * rendered through `renderComponent`, while the helpers for deals, addresses and places are called
 * with plain data. The partner test opens no real link: the hook beneath it is mocked, and the
 * mock's last call shows what would have been opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { Deal, ScreenItem } from '@/content/types';

import { renderComponent } from '../../../../../jest/renderComponent';
import { findDiscoverPlacesContainer, mapDiscoverPlacesToCarouselItems } from './discoverPlaces';
import { extractHttpUrl, listShownDeals, normalizePartnerUrl, plaintext } from './partnerDeals';
import { RewardsFooter } from './RewardsFooter';
import { RewardsOptionCard } from './RewardsOptionCard';
import { usePartnerSSO } from './usePartnerSSO';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The inner arrow reads this one when the hook is called, by which time
 * it has its value.
 */
const mockOpenLink = jest.fn(async () => true);
jest.mock('@/auth/links/useOpenExternalLink', () => ({
  useOpenExternalLink: () => ({ openLink: mockOpenLink, isOpening: false }),
}));

const texts = { title: 'Cars', description: 'Points for every rental', ctaLabel: 'Learn More', testID: 'card' };

test('a card is one button, or holds one, never both', async () => {
  const openCard = jest.fn();
  const openLink = jest.fn();
  const view = await renderComponent(<RewardsOptionCard {...texts} onCardPress={openCard} onCtaPress={openLink} />);
  // Both handlers are given, yet only the link counts as a button: with a link inside, the card
  // passes no label to its box. A press on the description still reaches the card.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Learn More, Cars' }));
  expect([openLink.mock.calls.length, openCard.mock.calls.length]).toEqual([1, 0]);
  fireEvent.press(screen.getByText('Points for every rental'));
  expect(openCard).toHaveBeenCalledTimes(1);

  // Without `onCtaPress` there is no link, so the card itself becomes the button, named by title
  // and description joined with a full stop.
  await view.rerenderAsync(<RewardsOptionCard {...texts} onCardPress={openCard} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cars. Points for every rental' }));
  expect(openCard).toHaveBeenCalledTimes(2);

  await view.rerenderAsync(<RewardsOptionCard {...texts} onCtaPress={openLink} showCta={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});

// The first row relies on the defaults, and its 140 holds only on a window at least 360 wide; a
// narrower one would give 100.
test.each([
  [{}, 186, { width: 140, bottom: 0 }],
  [{ imageHeight: 78, imageWidth: 100 }, 78, { width: 100, bottom: 0 }],
])('a card with %j is as high as its picture needs', async (sizes, minHeight, picture) => {
  await renderComponent(<RewardsOptionCard {...texts} {...sizes} />);
  expect(screen.getByTestId('card')).toHaveStyle({ minHeight });
  expect(screen.getByTestId('card-content')).toHaveStyle({ minHeight, marginLeft: picture.width });
  // The picture is hidden from screen readers, and queries skip such elements unless told
  // otherwise.
  expect(screen.getByTestId('card-image-container', { includeHiddenElements: true })).toHaveStyle(picture);
});

test('the footer speaks to members or to guests', async () => {
  const join = jest.fn();
  const contents = {
    authenticatedContent: { headline: 'Start Earning', primaryCta: { label: 'Book', onPress: jest.fn() } },
    unauthenticatedContent: {
      headline: 'Join us',
      primaryCta: { label: 'Join', onPress: join },
      secondaryCta: { label: 'Sign In', onPress: jest.fn() },
    },
  };
  const view = await renderComponent(<RewardsFooter {...contents} isAuthenticated={false} />);
  expect(screen.getByTestId('rewards-footer')).toHaveStyle({ minHeight: 202 });
  fireEvent.press(screen.getByRole('button', { name: 'Join' }));
  expect(join).toHaveBeenCalledTimes(1);
  await view.rerenderAsync(<RewardsFooter {...contents} isAuthenticated />);
  expect(screen.getByTestId('rewards-footer')).toHaveStyle({ minHeight: 175 });
  // The members' content has no secondary button, so a second one here would mean the guests'
  // content was still shown.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

// Empty strings are falsy and drop out, but an empty object is truthy and stays. When nothing is
// left, the metadata is undefined rather than an empty object.
test.each([
  [{}, undefined],
  [{ partnerId: '', unauthUrl: '' }, undefined],
  [{ partnerId: '', postStaticParams: {} }, { postStaticParams: {} }],
  [
    { partnerId: 'LEDRA', unauthUrl: 'https://b.example' },
    { partnerId: 'LEDRA', unauthUrl: 'https://b.example' },
  ],
])('a partner with %j is opened with %j', async (params, metadata) => {
  // A hook runs only inside a component, so `Page` renders nothing and just hands the function out
  // to the test.
  let launch: ReturnType<typeof usePartnerSSO>['launchPartner'] | undefined;
  const Page = () => {
    launch = usePartnerSSO().launchPartner;
    return null;
  };
  await renderComponent(<Page />);
  await expect(launch?.({ authUrl: 'https://a.example', ...params })).resolves.toBe(true);
  expect(mockOpenLink).toHaveBeenLastCalledWith('https://a.example', metadata);
});

// The search for "http" minds upper and lower case, and all that follows the address is kept,
// hence the trailing " now".
test.each([
  [undefined, null],
  ['', null],
  ['HTTPS://a.example', null],
  ['Open https://a.example/ now', 'https://a.example/ now'],
])('the address in %j is %j', (text, address) => expect(extractHttpUrl(text)).toBe(address));

// Each entity is replaced in one pass, so one layer of escaping goes: `&amp;amp;` becomes `&amp;`,
// not `&`. Blank text gives undefined.
test.each([
  [undefined, undefined],
  ['   ', undefined],
  [' https://a.example/?a=1&amp;amp;b=&quot;2&quot; ', 'https://a.example/?a=1&amp;b="2"'],
])('editors’ address %j becomes %j', (text, address) => expect(normalizePartnerUrl(text)).toBe(address));

test('texts lose their markup', () => {
  expect(plaintext({ plaintext: ' <b>Rent</b> a car <br/>' })).toBe('Rent a car');
  // A blank `plaintext` still counts as given: trimmed, it is an empty string, not null, so the
  // HTML isn't used.
  expect(plaintext({ plaintext: ' ', html: '<p>Rent</p>' })).toBe('');
  expect(plaintext({ html: '<p>Rent a car</p>' })).toBe('Rent a car');
  expect(plaintext(null)).toBe('');
});

const deal = (title: string, fields?: Partial<Deal>): Deal => ({ dealsShow: 'yes', dealPath: {}, title, ...fields });

// A place is the list's index and the deal's index, both counted before anything is left out. So
// "d" stays 0-3 though "b" and "c" are gone, and the undefined list still takes number 1, which
// makes "e" 2-0.
test('hidden deals keep the places of the others', () => {
  const lists = [
    [deal('a'), deal('b', { dealsShow: 'Yes' }), deal('c', { dealPath: null }), deal(' d ')],
    undefined,
    [deal('e')],
  ];
  const answer = { data: { orderdealList: { items: lists.map((deals) => ({ deals })) } } };
  expect(listShownDeals(answer).map(({ place, title }) => [place, title])).toEqual([
    ['0-0', 'a'],
    ['0-3', 'd'],
    ['2-0', 'e'],
  ]);
  expect(listShownDeals({ data: null })).toEqual([]);
});

const place = (title: string | null, image: object | null, url?: string) => ({
  type: 'MobileScreenGenericCtaModel',
  title: title === null ? null : { plaintext: title },
  image,
  url,
});

test('places to discover come with whole addresses, counted without what is no place', () => {
  // The card bears the same name as the container, to show that the kind is checked before the
  // name.
  const items = [
    { type: 'MobileScreenGenericCardModel', id: 'discoverPlaces' },
    {
      type: 'MobileScreenGenericContainerModel',
      id: 'discoverPlaces',
      items: [
        { type: 'MobileScreenGenericCardModel', title: { plaintext: 'No place' } },
        place('Lakes', { _path: '/a.jpg', _dynamicUrl: '/b.jpg' }, 'https://a.example'),
        place('Cities', { _dynamicUrl: '', _dmS7Url: 'https://pictures.example/c.jpg' }),
        place('Hills', { _path: '//pictures.example/d.jpg' }),
        place(null, null),
      ],
    },
  ] as unknown as ScreenItem[];
  const places = mapDiscoverPlacesToCarouselItems(findDiscoverPlacesContainer(items), 'https://host.example');
  // Positions are counted after the filter, so Lakes is 0 although a card stands before it. Lakes
  // takes `_dynamicUrl` before `_path`, Cities passes over its empty `_dynamicUrl`, and Hills has
  // its scheme added.
  expect(places.map(({ title, position, linkUrl, asset }) => [title, position, linkUrl, asset._dmS7Url])).toEqual([
    ['Lakes', '0', 'https://a.example', 'https://host.example/b.jpg'],
    ['Cities', '1', undefined, 'https://pictures.example/c.jpg'],
    ['Hills', '2', undefined, 'https://pictures.example/d.jpg'],
    ['', '3', undefined, ''],
  ]);
  expect(findDiscoverPlacesContainer([])).toBeNull();
  expect(mapDiscoverPlacesToCarouselItems(null, '')).toEqual([]);
});
