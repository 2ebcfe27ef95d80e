/*
 * Renders CardPartnerOffer with mocked card content and checks which card title appears, what the
 * page reports about it and which impression is sent. `open` prepares content, store and sign-in
 * before it renders. Store and session are shared between the cases, so they are reset after each
 * one. A second table checks how the credit card flag reads values of different types.
 */
import { act, cleanupAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { isBarclaysFlagEnabled } from '@/booking/preScreen/isBarclaysFlagEnabled';
import { contentService } from '@/content/contentService';
import type { CardOfferMapping } from '@/content/types';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { setLanguage } from '@/store/slices/appSlice';
import {
  addAppliedCardCpcCode,
  clearAppliedCardCpcCodes,
  clearPreScreenOutcome,
  type PreScreenOutcome,
  setPreScreenOutcome,
} from '@/store/slices/barclaysSlice';
import { updateGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { CardPartnerOffer } from './CardPartnerOffer';

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));
/**
 * Resolves without sending anything, while the recorded calls stay readable for `listEvents`.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * A bare spy still calls the real method, so `open` has to give it the case's cards before
 * rendering.
 */
const getOffers = jest.spyOn(contentService, 'getCreditCardOfferMappings');

const company = connectToCompany();

/**
 * The prefix of an offer id tells which id was picked: `IPS-` after an approval, `FULL-` without
 * one. `rest` comes last and so overrides the defaults.
 */
const makeCard = (code: string, rest: CardOfferMapping = {}): CardOfferMapping => ({
  country: 'US',
  isDebitCard: false,
  cardCpcCode: code,
  cardTitleText: code,
  ipsOfferId: `IPS-${code}`,
  fullAppOfferId: `FULL-${code}`,
  ...rest,
});
/**
 * The code is in lower case here while the large card's is `ZRCP`, so the upsell case passes only
 * if case is ignored.
 */
const upsell = { upsellOfferApplicable: true, upsellOfferingCardCpcCode: 'zrcp', upsellFullAppOfferId: 'UP-ZRCP' };
const small = makeCard('ZRC', upsell);
const large = makeCard('ZRCP');
const debit: CardOfferMapping = { country: 'US', isDebitCard: true, cardCpcCode: 'ZRCD', cardTitleText: 'Debit' };

/**
 * Names the large card although the small one is listed first, which shows that an approval
 * outranks the default.
 */
const approved: PreScreenOutcome = { qualified: true, preScreenId: 'P1', offerId: 'IPS-ZRCP' };
/**
 * Both fields matter: a refusal hides the banner only if `blocksReapply` is true as well.
 */
const refused: PreScreenOutcome = { qualified: false, blocksReapply: true };

interface Booking {
  /** Signed in; Ines has the small card, Dina the large one and the premier card. */
  member?: 'greta' | 'ines' | 'dina';
  language?: string;
  outcome?: PreScreenOutcome;
  /**
   * The code of a card applied for; one case passes it in lower case with spaces around it.
   */
  applied?: string;
}

/**
 * Content, language, outcome and applied code are in place before the first render, so the banner
 * starts from the state of the case.
 */
async function open(cards: CardOfferMapping[], { member, language = 'en-us', outcome, applied }: Booking) {
  const group = { barclaysUrl: 'https://cards.example', debitButtonUrl: 'https://debit.example', items: cards };
  getOffers.mockResolvedValue({ data: { creditCardOfferMappings: { items: [group] } } });
  store.dispatch(setLanguage(language));
  if (outcome) store.dispatch(setPreScreenOutcome(outcome));
  if (applied) store.dispatch(addAppliedCardCpcCode(applied));
  if (member) await signInAs(company, `${member}@guests.example`);
  if (member) store.dispatch(updateGuestInformation({ country: 'US' }));
  const Offer = () => <CardPartnerOffer isAuthenticated={member !== undefined} />;
  await renderScreen(Offer, Screens.Booking, undefined);
}

/**
 * Collects the named block from the events that have one, in the order of sending, and drops the
 * other events.
 */
const listEvents = (block: string) =>
  sendEvent.mock.calls.flatMap(([data]) => (data[block] ? [data[block] as Record<string, string>] : []));

// Forgets the recorded calls but keeps the mocked result; calls left from an earlier case would
// spoil the exact comparison of booking events.
beforeEach(() => sendEvent.mockClear());
// Unmounting comes first, so that logging out and resetting the store can't make a mounted banner
// render and report again.
afterEach(async () => {
  await cleanupAsync();
  await act(() => logout());
  store.dispatch(clearPreScreenOutcome());
  store.dispatch(clearAppliedCardCpcCodes());
  store.dispatch(setLanguage('en-us'));
});

/**
 * The order counts: with the small card in front a guest is offered `ZRC`, whereas `[debit,
 * small]` leads to the debit card.
 */
const both = [small, large, debit];
const nothing = '';

// `isCreditCard` is about the kind of banner, not about a visible title: a guest who has applied
// sees no title, yet the kind is still `barclays` and the report says true. `impression` is the
// offer id and the banner variant, joined by a space.
test.each<[who: string, cards: CardOfferMapping[], Booking, card: string, isCreditCard: boolean, impression: string]>([
  ['a guest', both, {}, 'ZRC', true, 'FULL-ZRC BAU'],
  ['a guest whom the partner has approved', both, { outcome: approved }, 'ZRCP', true, 'IPS-ZRCP PRE_APPROVED'],
  ['a guest whom the partner has refused', both, { outcome: refused }, nothing, false, nothing],
  ['a guest who has applied', both, { applied: ' zrc ' }, nothing, true, nothing],
  ['a guest, where editors prefer the debit card', [debit, small], {}, 'Debit', false, 'https://debit.example DEBIT'],
  ['a guest, where that card has no title', [{ ...debit, cardTitleText: '' }, small], {}, nothing, false, nothing],
  ['a guest who reads Spanish', [debit, small], { language: 'es-LA' }, nothing, true, 'FULL-ZRC BAU'],
  ['a member without a card', both, { member: 'greta' }, 'ZRC', true, nothing],
  [
    'a member without a card, where editors prefer the debit card',
    [debit],
    { member: 'greta' },
    'Debit',
    false,
    'https://debit.example DEBIT',
  ],
  ['a member with the small card', both, { member: 'ines' }, 'ZRCP', true, 'UP-ZRCP UPSELL'],
  ['a member who has applied for the large one too', both, { member: 'ines', applied: 'ZRCP' }, nothing, true, nothing],
  ['a member with the large card', both, { member: 'dina' }, 'Debit', false, 'https://debit.example DEBIT'],
  ['a premier member', [small, large], { member: 'dina' }, 'ZRCP', true, nothing],
  [
    'a member with the debit card as well',
    [large, makeCard('PLNPRM', { isDebitCard: true })],
    { member: 'dina' },
    nothing,
    false,
    nothing,
  ],
])('%s', async (_who, cards, booking, card, isCreditCard, impression) => {
  await open(cards, booking);
  // The whole list is compared, so a second booking event by then would fail the case too.
  await waitFor(() => expect(listEvents('booking')).toEqual([{ barclaysCcImpression: isCreditCard, checkouts: true }]));
  const titles = ['ZRC', 'ZRCP', 'Debit', 'Earn a Statement Credit'];
  // Filtering all the titles catches a card too many as well as a missing one.
  expect(titles.filter((title) => screen.queryByText(title))).toEqual(card ? [card] : []);
  const seen = listEvents('creditCardImpression').map(({ offerId, impressionType }) => `${offerId} ${impressionType}`);
  // Only the first impression is compared. `filter(Boolean)` turns the empty text into an empty
  // list, which stands for no impression at all.
  expect(seen.slice(0, 1)).toEqual([impression].filter(Boolean));
});

// Only a recognizable false switches the card off: the value itself, its text in any case with
// spaces around it, or a `showBarclays` field in an object or in JSON text. Absent, empty, broken
// or unknown values leave it on, and so does 0.
test.each([
  [undefined, true],
  [false, false],
  [' FALSE ', false],
  ['', true],
  ['{"showBarclays": "FALSE"}', false],
  [{ showBarclays: false }, false],
  [{ showBarclays: 'perhaps' }, true],
  ['{"showBarclays":', true],
  [0, true],
])('the flag %j leaves the credit card on: %s', (flag, isOn) => expect(isBarclaysFlagEnabled(flag)).toBe(isOn));
