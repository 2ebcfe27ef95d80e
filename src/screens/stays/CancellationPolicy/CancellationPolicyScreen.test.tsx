/*
 * Checks how the policies of a stay's rooms become one text, first on the joining function alone
 * and then on the screen, where a failed lookup is retried and the phone number is pressed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { Screens } from '@/navigation/screens';
import { openUrl } from '@/platform/links/links';
import { bookingService } from '@/services/bookingService';
import type { RetrieveReservationResponse } from '@/services/reservations/types';

import { renderScreen } from '../../../../jest/renderScreen';
import { CancellationPolicyScreen } from './CancellationPolicyScreen';
import { joinCancellationPolicies } from './joinCancellationPolicies';

// No telephone opens in a test; the mock records the address instead.
jest.mock('@/platform/links/links', () => ({ openUrl: jest.fn(async () => undefined) }));

const withPolicies = (rooms?: (string | undefined)[], discreteRooms?: string[]) =>
  ({
    status: 'OK',
    retrieve: {
      rooms: rooms?.map((cancelPolicyDesc) => ({ cancelPolicyDesc })),
      discreteRooms: discreteRooms?.map((cancelPolicyDesc) => ({ room: { cancelPolicyDesc } })),
    },
  }) as RetrieveReservationResponse;

// Texts are trimmed before they are compared, so 'Free ' and ' Free' count as one, and the order
// of first appearance is kept: Free, Late, Never. Blank and missing policies drop out, and markup
// and entities become plain text.
test.each([
  [withPolicies(), ''],
  [withPolicies([undefined, ' ']), ''],
  [withPolicies(['Free ', 'Late'], [' Free', 'Never']), 'Free\n\nLate\n\nNever'],
  [withPolicies(['<p>Until 6&nbsp;PM</p>Tax &amp; fees<br/>apply']), 'Until 6 PM Tax & fees apply'],
])('policies of %j', (answer, expected) => {
  expect(joinCancellationPolicies(answer)).toBe(expected);
});

test('policies that don’t come are asked for again, and a press on the number calls', async () => {
  const lookUp = jest.spyOn(bookingService, 'retrieveReservation').mockRejectedValue(new Error('No network'));
  const stay = { confirmationNumber: '7', firstName: 'Greta', lastName: 'Oduya' };
  await renderScreen(CancellationPolicyScreen, Screens.CancellationPolicy, stay);
  const retry = await screen.findByText('Retry');
  // Set before the press, which starts the second lookup.
  lookUp.mockResolvedValue(withPolicies(['Free until 6 PM.']));
  await act(async () => fireEvent.press(retry));
  await screen.findByText('Free until 6 PM.');
  expect(screen.queryByText('Retry')).toBeNull();

  await act(async () => fireEvent.press(screen.getByRole('link', { name: 'Call 800-555-0157' })));
  expect(openUrl).toHaveBeenCalledWith('tel:800-555-0157');
});
