import { NavigationContainer } from '@react-navigation/native';

import type { PriceDisplayType } from '@/booking/rates/priceDisplay';
import { getRedemptionTypeRate } from '@/booking/rates/redemption';
import { getRateFigures } from '@/screens/booking/Rooms/rateCard/getRateFigures';
import { PointsCashRateGroup } from '@/screens/booking/Rooms/rateCard/PointsCashRateGroup';
import { RatesItem, type RatesItemProps } from '@/screens/booking/Rooms/rateCard/RatesItem';
import type { OfferedStay, RateWithPlan, SelectedRoom } from '@/store/types/selection';

import { State } from '../State';

const room = { roomTypeCode: 'NK1', roomName: 'Standard Room, 1 King Bed' } as SelectedRoom;

const createRate = (ratePlanName: string, figures: Partial<RateWithPlan>) =>
  ({
    currencyCode: 'USD',
    totalAmountAfterTax: 420,
    ratePlanCode: ratePlanName,
    ratePlan: { ratePlanName },
    ...figures,
  }) as RateWithPlan;

const flexible = createRate('Best Available Rate, Flexible', {
  averageAmountToDisplay: 129.99,
  totalAmountToDisplay: 389.97,
});
const member = createRate('Zandoro Rewards Member Rate, Flexible', { averageAmountToDisplay: 116.99 });
const yen = { averageAmountToDisplay: 245_600, totalAmountToDisplay: 7_368_000, currencyCode: 'JPY' };
const points = createRate('Free Nights, Flexible', { redemptionType: '30', redemptionQuantity: 15_000 });
const both = createRate('Zandoro Rewards Tessaro, Flexible', {
  redemptionType: '29',
  redemptionQuantity: 7500,
  averageAmountToDisplay: 45.5,
  totalAmountToDisplay: 136.5,
});

const shared = {
  room,
  roomName: room.roomName,
  getRedemptionTypeRate,
  priceDisplayType: 'default' as PriceDisplayType,
  isAuthenticated: false,
  isZandoroRewardsCorvia: false,
  stay: {} as OfferedStay,
};

const states: [name: string, rate: RateWithPlan, props?: Partial<RatesItemProps>][] = [
  ['Money', flexible],
  ['Members', member, { isMemberRate: true }],
  ['Subscribers', member, { isCorviaRate: true, isAuthenticated: true }],
  ['Fees included', flexible, { priceDisplayType: 'TPD' }],
  ['Nine rooms in yen', createRate('Advance Purchase Rate, Non-Refundable', yen), { priceDisplayType: 'CMA' }],
  ['Points', points],
  ['Hold without payment', flexible, { isInstantHold: true }],
  ['No price', createRate('Park & Stay, Flexible', {})],
];

/** What the rates of a room look like in the list of rooms. */
export function Rates() {
  return (
    <NavigationContainer documentTitle={{ enabled: false }}>
      {states.map(([name, rate, props]) => (
        <State key={name} name={name}>
          <RatesItem
            {...shared}
            {...getRateFigures(rate)}
            isAppExclusiveRate={false}
            isCorviaRate={false}
            isMemberRate={false}
            {...props}
          />
        </State>
      ))}
      <State name="Points and money">
        <PointsCashRateGroup
          {...shared}
          isMemberRate={() => false}
          onRatePress={() => undefined}
          rates={[both, { ...both, ratePlanCode: 'Light' }]}
        />
      </State>
    </NavigationContainer>
  );
}
