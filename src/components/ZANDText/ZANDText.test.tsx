/*
 * Checks token filling and search highlighting as they appear on the screen. The first test mixes
 * strings, a number and a nested text, because each kind of child takes its own way through
 * ZANDText.
 */
import { screen } from '@testing-library/react-native';

import { setProfileTokenData } from '@/store/slices/loyaltySlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../jest/renderComponent';
import { ZANDText } from './ZANDText';

test('fills tokens in every text of its content, and in nothing else', async () => {
  // Only the name is set: the points token has no value and is expected to vanish from the text.
  store.dispatch(setProfileTokenData({ firstName: 'Ada' }));
  await renderComponent(
    <ZANDText testID="text">
      {'Hello ${firstName}'}, {3} nights<ZANDText>{' for ${memberPoints}points'}</ZANDText>
    </ZANDText>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent('Hello Ada, 3 nights for points');
});

test('shows every occurrence of a search term in bold, as the text writes it', async () => {
  await renderComponent(<ZANDText highlightText="san">San Mirela, Santelia</ZANDText>);
  // The term is lower case, yet both matches keep their capital, one of them inside a longer word.
  const [first, second] = screen.getAllByText('San');
  expect(first).toHaveStyle({ fontWeight: '700' });
  expect(second).toHaveStyle({ fontWeight: '700' });
  expect(screen.getByText('San Mirela, Santelia')).toBeOnTheScreen();
});
