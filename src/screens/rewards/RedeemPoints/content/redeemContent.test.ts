/*
 * Checks how editors' raw answers become the tier rows and deal items of the redeem page. Small
 * builders write cards, tables and deals in the shape the content service uses, and the tests
 * compare what the two mappers make of them. Most of the inputs are incomplete or blank on
 * purpose, as the fallbacks are what is being checked.
 */
import type { DealContent, ScreenContainer } from '@/content/types';
import { initApiClients } from '@/services/http/registry';

import { mapRedeemAccordionTiers } from './redeemTiers';
import { mapRedeemDealsContent } from './useGetRedeemDealsContent';

/**
 * Each value becomes a row of three cells with the price in the middle, under a heading row that
 * must not count as a price.
 */
const writeTable = (...points: string[]) =>
  `<p>Prices</p><table><tr><th>Tier</th></tr>${points.map((value) => `<tr><td>Tier</td><td>${value}</td><td>a night</td></tr>`).join('')}</table>`;

/**
 * A null title or text makes the whole field null, so the mapper has to get by without it.
 */
const describeAccordion = (...cards: [title: string | null, html: string | null][]) =>
  ({
    type: 'MobileScreenGenericContainerModel',
    items: cards.map(([title, html]) => ({
      type: 'MobileScreenGenericCardModel',
      title: title === null ? null : { plaintext: title },
      description: html === null ? null : { html },
    })),
  }) as unknown as ScreenContainer;

const free = ['Free Nights', writeTable('7,500')] as [string, string];

// In the second case the card of nulls counts as free nights, since its missing title doesn't
// contain "discounted". It has no rows, so the search goes on to 7,500, and the later table with 1
// and 2 is passed over.
test.each<[string, Parameters<typeof describeAccordion>, free: string[], discounted: string[]]>([
  ['each table goes to its own kind of night', [['DISCOUNTED NIGHTS', writeTable('750')], free], ['7,500'], ['750']],
  ['the first table with rows counts', [[null, null], free, ['Free', writeTable('1', '2')]], ['7,500'], []],
  ['a row without a price is none', [['Free', writeTable('&nbsp;', '15,000')]], ['15,000'], []],
  ['there may be none at all', [], [], []],
])('%s', (_, cards, freeNights, discountedNights) => {
  const tiers = mapRedeemAccordionTiers(describeAccordion(...cards));
  expect(tiers.freeNights.map(({ value }) => value)).toEqual(freeNights);
  expect(tiers.discountedNights.map(({ value }) => value)).toEqual(discountedNights);
});

const describeDeal = (dealPath: DealContent | null, dealsShow = 'yes', title = 'Cruises') => ({
  dealsShow,
  title,
  dealPath,
});

test('deals are read as editors have meant them, and keep their names when others are hidden', () => {
  initApiClients({ apiEnv: 'prod', dataEnv: 'prod' });
  // Only the last two may come through. The third has a blank headline and a blank title, so no
  // name is left for it.
  const deals = [
    describeDeal({}, 'Yes'),
    describeDeal(null),
    describeDeal({ shortheadlinehead: { plaintext: ' ' } }, 'yes', ' '),
    describeDeal({
      shortheadlinehead: { plaintext: ' <b>Shop</b> ' },
      shortheadlinetext: { html: '<p>From <i>500</i> points</p>' },
      buttonCtaText: ' Go ',
      buttonCtaUrl: ' ',
      buttonCtaPath: '/shop',
      cardImage: { _path: ' ' },
      longImage: { _path: '/content/dam/shop.jpg' },
      overlayRequired: false,
      isDetailPageRequired: true,
      overlayHeadline: { html: '<h1>Shop <a href="javascript:alert(1)">here</a></h1>' },
      ledraAuthPartnerURL: ' https://shop.example/?a=1&amp;b=2 ',
      authPartnerURL: ' ',
    }),
    describeDeal({ isDetailPageRequired: true }),
  ];
  // Places count from zero and include what isn't shown: the shop is the fourth deal of the second
  // list, hence 1-3. Its `overlayRequired: false` must win over `isDetailPageRequired: true`.
  const [shop, cruises, ...others] = mapRedeemDealsContent({ data: { orderdealList: { items: [{}, { deals }] } } });
  expect(shop).toMatchObject({
    id: 'redeem-deal-1-3',
    title: 'Shop',
    description: 'From 500 points',
    ctaLabel: 'Go',
    learnMoreUrl: '/shop',
    imageSource: { uri: expect.stringMatching(/^https:.*\/content\/dam\/shop\.jpg$/) },
    overlayRequired: false,
    overlayHeadline: 'Shop here',
    ledraAuthPartnerURL: 'https://shop.example/?a=1&b=2',
    authPartnerURL: undefined,
  });
  // With no overlayRequired at all, isDetailPageRequired decides, and the name comes from the
  // deal's own title.
  expect(cruises).toMatchObject({ id: 'redeem-deal-1-4', title: 'Cruises', overlayRequired: true, learnMoreUrl: '' });
  expect(others).toEqual([]);
});

test.each([null, 'down', {}, { data: {} }])('%j holds no deals', (answer) => {
  expect(mapRedeemDealsContent(answer)).toEqual([]);
});
