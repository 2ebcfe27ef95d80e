/*
 * Runs the offers page against a simulated company, as a guest and as several members, and reads
 * the texts on the screen and the analytics events it sends. Single services are replaced only
 * where a test needs a failure or a special answer. The clock stands still, because the summaries
 * count days until a registration ends.
 */
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { contentService } from '@/content/contentService';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { stopClock } from '../../../../jest/stopClock';
import { DealsOffersScreen } from './DealsOffersScreen';

stopClock('2026-05-04T12:00:00');
const company = connectToCompany('2026-05-04');
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Collects the entries of one block from all events sent so far into a flat list; events without
 * that block add nothing.
 */
const findSent = (block: string) => sendEvent.mock.calls.flatMap(([data]) => data[block] ?? []);

/**
 * The detail screen is named as well, so that pressing an offer has a route to go to.
 */
const open = () => renderScreen(DealsOffersScreen, Screens.DealsOffersScreen, undefined, [Screens.OfferDetailScreen]);

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  sendEvent.mockClear();
});
// The screen is taken down before signing out, so it does not react to the logout after its test
// has ended.
afterEach(async () => {
  await cleanupAsync();
  await logout();
});

test('a guest is invited to sign in, and opens an offer', async () => {
  await open();
  await fireEventAsync.press(await screen.findByText('City Break'));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.OfferDetailScreen,
    params: { content: { heroHeadline: 'City Break', registerPromotionCode: 'CITYBREAK' } },
  });
  await act(async () => rootNavigationRef.goBack());
  expect(readTexts()).toEqual(expect.arrayContaining(['Sign-in to see your offers', 'Book Your Next Getaway']));
  expect(readTexts()).not.toContain('Your Offers');
  // Compares the whole list, so a second click event, or one sent on coming back, would fail here.
  expect(findSent('offerClick')).toEqual([
    { offerId: 'deal-0-4-special-offer', offerType: 'special-offer', componentDescription: 'Offer' },
  ]);
});

// The three members stand for none, one and two registrations. They cover the singular and plural
// of "offer", and the second line, which is there only when a registration has an end to announce.
test.each([
  ['nia', "You're currently not registered for any offers."],
  ['greta', "You're currently registered for 1 offer.\n1 Registered offer will end in 90 days."],
  ['dina', "You're currently registered for 2 offers.\n1 Registered offer will end in 20 days."],
])('%s reads of the own registrations, and sees offers for members', async (name, summary) => {
  await signInAs(company, `${name}@guests.example`);
  await open();
  await screen.findByText(summary);
  await screen.findByText('Your Offers');
  expect(readTexts()).toEqual(expect.arrayContaining(['Three Weekend Nights, 5,000 Points', 'Early Bird']));
});

test('an offer stays one of the member’s when its registration is over', async () => {
  // The end lies before the stopped clock's date, yet the offer must still be counted as
  // registered.
  const promotion = { promotionCode: 'STAYTWICE', registered: true, registerEndDateTime: '2026-01-01T00:00:00' };
  jest.spyOn(loyaltyService, 'getMemberPromotions').mockResolvedValueOnce([promotion]);
  await signInAs(company, 'greta@guests.example');
  await open();
  expect(await screen.findByText(/registered for/)).toHaveTextContent("You're currently registered for 1 offer.");
});

test('registrations that do not come are no missing ones: the page says so and tries again', async () => {
  // Rejects every call until it is restored, so the error stays however often the page asks. After
  // `mockRestore` the retry reaches the simulated company, which knows one registration for this
  // member.
  const getPromotions = jest.spyOn(loyaltyService, 'getMemberPromotions').mockRejectedValue(new Error('down'));
  await signInAs(company, 'greta@guests.example');
  await open();
  const retry = await screen.findByText('Retry');
  // A failed request must not look like an empty answer, whose text would tell the member of no
  // registrations.
  expect(readTexts().join()).not.toContain('not registered');
  getPromotions.mockRestore();
  await fireEventAsync.press(retry);
  await screen.findByText(/registered for 1 offer/);
});

test('offers that do not come can be asked for again, and each answer is reported once', async () => {
  const getOffers = jest.spyOn(contentService, 'getOffersDealsContent').mockRejectedValue(new Error('down'));
  await open();
  const retry = await screen.findByText('Retry');
  getOffers.mockRestore();
  await fireEventAsync.press(retry);
  await screen.findByText('Brand offers');
  // Waits, because the cards may be on the screen before the events have gone out. Two events
  // carry eight impressions between them; an answer reported twice would raise both numbers.
  await waitFor(() => expect(sendEvent.mock.calls.filter(([data]) => data.offerImpression)).toHaveLength(2));
  expect(findSent('offerImpression')).toHaveLength(8);
});
