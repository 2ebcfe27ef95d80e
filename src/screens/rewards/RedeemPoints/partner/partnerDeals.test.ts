/*
 * These tests pin down how a partner's deal becomes something to open. Each builds a deal from a
 * few fields, then asks the link helpers for its link, its launch or the address of its sheet's
 * button, for a member (true) or a guest (false). The last test reads a deal's long text into
 * sections instead. No screen is rendered.
 */
import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';
import { getDealLaunch, getDealLink, getOverlayUrl } from './dealLinks';
import { readOverlaySections } from './readOverlaySections';

/**
 * The given fields are spread last, so they win over these defaults. The learnMoreUrl stays unless
 * a test replaces it, which is why more.example turns up as the fallback below.
 */
const describeDeal = (fields: Partial<RedeemDealItem>): RedeemDealItem => ({
  id: 'redeem-deal-0-0',
  title: 'Shop',
  description: '',
  learnMoreUrl: 'https://more.example/',
  overlayRequired: false,
  ...fields,
});

const partners = {
  ledraAuthPartnerURL: 'Members: https://ledra.example/in',
  ledraUnauthPartnerURL: 'https://ledra.example/',
  authPartnerURL: 'https://partner.example/in',
  unauthPartnerURL: 'https://partner.example/',
  partnerId: 'OTHER',
};

// Both kinds of partner fields are filled in here, and partnerId still comes out as LEDRA rather
// than OTHER. The member's address also shows that the words before the link are dropped.
test('the points partner goes before the one that the content names', () => {
  const launch = { partnerId: 'LEDRA', unauthUrl: 'https://ledra.example/' };
  expect(getDealLaunch(describeDeal(partners), true)).toMatchObject({ ...launch, authUrl: 'https://ledra.example/in' });
  expect(getDealLaunch(describeDeal(partners), false)).toMatchObject({ ...launch, authUrl: 'https://ledra.example/' });
});

test('a guest signs in to the points partner that has no page for guests', () => {
  const deal = describeDeal({ ledraAuthPartnerURL: partners.ledraAuthPartnerURL });
  expect(getDealLaunch(deal, false)).toEqual({ authUrl: 'https://more.example/', partnerId: 'LEDRA' });
});

test.each([
  ['http://partner.example/', 'an unencrypted page'],
  ['partner page', 'no address'],
])('%s opens nothing, though another link could', (authPartnerURL) => {
  const deal = describeDeal({ authPartnerURL });
  expect(getDealLink(deal, true)).toBe(authPartnerURL);
  expect(getDealLaunch(deal, true)).toBeUndefined();
  expect(getDealLaunch(deal, false)).toMatchObject({ authUrl: 'https://more.example/' });
});

// Of the four parts, "market" has no equals sign and "a=b=c" has two, so both are dropped. The
// later shop replaces books. A text with no pair at all gives an empty object, not undefined.
test('only whole pairs go to the partner, the last of each name', () => {
  const deal = describeDeal({ ledraRequestPostParams: ' shop = books |market|a=b=c|shop=music' });
  expect(getDealLaunch(deal, true)?.postStaticParams).toEqual({ shop: 'music' });
  expect(getDealLaunch(describeDeal({ ledraRequestPostParams: '|' }), true)?.postStaticParams).toEqual({});
});

test('the sheet’s button leads to the partner’s own page, or there is none', () => {
  const deal = describeDeal({ ...partners, unauthPartnerURL: 'http://partner.example/' });
  expect(getOverlayUrl(deal, true)).toBe('https://partner.example/in');
  expect(getOverlayUrl(deal, false)).toBeUndefined();
});

test('each link of the long text begins a section, and no words are lost', () => {
  const text =
    '<p>Hello.</p><p><a href="https://a.example/?x=1&amp;y=2">Cars</a></p><p>Rent <b>one</b>.</p><p>Or two.</p><a href="/b">Tours</a>';
  expect(readOverlaySections(text)).toEqual([
    { body: 'Hello.' },
    { subtitle: 'Cars', subtitleUrl: 'https://a.example/?x=1&y=2', body: 'Rent one.\nOr two.' },
    { subtitle: 'Tours', subtitleUrl: '/b', body: '' },
  ]);
  expect(readOverlaySections('<p>No link at all</p>')).toEqual([{ body: 'No link at all' }]);
  expect(readOverlaySections('<p> </p>')).toEqual([]);
});
