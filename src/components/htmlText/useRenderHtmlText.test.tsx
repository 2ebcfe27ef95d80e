import { fireEvent, screen } from '@testing-library/react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../jest/renderComponent';
import { useRenderHtmlText } from './useRenderHtmlText';

const mockOpenLink = jest.fn();
jest.mock('@/auth/links/useOpenExternalLink', () => ({ useOpenExternalLink: () => ({ openLink: mockOpenLink }) }));

test('links open from within the text, a legal page in the language of the app', async () => {
  store.dispatch(setLanguage('de-de'));
  const onLinkPress = jest.fn();
  function Terms() {
    const renderHtmlText = useRenderHtmlText();
    const markup =
      'Read <a href="https://www.zandoro.example/privacy-notice">our <b>policy</b></a> or <a href="https://a.example/?b=1&amp;c=2">more</a>.';
    return <ZANDText>{renderHtmlText(markup, undefined, undefined, 'terms', onLinkPress)}</ZANDText>;
  }
  await renderComponent(<Terms />);
  expect(screen.getByText('Read our policy or more.')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('terms-3'));
  fireEvent.press(screen.getByRole('link', { name: 'our policy' }));
  expect(onLinkPress.mock.calls).toEqual([['more'], ['our policy']]);
  expect(mockOpenLink.mock.calls).toEqual([
    ['https://a.example/?b=1&c=2'],
    ['https://www.zandoro.example/de-de/about-us/privacy-notice-more-info'],
  ]);
});
