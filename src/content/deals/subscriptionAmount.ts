import { getIn } from '../records';

export const ZR_CORVIA_SUBSCRIPTION_AMOUNT_PATH = '/graphql/execute.json/zandoro/zr-corvia-subscription-amount';

/** The yearly price of the paid subscription, or null when the answer names none. */
export const parseZrCorviaSubscriptionAmount = (response: unknown): number | null => {
  const amount = getIn(response, 'data', 'zrCorviaAnnualSubscriptionAmountList', 'items', '0', 'subscriptionAmount');
  return typeof amount === 'number' && !Number.isNaN(amount) ? amount : null;
};
