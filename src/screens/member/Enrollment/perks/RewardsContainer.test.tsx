import { act, fireEventAsync, screen } from '@testing-library/react-native';

import { setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { answerRequests } from '../../../../../jest/answerRequests';
import { renderComponent } from '../../../../../jest/renderComponent';
import { EnrollmentIds } from '../EnrollmentIds';
import { RewardsContainer } from './RewardsContainer';

jest.mock('@/auth/links/useOpenExternalLink', () => ({ useOpenExternalLink: () => ({ openLink: jest.fn() }) }));

const answerPerks = (items: unknown) => answerRequests({ data: { perksList: { items } } });

test('perks are cards of their own, with a star where the picture is missing or broken', async () => {
  const sent = answerPerks([
    {
      icon: { path: '/content/dam/moon.svg' },
      title: 'Free Nights',
      description: { html: '<p>From 7,500 points</p>' },
    },
    { title: 'Member Rates', description: null },
  ]);
  await renderComponent(<RewardsContainer />);
  await screen.findByLabelText('Free Nights: From 7,500 points');
  expect(screen.getByLabelText('Member Rates:')).toBeOnTheScreen();
  expect(sent).toHaveLength(1);
  expect(sent[0]?.url).toContain('perks;lang=en-us');
  expect(screen.getAllByTestId('perk-star')).toHaveLength(1);
  await fireEventAsync(screen.getByTestId('perk-image'), 'error', { nativeEvent: { error: 'gone' } });
  expect(screen.getAllByTestId('perk-star')).toHaveLength(2);
});

test('without perks the invitation stands alone, and another language is asked for its own', async () => {
  answerPerks(null);
  await renderComponent(<RewardsContainer />);
  expect(await screen.findByText('Join for Free')).toBeOnTheScreen();
  expect(screen.queryByTestId(EnrollmentIds.perksCarousel)).not.toBeOnTheScreen();
  const sent = answerPerks([{ title: 'Freinächte' }]);
  await act(async () => store.dispatch(setLanguage('de-de')));
  await screen.findByTestId(EnrollmentIds.perksCarousel);
  expect(sent.map(({ url }) => url)).toContainEqual(expect.stringContaining('perks;lang=de-de'));
  await act(async () => store.dispatch(setLanguage('en-us')));
});
