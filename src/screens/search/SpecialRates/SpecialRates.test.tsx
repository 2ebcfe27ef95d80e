/*
 * Tests the choice of a special rate in its two places: the screen, which writes the rate of the
 * hotel search, and the bottom sheet, which writes the pricing calendar's. Both work on the app's
 * one store, so each test begins by discarding the booking changes before it. Within a test the
 * steps build on one another and can't change places.
 */
import { renderComponent } from '../../../../jest/renderComponent';

import { NavigationContainer } from '@react-navigation/native';
import { fireEventAsync, screen } from '@testing-library/react-native';

import {
  applyProfileSpecialRate,
  discardBookingModificationState,
  setCoupon,
  setPricingCalendarSpecialRateType,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { SpecialRatesBottomSheet } from '@/screens/search/shared/rateChoice/SpecialRatesBottomSheet';
import { SpecialRatesIds as ids } from '@/screens/search/shared/rateChoice/SpecialRatesIds';
import { SpecialRatesScreen } from './SpecialRatesScreen';

// Draws what a sheet holds: opening and closing are the library's own.
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual<object>('@gorhom/bottom-sheet/mock'));

const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const findCorporateField = () => screen.getByPlaceholderText('Enter 10 digit code');
/**
 * The order is type, label, code, as the expectations below list them.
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
  store.dispatch(applyProfileSpecialRate('1000037915'));
  await openScreen();
  expect(findCorporateField()).toHaveDisplayValue('1000037915');
  await press(ids.radioButton('senior'));
  // The choice of "senior" is only a draft so far: the store still has the corporate rate.
  expect(readRate()).toEqual(['corporate-code', 'Corporate Code', '1000037915']);
  await press(ids.radioButton('group-code'));
  // The stored corporate code isn't offered as a group code, so the field is empty and there is
  // nothing to apply.
  expect(screen.getByTestId(ids.applyButton)).toBeDisabled();
  await press(ids.radioButton('corporate-code'));
  expect(findCorporateField()).toHaveDisplayValue('1000037915');

  // Only the digits stay: "10-00 04x" becomes "100004", six digits where ten are needed.
  await fireEventAsync.changeText(findCorporateField(), '10-00 04x');
  expect(findCorporateField()).toHaveDisplayValue('100004');
  expect(screen.getByText('Enter a 10-digit corporate code')).toBeOnTheScreen();
  expect(screen.getByTestId(ids.applyButton)).toBeDisabled();
  await fireEventAsync.changeText(findCorporateField(), '1000047607');
  await press(ids.applyButton);
  expect(readRate()).toEqual(['corporate-code', 'Corporate Code', '1000047607']);
  await press(ids.radioButton('group-code')); // for which no company's code counts
  expect(screen.getByTestId(ids.applyButton)).toBeDisabled();

  await press(ids.radioButton('veteran/military'));
  await press(ids.applyButton);
  // A rate without a code empties the coupon, so the corporate code before it is gone.
  expect(readRate()).toEqual(['veteran/military', 'Veteran/Military', '']);
});

test('the sheet begins with what is stored, and asks for a missing group code', async () => {
  // The calendar's type has a field of its own, apart from the search's specialRateType, which
  // stays "standard" to the end of this test.
  store.dispatch(setPricingCalendarSpecialRateType('senior'));
  store.dispatch(setCoupon('1000037915')); // the search's
  const onClose = jest.fn();
  const sheet = await renderComponent(<SpecialRatesBottomSheet mustReset onClose={onClose} />);
  await press(ids.radioButton('group-code'));
  await press(ids.applyButton);
  // The sheet's button can be pressed without a code, unlike the screen's. It answers with a toast
  // and stays open.
  expect(store.getState().toast.toast).toMatchObject({ message: 'Group code is required', scope: 'bottomSheet' });
  expect(onClose).not.toHaveBeenCalled();

  // When mustReset goes from false to true, the sheet drops the unsaved group code choice and
  // begins again with the stored "senior".
  await sheet.rerenderAsync(<SpecialRatesBottomSheet mustReset={false} onClose={onClose} />);
  await sheet.rerenderAsync(<SpecialRatesBottomSheet mustReset onClose={onClose} />);
  expect(screen.getByTestId(ids.radioButton('senior'))).toBeSelected();
  await press(ids.applyButton);
  const { pricingCalendarSpecialRateType, coupon, specialRateType } = store.getState().booking;
  expect([pricingCalendarSpecialRateType, coupon, specialRateType]).toEqual(['senior', '1000037915', 'standard']);
  // The one call comes from the second press of Apply; the refused first press made none.
  expect(onClose).toHaveBeenCalledTimes(1);
});
