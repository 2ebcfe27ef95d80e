import { screen, waitFor } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { renderScreen } from '../../../../jest/renderScreen';
import { DealsOffersDetailsScreen } from './DealsOffersDetailsScreen';

const getPropositions = jest.spyOn(experiencePlatform, 'getPropositions');
jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const open = () =>
  renderScreen(DealsOffersDetailsScreen, Screens.DealsOffersDetailsScreen, undefined, [Screens.DealsOffersScreen]);
const propose = (content: object) =>
  getPropositions.mockResolvedValue({
    'offers/APP-offers-hero': [{ items: [{ schema: 'application/json', data: { content } }] }],
  });

test('the first offer shows, under a way back that is there from the beginning', async () => {
  propose({ offers: [{ eyebrow: 'For you', title: 'Title', text: 'Two nights' }, { text: 'Other' }] });
  await open();
  expect(screen.getByRole('button', { name: 'Back' })).toBeOnTheScreen();
  await screen.findByText('Two nights');
  expect(screen.getByText('For you')).toBeOnTheScreen();
  expect(screen.queryByText('Other')).not.toBeOnTheScreen();
});

test.each([
  ['has none', () => propose({ offers: [] })],
  ['fails', () => getPropositions.mockRejectedValue(new Error('down'))],
])('when the platform %s, all offers take its place', async (_how, prepare) => {
  prepare();
  await open();
  await waitFor(() =>
    expect(rootNavigationRef.getRootState()?.routes).toMatchObject([{ name: Screens.DealsOffersScreen }]),
  );
});
