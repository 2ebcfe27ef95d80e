/*
 * Renders the footer with different props and compares the joined text of its left column, then
 * presses the calendar link. Since adjacent texts are joined without spaces, whole amount and
 * cents run together: 86 dollars reads as $8600.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { TEST_IDS } from '@/components/testIds';

import { renderComponent } from '../../../jest/renderComponent';
import { StickyFooter, type StickyFooterProps } from './StickyFooter';

/**
 * Rows that spread this can replace its currency, as the EUR row does.
 */
const cash = { variant: 'defaultWithPrice', currencyCode: 'USD' } as const;
const points = { variant: 'defaultWithPoints' } as const;

// The rows fix the edges: 0 shows dashes, a negative price keeps its sign on the whole part only,
// and a third decimal is not shown. EUR gets no sign in front. Loading leaves no text even for an
// unavailable hotel, and a retry handler outranks the cash variant.
test.each<[Omit<StickyFooterProps, 'actionButton'>, string]>([
  [{ ...cash, price: 0 }, 'From$--USD/Night'],
  [{ ...cash, price: -12.5 }, 'From$-1250USD/Night'],
  [{ ...cash, price: 1_234_567.891, currencyCode: 'EUR' }, 'From123456789EUR/Night'],
  [{ variant: 'defaultWithPrice' }, 'From--/Night'],
  [{ ...cash, price: 86, priceDisplayType: 'TPD' }, 'From$8600USD/NightFees included'],
  [
    { ...cash, price: 86, priceDisplayType: 'CMA', totalForStay: 258 },
    'From$8600USD/NightTaxes & fees includedTotal From: $258.00 USD',
  ],
  [{ ...cash, price: 86, priceDisplayType: 'RRT', totalForStay: 258 }, 'From$8600USD/Night'],
  [{ ...points, priceInPoints: '15,000', priceDisplayType: 'TPD' }, 'From15,000Points/NightFees included'],
  [points, 'From--Points/Night'],
  [{ ...points, priceInPoints: '3,000', price: 45.5, currencyCode: 'USD' }, 'From3,000Points + $45.5 USD / Night'],
  [{ variant: 'unavailableProperty' }, 'No Availability'],
  [{ variant: 'unavailableProperty', isRateLoading: true }, ''],
  [{ ...cash, onRetry: () => undefined }, "Prices couldn't be loadedRetry"],
])('%j shows %s', async (props, texts) => {
  await renderComponent(<StickyFooter {...props} actionButton={null} />);
  // Looks only at the left column, so the action button could not add to the text.
  expect(screen.getByTestId(TEST_IDS.sticky_footer_left_column)).toHaveTextContent(texts);
});

test('a hotel without rooms leads to its price calendar', async () => {
  const open = jest.fn();
  // No retry handler is passed, since that would put the retry link in the calendar link's place.
  await renderComponent(<StickyFooter actionButton={null} onPriceCalendarPress={open} variant="unavailableProperty" />);
  fireEvent.press(screen.getByRole('button', { name: 'Price Calendar' }));
  expect(open).toHaveBeenCalledTimes(1);
});
