import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';

import { getRedemptionTypeRate } from '@/booking/rates/redemption';
import type { OfferedStay, RateWithPlan, SelectedRoom } from '@/store/types/selection';

import { readTexts } from '../../../../../jest/readTexts';
import { renderComponent } from '../../../../../jest/renderComponent';
import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';
import { RatesItem, type RatesItemProps } from './RatesItem';

const points = { redemptionType: '30', redemptionQuantity: 15_000 } as const;
const both = { ...points, redemptionType: '29', value: 45.5 } as const;
const corvia = { isCorviaRate: true, isAuthenticated: true };

const renderCard = ({ value, redemptionType, redemptionQuantity, ...props }: Partial<RatesItemProps>) => {
  const figures = { redemptionType, redemptionQuantity, averageAmountToDisplay: value } as Partial<RateWithPlan>;
  return renderComponent(
    <NavigationContainer>
      <RatesItem
        currencyCode="USD"
        getRedemptionTypeRate={getRedemptionTypeRate}
        isAppExclusiveRate={false}
        isAuthenticated={false}
        isCorviaRate={false}
        isMemberRate={false}
        isZandoroRewardsCorvia={false}
        priceDisplayType="default"
        rate={{ ratePlanCode: 'RROD', totalAmountAfterTax: 389.97, ...figures } as RateWithPlan}
        rateName="Flexible"
        redemptionQuantity={redemptionQuantity}
        redemptionType={redemptionType}
        room={{} as SelectedRoom}
        roomName="King"
        stay={{} as OfferedStay}
        totalForStay={389.97}
        value={value}
        {...props}
      />
    </NavigationContainer>,
  );
};

const readCard = () => readTexts({ includeHiddenElements: true });
const getCard = () => screen.getByTestId(RoomsAndRatesIds.rateItem);

test.each<[Partial<RatesItemProps>, texts: string, label: string]>([
  [{ value: 129.99 }, 'Flexible|Total for Stay|$129|99|USD/Night', 'Flexible, $129.99 USD /Night'],
  [{ value: 1234, currencyCode: 'CAD' }, 'Flexible|Total for Stay|1234|00|CAD/Night', 'Flexible, 1234 CAD /Night'],
  [
    { value: 129.99, priceDisplayType: 'TPD' },
    'Flexible|Total for Stay|$389.97 USD|$129|99|USD/Night|Fees included',
    'Flexible, $129.99 USD /Night, Fees included',
  ],
  [
    { ...points, priceDisplayType: 'TPD' },
    'Flexible|Total for Stay|15,000|Points / Night',
    'Flexible, 15,000 Points / Night',
  ],
  [
    { ...both, priceDisplayType: 'CMA' },
    'Flexible|Total for Stay|$389.97 USD|15,000|$45 USD|Taxes & fees included',
    'Flexible, 15,000 Points + $45 USD /Night, Taxes & fees included',
  ],
  [
    { value: 129.99, isInstantHold: true, cardholderEyebrowLeft: 'Cardholder' },
    'Available Today|Instant Hold|Pay at Check-in|$0|00|USD/Today',
    'Instant Hold, Available Today, Pay at Check-in, $0.00 USD/Today',
  ],
])('%j reads %s', async (props, texts, label) => {
  await renderCard(props);
  expect(readCard().join('|')).toBe(texts);
  expect(getCard()).toHaveProp('accessibilityLabel', label);
});

test.each<[Partial<RatesItemProps>, eyebrows: string]>([
  [{ isMemberRate: true }, 'Join for Free, Members Save'],
  [{ isMemberRate: true, isAuthenticated: true }, ''],
  [{ isMemberRate: true, isZRParticipant: false }, ''],
  [{ isCorviaRate: true }, 'Join for Free, Members Save'],
  [corvia, 'Corvia Rate, Upgrade to Corvia'],
  [{ ...corvia, isZandoroRewardsCorvia: true }, "Your Corvia Rate, You're Saving"],
  [{ ...corvia, isAppExclusiveRate: true, isZRParticipant: false }, 'App-Exclusive Rate, Members Save'],
  [{ cardholderEyebrowLeft: 'Cardholder', cardholderEyebrowRight: 'Best rate' }, 'Cardholder, Best rate'],
  [{ ...corvia, cardholderEyebrowRight: 'Best rate' }, 'Corvia Rate, Best rate'],
])('%j is announced with "%s"', async (props, eyebrows) => {
  await renderCard({ value: 129, ...props });
  const own = ['Flexible', 'Total for Stay', '$129', '00', 'USD/Night'];
  expect(
    readCard()
      .filter((text) => !own.includes(text))
      .join(', '),
  ).toBe(eyebrows);
});

test.each<[Partial<RatesItemProps>, figures: string]>([
  [{}, '--|USD/Night'],
  [{ value: 0 }, '--|USD/Night'],
  [{ redemptionType: '30' }, '--|Points / Night'],
  [{ ...both, value: undefined }, '15,000|-- USD'],
])('a rate without a price, %j, shows %s and can’t be chosen', async (props, figures) => {
  const onPress = jest.fn();
  await renderCard({ ...props, onPress });
  expect(readCard().join('|')).toBe(`Flexible|Total for Stay|${figures}`);
  fireEvent.press(getCard());
  expect(onPress).not.toHaveBeenCalled();
});
