/*
 * Checks when a picture gives way to its fallback: at once for an empty source, after an error for
 * one that can't be loaded. It also checks which country's cards stand in for a credit card
 * picture.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { getCreditCardFallbackImage } from './getCreditCardFallbackImage';
import { ZANDImage } from './ZANDImage';

const fallback = { uri: 'https://a.example/fallback.jpg' };
/**
 * The rendered image holds its sources as a list, whichever form the caller gave.
 */
const getShown = () => screen.getByTestId('image').props.source[0]?.uri;

// Nothing was there to load in these cases, so the fallback shows without an error being reported.
test.each([undefined, ' ', { uri: '' }])('an empty source (%j) gives way to the fallback', async (source) => {
  const onImageError = jest.fn();
  await renderComponent(
    <ZANDImage fallbackSource={fallback} onImageError={onImageError} source={source} testID="image" />,
  );
  expect(getShown()).toBe(fallback.uri);
  expect(onImageError).not.toHaveBeenCalled();
});

test('a source that fails gives way to the fallback, until another one comes', async () => {
  const onImageError = jest.fn();
  const props = { fallbackSource: fallback, onImageError, testID: 'image' };
  const view = await renderComponent(<ZANDImage {...props} source="https://a.example/1.jpg" />);
  expect(getShown()).toBe('https://a.example/1.jpg');
  fireEvent(screen.getByTestId('image'), 'error', { nativeEvent: { error: 'gone' } });
  // The second error arrives when the fallback is already shown, so it must not be reported again.
  fireEvent(screen.getByTestId('image'), 'error', { nativeEvent: { error: 'gone' } });
  expect(getShown()).toBe(fallback.uri);
  expect(onImageError).toHaveBeenCalledTimes(1);
  // The failure is remembered for the first address alone, so a new one gets its own try.
  await view.rerenderAsync(<ZANDImage {...props} source="https://a.example/2.jpg" />);
  expect(getShown()).toBe('https://a.example/2.jpg');
});

// Spaces and small letters don't matter, and a country without cards of its own, or none at all,
// gets the US ones.
test.each([
  [' ca ', 'CA'],
  ['de', 'US'],
  [undefined, 'US'],
])('the cards of %p are those of %s', (country, shown) => {
  expect(getCreditCardFallbackImage(country)).toBe(getCreditCardFallbackImage(shown));
});
