/*
 * Checks the wording for a known and an unknown brand. Lower-case 'iv' must find the same brand as
 * 'IV', an undefined variant must give the full text, and XX appears as its own name.
 */
import { screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { ZRParticipationNotice } from './ZRParticipationNotice';

test.each([
  ['iv', undefined, /^IVRA Suites does not participate in Zandoro Rewards and you cannot earn or redeem/],
  ['IV', 'short', 'You cannot earn or redeem Zandoro Rewards points for stays at IVRA Suites.'],
  ['XX', 'short', 'You cannot earn or redeem Zandoro Rewards points for stays at XX.'],
] as const)('names the brand %s by what guests call it', async (brandCode, variant, text) => {
  await renderComponent(<ZRParticipationNotice brandCode={brandCode} variant={variant} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
