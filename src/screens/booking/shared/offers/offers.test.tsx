/*
 * Tests the offers from the raw content to the press of a card. The first two tests call the
 * selector directly with small made-up contents; the last two render the confirmation section with
 * the content service mocked. `offer` builds an entry that can be shown, and the cases change
 * single fields of it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { openExternalLink } from '@/auth/links/openExternalLink';
import { contentService } from '@/content/contentService';
import type { MobileScreenContent } from '@/content/types';
import { queryClient } from '@/store/queryClient';

import { renderScreen } from '../../../../../jest/renderScreen';
import { ConfirmationOffersSection } from './ConfirmationOffersSection';
import { selectHomeContentCards } from './homeContentCards';

// Keeps the press test from opening a real page and lets it count the calls.
jest.mock('@/auth/links/openExternalLink', () => ({ openExternalLink: jest.fn().mockResolvedValue(undefined) }));

/**
 * The spaces around 'Cars' put the trimming to work: the press test looks the button up as 'Cars'.
 * The given fields come last and win over the defaults.
 */
const offer = (fields: object = {}) => ({
  type: 'MobileScreenGenericCtaModel',
  image: { _dynamicUrl: '/a.png' },
  title: { plaintext: ' Cars ' },
  screen: 'OurBrands',
  ...fields,
});
/**
 * Takes the place of Jest's global `describe` in this module. Each argument is the list of items
 * of one container.
 */
const describe = (...containers: unknown[][]) =>
  ({
    data: { mobileScreenGenericContainerList: { items: containers.map((items) => ({ items })) } },
  }) as MobileScreenContent;

test.each([
  [
    'a web address wins over a screen',
    { url: ' https://cars.example ' },
    { type: 'external', url: 'https://cars.example' },
  ],
  [
    'what is no web address leaves the screen',
    { url: 'HTTPS://cars.example' },
    { type: 'internal', screen: 'OurBrands' },
  ],
  ['an offer that leads nowhere', { screen: ' ', url: 'cars.example' }, undefined],
  ['an offer without a picture', { image: null }, undefined],
  ['a picture that no host serves', { image: { _path: '/a.png' } }, undefined],
  ['an offer without a title', { title: { plaintext: ' ' } }, undefined],
])('%s', (_name, fields, linkTarget) => {
  // A dropped offer leaves no first card, so `undefined` means that nothing is shown.
  expect(selectHomeContentCards(describe([offer(fields)]))[0]?.linkTarget).toEqual(linkTarget);
});

test('nameless offers are counted anew in each container, with those that can’t be shown, without other blocks', () => {
  const section = { type: 'MobileScreenGenericContainerModel', items: [offer({ id: 'inner' })] };
  // In the first container the section isn't counted, the offer without a picture takes 0 and the
  // next one 1. In the second, ' b ' takes 0 but keeps its own id, trimmed, and the last offer
  // gets 1 again.
  const content = describe([section, offer({ image: null }), offer()], [offer({ id: ' b ' }), offer()]);
  expect(selectHomeContentCards(content).map(({ id }) => id)).toEqual(['content-card-1', 'b', 'content-card-1']);
  expect(selectHomeContentCards({} as MobileScreenContent)).toEqual([]);
});

test('a press is told of, then opens the page or names the screen', async () => {
  const getHomeScreen = jest.spyOn(contentService, 'getHomeScreen');
  getHomeScreen.mockResolvedValue(
    describe([offer({ url: 'https://cars.example' })], [offer({ title: { plaintext: 'Brands' } })]),
  );
  const [openScreen, report] = [jest.fn(), jest.fn()];
  await renderScreen(
    () => <ConfirmationOffersSection onOfferPressAnalytics={report} onScreenNavigation={openScreen} />,
    'Confirmation',
    undefined,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Cars' }));
  fireEvent.press(screen.getByRole('button', { name: 'Brands' }));
  // Leaves time for the opener to be reached after the press, as `open` doesn't wait for it.
  await waitFor(() => expect(openExternalLink).toHaveBeenCalledTimes(1));
  // The first offer also carries the default screen 'OurBrands', so a single call proves that its
  // web address won.
  expect(openScreen.mock.calls).toEqual([['OurBrands']]);
  expect(report).toHaveBeenCalledTimes(2);
});

test('without offers there is no title', async () => {
  jest.spyOn(contentService, 'getHomeScreen').mockResolvedValue(describe([]));
  await renderScreen(ConfirmationOffersSection, 'Confirmation', undefined);
  // Waits until no query is fetching; before that the title could be missing only because the
  // cards had not arrived.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByRole('header', { name: 'Offers For Your Trip' })).toBeNull();
});
