/*
 * Renders MemberPerk for members of several levels and checks its label, its link and its
 * analytics event. Tests that don't call offerPerk see the perk from the level's table; those that
 * do must call it before open, so that the surface id and the proposition are in place at the
 * first render.
 */
import { act, cleanupAsync, fireEventAsync, screen } from '@testing-library/react-native';

import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import type { ReservationProperty } from '@/services/reservations/types';
import { setLanguage } from '@/store/slices/appSlice';
import { clearSurfaceIds, setSurfaceId } from '@/store/slices/surfaceIdSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { MemberPerk } from './MemberPerk';

/**
 * The mock prefix lets the hoisted jest.mock factory refer to this constant, which is read only
 * when the hook is called, after it has been set.
 */
const mockOpenLink = jest.fn();
jest.mock('@/auth/links/useOpenExternalLink', () => ({ useOpenExternalLink: () => ({ openLink: mockOpenLink }) }));

const company = connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();

const PLACE = 'instay-screen/member-perk-card';
const property = { propertyName: 'Lake House', propertyCity: 'Orlando' } as ReservationProperty;

/** What the experience platform has for this place of the app. */
function offerPerk(offer: object) {
  const item = { _path: '', surfaceId: 'perk', componentId: null };
  // The same key as SURFACE_KEY in useMemberPerk; without an id there usePerkOffer asks for no
  // surface, and the level's own perk shows.
  store.dispatch(setSurfaceId({ key: `post-booking/${PLACE}`, item }));
  const items = [{ id: '1', schema: 'application/json', data: { content: JSON.stringify({ offer }) } }];
  jest.spyOn(experiencePlatform, 'getPropositions').mockResolvedValue({ 'offers/perk': [{ items }] });
}
async function open(email: string) {
  await signInAs(company, `${email}@guests.example`);
  await renderScreen(() => <MemberPerk property={property} />, Screens.InStays, undefined);
}

beforeEach(() => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // The store outlives a single test: a surface id left behind would make the next one ask for an
  // offer.
  store.dispatch(clearSurfaceIds());
});
afterEach(cleanupAsync);

test.each([
  ['blake', 'Blue Member Perk: Member Savings, '],
  ['greta', 'Gold Member Perk: Dedicated Member Services, '],
  ['theo', 'Titanium Member Perk: Bonus Points, '],
])('%s is reminded of the first perk of the level', async (name, label) => {
  await open(name);
  // The trailing \w demands that some description follows the name, without fixing its words.
  expect(await screen.findByRole('button', { name: new RegExp(`^${label}\\w`) })).toBeOnTheScreen();
});

test('an offer takes its place, in words that know the guest and the hotel, and leads to its page', async () => {
  // This offer has no title, only the location of its content fragment, so the words expected
  // below must come from the fragment, with the hotel and the guest filled in.
  offerPerk({ offerDetails: { contentFragmentLocation: `/content/${PLACE}` } });
  await open('greta');
  const label = 'Gold Member Perk: Late Checkout at Lake House, Keep your room until 2 PM, Greta.';
  await fireEventAsync.press(await screen.findByRole('button', { name: label }));
  expect(mockOpenLink).toHaveBeenCalledWith(expect.stringMatching(/\/zandoro-rewards\/member-levels$/));
  expect(sendEvent.mock.calls.at(-1)?.[0].buttonClick).toMatchObject({
    headerText: 'Gold Member Perk',
    buttonText: 'Late Checkout at Lake House',
  });
});

test('its words follow the language of the app', async () => {
  offerPerk({ offerDetails: { contentFragmentLocation: `/content/${PLACE}` } });
  await open('greta');
  await screen.findByRole('button', { name: /Late Checkout at Lake House/ });
  await act(async () => void store.dispatch(setLanguage('de-de')));
  expect(await screen.findByRole('button', { name: /Späte Abreise, Lake House/ })).toBeOnTheScreen();
  // Puts the language back, as the store is shared with the test that follows, which expects
  // English.
  await act(async () => void store.dispatch(setLanguage('en-us')));
});

test('an offer without a page only tells', async () => {
  offerPerk({ title: 'Free Breakfast', eyebrow: 'Until 10 AM' });
  await open('greta');
  // Found by its label, as a card without onPress has the role text; the offer's own title and
  // eyebrow serve as name and description.
  expect(await screen.findByLabelText('Gold Member Perk: Free Breakfast, Until 10 AM')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});
