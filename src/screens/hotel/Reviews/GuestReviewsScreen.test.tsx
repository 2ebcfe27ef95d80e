/*
 * Takes the reviews screen through paging, sorting, failures and retries, with startCompany's
 * setup running for the whole suite. Each test begins with the first page on screen, because
 * beforeEach renders it and waits for the reviews. Scrolling is simulated with events of made-up
 * sizes, since the test environment lays nothing out.
 */
import { startCompany } from '../../../../jest/startCompany';

import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, fireEventAsync, screen, within } from '@testing-library/react-native';

import { TEST_IDS as ids } from '@/components/testIds';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { bookingService } from '@/services/bookingService';
import { getPropertyReviewsEndpoint } from '@/services/search/getPropertyReviews';

import { renderComponent } from '../../../../jest/renderComponent';
import { GuestReviewsScreen } from './GuestReviewsScreen';

const params = { propertyId: '87041', brandId: 'TV', hotelName: 'Zandoro Totavra Orlando Library Square' };
/**
 * A spy without an implementation of its own calls through, so requests are recorded and still
 * answered.
 */
const ask = jest.spyOn(bookingService, 'getPropertyReviews');
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();

let company: Awaited<ReturnType<typeof startCompany>>;
beforeAll(async () => {
  company = await startCompany();
});
afterAll(() => company.stop());

beforeEach(async () => {
  // Clearing drops the recorded calls but keeps implementations: page numbers start afresh for
  // each test, and sendEvent still resolves.
  ask.mockClear();
  sendEvent.mockClear();
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  // The screen reads its params with useRoute, for which the route context is enough without a
  // navigator.
  await renderComponent(
    <NavigationRouteContext.Provider value={{ key: 'reviews', name: Screens.Reviews, params }}>
      <GuestReviewsScreen />
    </NavigationRouteContext.Provider>,
  );
  await findReviews();
});

const findReviews = () => screen.findAllByTestId(ids.review_item_container);
const findCount = (count: number) => screen.findByLabelText(`Guest reviews, ${count} reviews displayed`);

/** How far down the list its lowest visible point is. */
const scrollTo = (...shares: number[]) =>
  act(async () => {
    // A share of 0.6 gives an offset of 2400 - 800 = 1600 and a lower edge at 2400 of 4000, past
    // the middle. A share of 0.4 ends at 1600, before it.
    for (const share of shares) {
      fireEvent.scroll(screen.getByTestId(ids.reviews_body_list_wrapper), {
        nativeEvent: {
          contentOffset: { x: 0, y: 4000 * share - 800 },
          contentSize: { height: 4000, width: 390 },
          layoutMeasurement: { height: 800, width: 390 },
        },
      });
    }
  });

async function sortBy(order: string) {
  await fireEventAsync.press(screen.getByTestId(ids.reviews_sortBy_dropdown));
  await fireEventAsync.press(screen.getByRole('menuitem', { name: order }));
}

test('reviews come page by page, in the order that is chosen', async () => {
  const [newest] = await findReviews();
  expect(newest).toHaveProp(
    'aria-label',
    expect.stringMatching(/^Rating: .+ out of 5 stars\. .+Reviewed: \w{3} \d+, 20/),
  );
  screen.getByText('Reviews (83)');

  await scrollTo(0.4);
  await findCount(20);
  // Two events past the middle must lead to one request, as the recorded pages 1 and 2 confirm.
  await scrollTo(0.6, 0.7);
  await findCount(40);
  expect(ask.mock.calls.map(([{ page }]) => page)).toEqual([1, 2]);

  await sortBy('Rating High to Low');
  const [best] = await findReviews();
  within(best!).getByText('5.0');
  expect(screen.getByRole('button', { name: 'Sort by: Rating High to Low' })).toBeOnTheScreen();
  expect(sendEvent).toHaveBeenCalledWith(expect.objectContaining({ medalliaSortBy: { type: 'Highest Rated' } }));
});

test('what could not be loaded says so, and comes when the guest asks again', async () => {
  // Rejects one call only, the one for page 2, so the retry gets through.
  ask.mockRejectedValueOnce(new Error('offline'));
  await scrollTo(0.6);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  // Scrolling on after a failure must not ask again by itself; the count stays at 20.
  await scrollTo(0.9);
  await findCount(20);
  await fireEventAsync.press(retry);
  await findCount(40);

  // An answer with errors and null properties has to count as a failure, not as a hotel without
  // reviews.
  const body = { errors: [{ message: 'Timeout' }], data: { version: '1', searchProperties: { properties: null } } };
  await company.makeTrouble(getPropertyReviewsEndpoint, 'serviceError', { body, times: 1 });
  await sortBy('Rating Low to High');
  const retryFirst = await screen.findByRole('button', { name: 'Retry' });
  await findCount(0);
  // The header keeps its count although no review is shown.
  expect(screen.getByText('Reviews (83)')).toBeOnTheScreen();
  await fireEventAsync.press(retryFirst);
  expect(await findCount(20)).toBeOnTheScreen();
});
