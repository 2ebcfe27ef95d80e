/*
 * Checks how deals content turns into offer cards and detail pages. `makeDeal` and `makeContent`
 * build the content for the list mapping, while `build` goes straight to the detail page's builder
 * with a fixed base. The cases cover empty answers, visibility and ids, days left, and the page's
 * texts.
 */
import type { Deal, DealContent, DealsContent } from '@/content/types';

import { buildOfferDetailContentParams, mapOffersDealsContent } from './offersDeals';

const text = (plaintext: string) => ({ plaintext });
/**
 * A visible special offer by default, so that a case states just what differs. A field in `deal`
 * wins even when it is undefined, which is how a case removes the type.
 */
const makeDeal = (deal: Partial<Deal> = {}, dealPath: DealContent = {}): Deal => ({
  dealsShow: 'yes',
  dealstype: 'special-offer',
  title: 'Sale',
  dealPath,
  ...deal,
});
/**
 * Each argument becomes a group. Its position is the first number in an offer's id, the deal's
 * position within it the second.
 */
const makeContent = (...groups: Deal[][]): DealsContent => ({
  data: { orderdealList: { items: groups.map((deals) => ({ deals })) } },
});
const build = (dealPath: DealContent, dealstype = 'special-offer') =>
  buildOfferDetailContentParams(makeDeal({ dealstype }, dealPath), {
    offerId: 'deal-0-0-x',
    offerType: 'x',
    listCardTitle: 'Card',
  });

test.each([undefined, {}, { data: {} }, { data: { orderdealList: { items: [] } } }, { data: { orderdealList: null } }])(
  'content %j holds no offers',
  (content) => {
    expect(mapOffersDealsContent(content as DealsContent | undefined)).toEqual({
      specialOffers: [],
      brandOffers: [],
      heroCarouselOffers: [],
    });
  },
);

test('offers keep the editors’ order, and their ids count what nobody sees', () => {
  // 'YES' is not exactly 'yes', so that deal is hidden but still takes place 0-0. The type with a
  // leading blank matches no list. In the second group one deal has no type and one only a blank
  // title, which leaves the brand offer at 1-2.
  const { specialOffers, brandOffers, heroCarouselOffers } = mapOffersDealsContent(
    makeContent(
      [makeDeal({ dealsShow: 'YES' }), makeDeal({ title: ' Second ' }), makeDeal({ dealstype: ' special-offer' })],
      [makeDeal({ dealstype: undefined }), makeDeal({ title: ' ' }), makeDeal({ dealstype: 'brand-offer' })],
      [
        makeDeal(
          { dealstype: 'hero-carousel-offer' },
          { shortheadlineText: text(' Short '), disableProgressBar: true },
        ),
      ],
    ),
  );
  // `toMatchObject` compares the length of arrays too, so no other special offer may have come
  // through.
  expect(specialOffers).toMatchObject([{ offerId: 'deal-0-1-special-offer', title: 'Second', description: '' }]);
  expect(brandOffers.map(({ offerId }) => offerId)).toEqual(['deal-1-2-brand-offer']);
  // With no long headline, the card's trimmed title also heads the detail page.
  expect(heroCarouselOffers).toMatchObject([
    {
      offerId: 'deal-2-0-hero-carousel-offer',
      title: 'Short',
      disableProgressBar: true,
      detailContent: {
        offerId: 'deal-2-0-hero-carousel-offer',
        offerType: 'hero-carousel-offer',
        heroHeadline: 'Short',
        disableProgressBar: true,
      },
    },
  ]);
});

// Days are rounded up from noon UTC on 4 May: 30 hours are 1.25 days and give 2, one hour gives 1,
// and the bare date means midnight UTC, 36 hours away, so 2. No time left, or a text that is no
// date, gives undefined.
test.each([
  ['2026-05-05T18:00:00.000+0000', 2],
  ['2026-05-04T13:00:00Z', 1],
  ['2026-05-06', 2],
  ['2026-05-04T12:00:00Z', undefined],
  ['soon', undefined],
  ['', undefined],
])('an offer that ends on "%s" has %s days left', (endDate, days) => {
  // Set before the mapping, which reads the current time as it builds each card.
  jest.useFakeTimers({ now: new Date('2026-05-04T12:00:00Z') });
  const [offer] = mapOffersDealsContent(makeContent([makeDeal({}, { endDate })])).specialOffers;
  expect(offer?.daysLeft).toBe(days);
  jest.useRealTimers();
});

test('a detail page has its own paragraphs, steps and terms', () => {
  // Paragraphs part at two or more line breaks, and a single break stays. The step with a blank
  // label is left out of `memberSteps`, yet it is still the first whose mapping reads as
  // 'register', so its 'Enter' wins over the later 'No'.
  const content = build({
    longheadlineCopy: text('One\nline\n\nTwo\n\n\n Three '),
    longheadlineSubhead: text('New here?'),
    termsandconditions: { name: text('Terms'), description: text(' ') },
    memberstep: [
      { multisteplabel: ' Sign In ', functionalitymapping: 'signin' },
      { multisteplabel: ' ', functionalitymapping: ' Register', buttonCtaText: 'Enter', buttonCtaUrl: ' /enter ' },
      { multisteplabel: 'Again', functionalitymapping: 'register', buttonCtaText: 'No' },
    ],
  });
  expect(content).toMatchObject({
    heroHeadline: 'Card',
    bodyParagraphs: ['One\nline', 'Two', 'Three'],
    memberPromptText: 'New here?',
    termsTitle: 'Terms',
    termsBody: null,
    memberSteps: [
      { label: 'Sign In', functionalitymapping: 'signin' },
      { label: 'Again', functionalitymapping: 'register' },
    ],
    registerStepCtaLabel: 'Enter',
    registerStepCtaPath: null,
    registerStepCtaUrl: '/enter',
    disableProgressBar: false,
  });
  // Without `plaintext` the HTML is read: entities are decoded, outer blanks trimmed, `<br>`
  // becomes a line break and the empty paragraph goes.
  const longheadlineText = { html: '<p>Stay &amp; save&nbsp;&nbsp;</p>' };
  const longheadlineCopy = { html: '<p>One<br>line</p>\n<p></p><p>Two</p>' };
  expect(build({ longheadlineText, longheadlineCopy })).toMatchObject({
    heroHeadline: 'Stay & save',
    bodyParagraphs: ['One\nline', 'Two'],
  });
  // The member prompt is for special offers only. Missing steps give null, but missing copy gives
  // an empty list.
  expect(build({ longheadlineSubhead: text('New here?') }, 'brand-offer')).toMatchObject({
    memberPromptText: null,
    memberSteps: null,
    bodyParagraphs: [],
  });
});
