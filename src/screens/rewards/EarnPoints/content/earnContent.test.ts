/*
 * Checks how editors' answers become earn options and page content, with plain objects and no
 * rendering or fetching. The small builders wrap test data in the nesting that the parsers unpack,
 * so each case states just the fields it is about. The first tests take the two option parsers and
 * the choice of address one by one; the last runs both answers through parseEarnPointsContent,
 * where built-in texts fill the gaps.
 */
import type { DealContent, ScreenCard } from '@/content/types';

import { type EarnOption, getOptionUrl, parseEarnDealsOptions, parseMoreWaysEarnOptions } from './earnOptions';
import { type EarnPointsContent, parseEarnPointsContent } from './useGetEarnPointsContent';

const text = (plaintext: string) => ({ plaintext });
/**
 * All contents land in one item, so the first number of each id is 0 and the second is the deal's
 * position: the third deal becomes earn-deal-0-2. The spaces around the title are there to be
 * trimmed.
 */
const answerDeals = (...contents: (DealContent | null)[]) => ({
  data: {
    orderdealList: {
      items: [{ deals: contents.map((dealPath) => ({ dealsShow: 'yes', title: ' Its title ', dealPath })) }],
    },
  },
});
const makeCard = (fields: object) => ({ type: 'MobileScreenGenericCardModel', ...fields }) as unknown as ScreenCard;
const answerScreen = (...items: object[]) => ({
  data: { mobileScreenGenericContainerList: { items: [{ id: 'aboutZREarn', items }] } },
});
const makeMoreWays = (...items: object[]) => ({
  type: 'MobileScreenGenericContainerModel',
  id: 'moreWays',
  title: text(' More '),
  items,
});

test('a deal becomes an option as far as editors filled it in', () => {
  // The null deal is dropped but still takes up position 1, which is why the full one after it
  // ends in 2. Blank strings stand for fields that editors touched and left empty.
  const options = parseEarnDealsOptions(
    answerDeals({}, null, {
      shortheadlineText: { html: '<p><b>Cars</b></p>' },
      shortheadlineCopy: { html: '<p>Points &amp; more</p>' },
      cardImage: { _path: '' },
      longImage: { _path: '/long.jpg' },
      buttonCtaUrl: ' ',
      buttonCtaPath: ' https://a.example ',
      authPartnerURL: 'https://b.example/?a=1&amp;b=2',
      unauthPartnerURL: ' ',
      partnerId: ' LEDRA ',
      buttonCtaText: 'Rent',
    }),
  );
  // toEqual ignores keys that are undefined, so the bare first option need not list its picture,
  // partner or partner addresses.
  expect(options).toEqual([
    { id: 'earn-deal-0-0', title: 'Its title', description: '', learnMoreUrl: '', buttonCtaText: '' },
    {
      id: 'earn-deal-0-2',
      title: 'Cars',
      description: 'Points & more',
      imageDynamicPath: '/long.jpg',
      learnMoreUrl: 'https://a.example',
      authPartnerURL: 'https://b.example/?a=1&b=2',
      partnerId: 'LEDRA',
      buttonCtaText: 'Rent',
    },
  ]);
});

test('cards without a name are counted among the cards', () => {
  // The first item is no card and is filtered out before counting. Card a then has place 0 and the
  // nameless one place 1, hence moreWays-1.
  const container = makeMoreWays({ type: 'MobileScreenGenericCtaModel' }, makeCard({ id: 'a' }), makeCard({ id: '' }));
  const options = parseMoreWaysEarnOptions(container as never);
  expect(options.map(({ id }) => id)).toEqual(['a', 'moreWays-1']);
});

const learnMoreUrl = 'https://a.example';

// The address for one audience does not change what the other gets. The text "call us" comes back
// as written, since getOptionUrl chooses but does not check.
test.each<[Partial<EarnOption>, string, string]>([
  [{}, learnMoreUrl, learnMoreUrl],
  [{ authPartnerURL: 'call us' }, 'call us', learnMoreUrl],
  [{ unauthPartnerURL: 'https://b.example' }, learnMoreUrl, 'https://b.example'],
])('%j leads a member to %s, a guest to %s', (fields, forMember, forGuest) => {
  const option = { id: '', title: '', description: '', learnMoreUrl, ...fields };
  expect([getOptionUrl(option, true), getOptionUrl(option, false)]).toEqual([forMember, forGuest]);
});

const builtIn: EarnPointsContent = {
  navTitle: 'Earn Points',
  headline: 'Ways to Earn',
  subtext: 'So many',
  heroImage: 1,
  earnOptionsSectionTitle: '',
  earnOptions: [],
  discoverPlaces: [],
};
const car = makeCard({ id: 'car', title: text('Car') });
/**
 * A blank title and an empty description count as left out, while the picture is used.
 */
const header = makeCard({ id: 'header', title: text(' '), description: text(''), image: { _dynamicUrl: '/a.jpg' } });

// In the last case the deal replaces the card in the list, yet the section title still comes from
// the container of cards.
test.each([
  ['nothing', answerScreen(), answerDeals(), { navTitle: 'Ways to Earn', heroImage: 1, earnOptions: [] }],
  [
    'a picture and cards',
    answerScreen(header, makeMoreWays(car)),
    answerDeals(null),
    {
      headline: 'Ways to Earn',
      subtext: 'So many',
      heroImage: '/a.jpg',
      earnOptionsSectionTitle: 'More',
      earnOptions: [{ id: 'car' }],
    },
  ],
  [
    'deals beside cards',
    answerScreen(makeMoreWays(car)),
    answerDeals({}),
    { earnOptionsSectionTitle: 'More', earnOptions: [{ id: 'earn-deal-0-0' }] },
  ],
])('editors who wrote %s', (_name, screen, deals, shown) => {
  // toMatchObject compares just the listed fields, but arrays must agree in length, so an extra
  // option would fail the case.
  expect(parseEarnPointsContent({ screen, deals }, builtIn, 'https://host.example')).toMatchObject(shown);
});
