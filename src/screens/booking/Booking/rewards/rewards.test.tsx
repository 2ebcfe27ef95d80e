import { act, cleanupAsync, fireEventAsync, screen } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { Screens } from '@/navigation/screens';
import type { RoomStay } from '@/services/availability/types';
import { setSelectedProperty, setSelectedRoomAndRate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { SelectedRate, SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { offerStay } from '../../../../../jest/offerStay';
import { readTexts } from '../../../../../jest/readTexts';
import { renderScreen } from '../../../../../jest/renderScreen';
import { signInAs } from '../../../../../jest/signInAs';
import { CorviaSummary } from './CorviaSummary';
import { RewardsSection } from './RewardsSection';
import { getCorviaSavings } from './useCorviaSummaryCard';

jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: { sendEvent: jest.fn() } }));

const company = connectToCompany();

afterEach(async () => {
  await cleanupAsync();
  await logout();
});

const signIn = jest.fn();

async function open(rate: Partial<SelectedRate>, member: { isSubscriber?: boolean } | null, brand = 'BU') {
  store.dispatch(setSelectedProperty({ hotelCode: '87041', brand }));
  const selected = { ratePlanCode: 'RROD', currencyCode: 'CAD', ...rate } as SelectedRate;
  const room = { roomName: 'King' } as SelectedRoom;
  store.dispatch(setSelectedRoomAndRate({ room, rate: selected, stay: offerStay() }));
  if (member) await signInAs(company, 'greta@guests.example');
  const guest = { isSignedIn: member !== null, isZandoroRewardsCorvia: member?.isSubscriber, signIn };
  const Section = () => (
    <>
      <CorviaSummary {...guest} />
      <RewardsSection {...guest} />
    </>
  );
  await renderScreen(Section, Screens.Booking, undefined);
  await act(async () => {});
  return readTexts();
}

const earn = ['Earn 2,500 Zandoro Rewards Points', 'When you book this qualified rate.'];
const join = [
  'Already a Zandoro Rewards Member?',
  'Sign in to save your information and earn points on qualifying stays.',
  'Sign In',
];

test.each<[string, Partial<SelectedRate>, { isSubscriber?: boolean } | null, string[]]>([
  ['a guest', { qualifiedPoints: 2500 }, null, [...earn, 'Sign In']],
  ['a guest whose rate earns nothing', {}, null, join],
  ['a member', { qualifiedPoints: 2500 }, { isSubscriber: false }, earn],
  ['a member whose rate earns nothing', {}, { isSubscriber: false }, []],
  ['a subscriber at another rate', { qualifiedPoints: 2500 }, { isSubscriber: true }, []],
  ['a subscriber whom the rate brings nothing', { ratePlanCode: 'SZR1C' }, { isSubscriber: true }, []],
  [
    'a subscriber',
    { ratePlanCode: 'SZR1C', qualifiedPoints: 2500 },
    { isSubscriber: true },
    ['Earn at least 2,500 Zandoro Rewards points when you book this qualified rate.'],
  ],
])('%s reads what the stay earns', async (_, rate, member, expected) => {
  expect(await open(rate, member)).toEqual(expected);
});

test('a guest signs in from the card', async () => {
  await open({}, null);
  await fireEventAsync.press(screen.getByText('Sign In'));
  expect(signIn).toHaveBeenCalledTimes(1);
});

const offer = (totalAmountToDisplay: number, fields = {}) => ({
  totalAmountToDisplay,
  roomTypeCode: 'NK1',
  ratePlanCode: 'RROD',
  ...fields,
});

test.each([
  ['the cheapest other rate', [offer(220), offer(200)], 20],
  ['none that costs more', [offer(200), offer(180)], 0],
  ['none of another room', [offer(200, { roomTypeCode: 'NQ1' })], 0],
  ['none in points', [offer(200, { redemptionType: '30' })], 0],
  ['none of the subscription', [offer(200, { ratePlanCode: 'SZR1C' })], 0],
])('the subscription saves against %s', (_, roomRates, savings) => {
  expect(getCorviaSavings({ roomRates } as RoomStay, offer(180))).toBe(savings);
});
