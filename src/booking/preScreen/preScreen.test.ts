/*
 * Checks when the card partner is asked about a guest or a member, what is sent, and which outcome
 * the store keeps. Both triggers are mounted in one hook; a test then leaves a field as a guest or
 * signs a member in. The call to the partner is a mock, so its arguments show the request. The
 * service's cache and the store outlive a test, hence the resets around each one.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import { useMemberData } from '@/auth/member/useMemberData';
import { logout } from '@/auth/session/session';
import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { getAppConfigQuery } from '@/content/appConfig/useGetAppConfig';
import type { CardOfferMapping } from '@/content/types';
import { resetPreScreenCache } from '@/services/barclaysService';
import { preScreenOffer } from '@/services/reservations/preScreenOffer';
import type { PreScreenOfferResult } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { setLanguage } from '@/store/slices/appSlice';
import { clearPreScreenOutcome } from '@/store/slices/barclaysSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { Providers } from '../../../jest/renderComponent';
import { signInAs } from '../../../jest/signInAs';
import { resolveBarclaysIpsMapping } from './resolveBarclaysIpsMapping';
import { useBarclaysAuthTrigger } from './useBarclaysAuthTrigger';
import { type GuestContactValues, hasGuestInfoThreshold, useBarclaysUnauthTrigger } from './useBarclaysUnauthTrigger';

jest.mock('@/services/reservations/preScreenOffer', () => ({ preScreenOffer: jest.fn() }));
const ask = jest.mocked(preScreenOffer);
const approved = { decisionStatus: 'APPROVED', prescreenId: 'P1', offerId: 'O1' };
const qualified = { qualified: true, preScreenId: 'P1', offerId: 'O1' };

const company = connectToCompany();
const getOutcome = () => store.getState().barclays.preScreenOutcome;

/**
 * The member's trigger asks by itself from an effect, the guest's only when `leaveField` is
 * called.
 */
function useBooking() {
  const { memberProfile } = useMemberData();
  useBarclaysAuthTrigger({ memberProfile });
  const { triggerPreScreenIfReady } = useBarclaysUnauthTrigger({ offerId: 'IPS-1' });
  return { memberProfile, leaveField: triggerPreScreenIfReady };
}

async function openBooking() {
  const { result } = await renderHookAsync(useBooking, { wrapper: Providers });
  // Both read `result.current` at the time of the call, since a later render replaces it.
  return {
    getProfile: () => result.current.memberProfile,
    leaveField: (guest: GuestContactValues) => act(async () => result.current.leaveField(guest)),
  };
}

/**
 * Eligible unless `rest` says otherwise: American, and explicitly no debit card.
 */
const makeCard = (ipsOfferId: string, rest: CardOfferMapping = {}) => ({
  country: 'US',
  isDebitCard: false,
  ipsOfferId,
  ...rest,
});

/**
 * Accents, a hyphen, an apostrophe, a digit and outer spaces, none of which may reach the partner.
 */
const ada: GuestContactValues = { firstName: ' José-María ', lastName: "O'Sørensen 2", email: 'ada@guests.example' };

beforeEach(() => {
  // The reset also removes a rejection or a one-time answer that an earlier test has set.
  ask.mockReset().mockResolvedValue(approved);
  resetPreScreenCache();
  store.dispatch(clearPreScreenOutcome());
});
afterEach(() => act(() => logout()));

test('a guest is asked about once, in the partner’s own letters and digits', async () => {
  const { leaveField } = await openBooking();
  // A blank last name counts as missing, so this is too little to ask with.
  await leaveField({ firstName: 'José', lastName: ' ' });
  expect(ask).not.toHaveBeenCalled();
  // The phone number has 11 digits with a leading 1, which is cut off to leave 7755550142. The
  // state "NA" doesn't show up in the request.
  const address = { address1: ' 1 Main St ', city: 'Reno', state: 'NA', zip: '89501-1234', phone: '+1 (775) 555-0142' };
  await leaveField({ ...ada, ...address });
  // The other name would make a different request, yet the first question stays the only one.
  await leaveField({ ...ada, firstName: 'Another' });
  expect(ask.mock.calls).toEqual([
    [
      {
        offerIds: 'IPS-1',
        firstName: 'JoseMaria',
        lastName: 'OSorensen',
        primaryPhoneNumber: '7755550142',
        emailAddress: 'ada@guests.example',
        addressLine1: '1 Main St',
        city: 'Reno',
        zip: '895011234',
      },
      { timeout: 30_000 },
    ],
  ]);
  expect(getOutcome()).toEqual(qualified);
});

test('whoever signs in is asked about anew, and a late answer about the guest is dropped', async () => {
  // Holds back the answer about the guest until the test dispatches the event, by which time a
  // member has signed in.
  const late = new EventTarget();
  ask.mockReturnValueOnce(
    new Promise((resolve) => late.addEventListener('answer', () => resolve({ ...approved, prescreenId: 'guest' }))),
  );
  const { leaveField } = await openBooking();
  await leaveField(ada);
  // Signing in changes the visitor, which clears the cache and the outcome before the member is
  // asked about.
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(getOutcome()).toEqual(qualified));
  // The member's offer comes from the content's card mappings, not from the IPS-1 given to the
  // guest's trigger.
  expect(ask.mock.lastCall?.[0]).toMatchObject({ firstName: 'Greta', offerIds: 'IPS-ZRC-1' });
  await act(async () => late.dispatchEvent(new Event('answer')));
  // Were the late answer kept, the id would now read "guest".
  expect(getOutcome()).toEqual(qualified);
  await act(() => logout());
  expect(getOutcome()).toBeNull();
});

test.each([
  ['who has a card of the partner', 'Ines'],
  ['a member who lives elsewhere', 'Theo'],
])('%s isn’t asked about', async (_who, firstName) => {
  await signInAs(company, `${firstName.toLowerCase()}@guests.example`);
  const { getProfile } = await openBooking();
  // The profile and all queries must have settled first: before that nothing is asked about
  // anyone, and the test would pass without proving anything.
  await waitFor(() => expect(getProfile().firstName).toBe(firstName));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0)); // what the partner offers is known too
  expect(ask).not.toHaveBeenCalled();
});

test('nobody is asked about whom the booking offers no card: guests in German, and all where editors switched it off', async () => {
  store.dispatch(setLanguage('de-de'));
  const { leaveField } = await openBooking();
  await leaveField(ada);
  // Back in English the language no longer stands in the way, so the second attempt depends on the
  // editors' switch alone.
  await act(async () => store.dispatch(setLanguage('en-us')));
  const { queryKey } = getAppConfigQuery('local', 'en-us');
  await act(async () =>
    queryClient.setQueryData(queryKey, {
      ...bundledAppConfig,
      ABTest: { 'booking:barclays-credit-card-banner': false },
    }),
  );
  await leaveField(ada);
  expect(ask).not.toHaveBeenCalled();
});

// A numeric id becomes text, and an approval without an offer doesn't qualify. "approved" in small
// letters is no approval, while " declined " is still read as a refusal. Only a refusal blocks
// another application; a failed call does not.
test.each<[answer: object | Error, outcome: object]>([
  [
    { ...approved, prescreenId: 7 },
    { qualified: true, preScreenId: '7', offerId: 'O1' },
  ],
  [
    { ...approved, offerId: '' },
    { qualified: false, blocksReapply: false },
  ],
  [
    { ...approved, decisionStatus: 'approved' },
    { qualified: false, blocksReapply: false },
  ],
  [
    { ...approved, decisionStatus: ' declined ' },
    { qualified: false, blocksReapply: true },
  ],
  [new Error('No answer'), { qualified: false, blocksReapply: false }],
])('%j means %j', async (answer, outcome) => {
  if (answer instanceof Error) ask.mockRejectedValue(answer);
  else ask.mockResolvedValue(answer as PreScreenOfferResult);
  const { leaveField } = await openBooking();
  await leaveField(ada);
  expect(getOutcome()).toEqual(outcome);
});

// Besides both names it takes either a valid email or a full address. The fourth guest passes on
// the address despite the broken email; the last one has no zip and no email.
test.each<[guest: GuestContactValues, isEnough: boolean]>([
  [ada, true],
  [{ ...ada, lastName: '  ' }, false],
  [{ ...ada, email: 'ada@' }, false],
  [{ ...ada, email: 'ada@', address1: '1 Main St', city: 'Reno', state: 'NA', zip: '1' }, true],
  [{ ...ada, email: '', address1: '1 Main St', city: 'Reno', state: 'NV' }, false],
])('%j is enough to ask: %s', (guest, isEnough) => expect(hasGuestInfoThreshold(guest)).toBe(isEnough));

// The first group is skipped for want of an address. In the second, `null` isn't a clear `false`,
// so "debit" is out and A comes first. " B " is found once trimmed, but C stands in a later group,
// so A is offered instead.
test('the first group with a credit card of the partner decides, even when a later one has the preferred card', () => {
  const groups = [
    { items: [makeCard('no address')] },
    { barclaysUrl: 'u1', items: [makeCard('debit', { isDebitCard: null }), makeCard('A'), makeCard('B')] },
    { barclaysUrl: 'u2', items: [makeCard('C')] },
  ];
  const content = { data: { creditCardOfferMappings: { items: groups } } };
  const pick = (id?: string) => resolveBarclaysIpsMapping(content, id)?.mapping.ipsOfferId;
  expect([pick(), pick(' B '), pick('C')]).toEqual(['A', 'B', 'A']);
});
