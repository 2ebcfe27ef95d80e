/*
 * Checks where a link to an offer leads, depending on whether the service answers in time. The
 * cache holds LAKE as the offer of the start while the mocked service names SUN, so the resulting
 * screen tells which of the two lists was used.
 */
import { getOffersDealsContentQuery } from '@/content/contentQueries';
import { contentService } from '@/content/contentService';
import { UNAUTHENTICATED_DEALS_USER_SEGMENT } from '@/content/deals/segments';
import type { DealsContent } from '@/content/types';
import { queryClient } from '@/store/queryClient';
import { setApiClientsReady } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { runDealsOffersContextSyncStep } from './runDealsOffersContextSyncStep';

/**
 * The deal has neither title nor code, so only its product name can match the link.
 */
const listOffer = (productName: string) =>
  ({
    data: { orderdealList: { items: [{ deals: [{ productName, dealsShow: 'yes', dealstype: 'special-offer' }] }] } },
  }) as unknown as DealsContent;

const open = (dealId: string) =>
  runDealsOffersContextSyncStep({ rawUrl: '', errors: [], validatedParams: { dealId } }).then(
    ({ context }) => context.resolvedDestination?.screen,
  );

afterEach(() => {
  // Later tests must get neither the fake clock nor the offers cached here.
  jest.useRealTimers();
  queryClient.clear();
});

test('an offer that the service does not name within five seconds is looked for among those of the start', async () => {
  jest.useFakeTimers();
  store.dispatch(setApiClientsReady(true));
  const { language } = store.getState().app;
  queryClient.setQueryData(
    getOffersDealsContentQuery(language, UNAUTHENTICATED_DEALS_USER_SEGMENT).queryKey,
    listOffer('LAKE'),
  );
  const getOffers = jest.spyOn(contentService, 'getOffersDealsContent').mockResolvedValue(listOffer('SUN'));
  expect(await open('sun')).toBe('OfferDetailScreen');
  // The service has answered, so its list counts and the cached LAKE is not used.
  expect(await open('lake')).toBe('DealsOffersScreen'); // has ended since
  const withCode = { rawUrl: '', errors: [], validatedParams: { dealId: 'sun', promoCode: 'MAY' } };
  const { navigationParams } = await runDealsOffersContextSyncStep(withCode);
  expect(navigationParams?.content).toMatchObject({ registerPromotionCode: 'MAY' });
  // A promise that never settles stands for a silent service.
  getOffers.mockReturnValue(new Promise(() => undefined));
  // Both links have to be under way before the clock moves; awaiting one first would hang, since
  // nothing else advances the fake time.
  const screens = Promise.all([open('lake'), open('sun')]);
  await jest.advanceTimersByTimeAsync(5000);
  // Now the outcome is reversed: LAKE comes from the cache, while SUN, which only the service
  // named, leads to the list.
  expect(await screens).toEqual(['OfferDetailScreen', 'DealsOffersScreen']);
});
