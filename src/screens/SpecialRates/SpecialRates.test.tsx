/*
 * Follows the special rates screen from its radio buttons and code field to the booking slice. The
 * test alternates between what the screen displays and what the store holds, since the two may
 * differ until Apply is pressed.
 */
import { renderComponent } from '../../../jest/renderComponent';

import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { fireEventAsync, screen } from '@testing-library/react-native';

import {
  applyProfileSpecialRate,
  discardBookingModificationState,
  setCoupon,
  setPricingCalendarSpecialRateType,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { SpecialRatesBottomSheet } from './shared/SpecialRatesBottomSheet';
import { SpecialRatesIds as ids } from './shared/SpecialRatesIds';
import { SpecialRatesScreen } from './SpecialRatesScreen';

// Draws what a sheet holds: opening and closing are the library's own.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
}));

const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const type = (id: string, text: string) => fireEventAsync.changeText(screen.getByTestId(id), text);
/**
 * Gives the type, the label and the code, in that order.
 */
const readRate = () => {
  const { specialRate, specialRateType, coupon } = store.getState().booking;
  return [specialRateType, specialRate, coupon];
};

beforeEach(() => store.dispatch(discardBookingModificationState()));
const openScreen = () =>
  renderComponent(
    <NavigationContainer>
      <SpecialRatesScreen />
    </NavigationContainer>,
  );

test('a code is only kept with Apply, and only when it is complete', async () => {
  // Starts with a corporate code in the store, which the screen must show when it opens.
  store.dispatch(applyProfileSpecialRate('1000037915'));
  await openScreen();
  expect(screen.getByTestId(ids.corporateCodeTextField)).toHaveDisplayValue('1000037915');
  // Choosing another rate leaves the store alone until Apply.
  await press(ids.radioButton('senior'));
  expect(readRate()).toEqual(['corporate-code', 'Corporate Code', '1000037915']);
  // A group code is chosen but none is typed, so there is nothing complete to apply.
  await press(ids.radioButton('group-code'));
  expect(screen.getByTestId(ids.applyButton)).toBeDisabled();
  // The code shown before is still there after a detour through other rates.
  await press(ids.radioButton('corporate-code'));
  expect(screen.getByTestId(ids.corporateCodeTextField)).toHaveDisplayValue('1000037915');

  // Everything but digits falls away, which leaves 100004: six digits of the ten needed, hence the
  // message and the disabled button.
  await type(ids.corporateCodeTextField, '10-00 04x');
  expect(screen.getByTestId(ids.corporateCodeTextField)).toHaveDisplayValue('100004');
  expect(screen.getByText('Enter a 10-digit corporate code')).toBeOnTheScreen();
  expect(screen.getByTestId(ids.applyButton)).toBeDisabled();
  await type(ids.corporateCodeTextField, '1000047607');
  await press(ids.applyButton);
  expect(readRate()).toEqual(['corporate-code', 'Corporate Code', '1000047607']);

  // This rate needs no code, so it can be applied at once, and the corporate code must not stay
  // behind.
  await press(ids.radioButton('veteran/military'));
  await press(ids.applyButton);
  expect(readRate()).toEqual(['veteran/military', 'Veteran/Military', '']);
});
