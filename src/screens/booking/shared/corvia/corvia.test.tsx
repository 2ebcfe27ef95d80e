/*
 * Checks the wording of the Corvia card by variant and the way the savings line puts its sentence
 * together. The card tests place a subscription amount in the query cache, render, and compare the
 * text inside the card. The savings tests replace the translation with a fixed sentence, so they
 * depend on no real wording.
 */
import { screen } from '@testing-library/react-native';

import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { renderScreen } from '../../../../../jest/renderScreen';
import { Screens } from '@/navigation/screens';
import { LocaleContext, type Translate } from '@/content/useLocale';
import { CorviaSummaryCard, type CorviaSummaryCardProps } from './CorviaSummaryCard';
import { CorviaSummarySavingsLine } from './CorviaSummarySavingsLine';

const show = (element: React.ReactElement) => renderScreen(() => element, Screens.MyActivity, undefined);

const perks = 'Explore Corvia Perks';
/**
 * Heading and body run together as 'PerksWhen', since the text of separate elements is joined
 * without a space.
 */
const promo = (date: string) =>
  `Your Key to More Points & PerksWhen you upgrade by ${date}, you'll get two extra months of Corvia on us and ` +
  '7500 Zandoro Rewards bonus points.';

// A string has to equal the whole text, while a pattern may match a part. So the first row also
// proves that no due amount shows without `subscriptionPrice`, and the last that a subscriber
// without points gets no text.
test.each<[CorviaSummaryCardProps, number | null, string | RegExp]>([
  [{ variant: 'prospect', upgradeDate: 'Mar 7', bonusPoints: 7500 }, 95, promo('Mar 7')],
  [{ variant: 'prospect', subscriptionPrice: '$95.00 USD' }, 95, /Total Due Today\$95\.00 USD.*for \$95\.00 USD\/year/],
  [{ variant: 'confirmation', isCorvia: true }, 95, /^Thanks for Your Purchase.*charged \$95\.00 USD and/],
  [{ variant: 'confirmation', isCorvia: true }, null, `Thanks for Your Purchase${perks}`],
  [{ variant: 'confirmation' }, 95, `Exclusive Corvia Savings${perks}`],
  [{ variant: 'subscriber', qualifiedPointsFormatted: '1,500' }, 95, /^Earn at least 1,500/],
  [{ variant: 'subscriber' }, 95, ''],
])('%j, at a price of %p, says %j', async (props, amount, expected) => {
  // Has to come before rendering, so that the card finds the amount in the cache. With null the
  // confirmation names no charge.
  queryClient.setQueryData([QueryKeys.GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT], amount);
  await show(<CorviaSummaryCard {...props} />);
  expect(screen.getByTestId(/corvia-(summary-)?card$/)).toHaveTextContent(expected);
});

test.each([
  ['Save $5 now', 'Save $5 now'],
  ['Save $5, yes $5, today', 'Save $5, yes $5, today'],
  ['You save', 'You save $5'],
])('the savings in "%s" read "%s"', async (sentence, expected) => {
  // Ignores key and values, so the third sentence can lack the amount, which the line then adds at
  // the end.
  const t: Translate = () => sentence;
  await show(
    <LocaleContext value={{ t }}>
      <CorviaSummarySavingsLine savingsAmount="$5" variant="subscriber" />
    </LocaleContext>,
  );
  expect(screen.getByTestId('booking-screen-corvia-summary-card-savings-line')).toHaveTextContent(expected);
});
