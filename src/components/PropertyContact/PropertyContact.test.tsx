import { NavigationContainer } from '@react-navigation/native';
import { act, fireEventAsync, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { dispatchEvent } from '@/analytics/useAnalytics';
import { showAlert } from '@/platform/alert/showAlert';
import { copyText } from '@/platform/clipboard/clipboard';
import { openUrl } from '@/platform/links/links';

import { readTexts } from '../../../jest/readTexts';
import { renderComponent } from '../../../jest/renderComponent';
import { PropertyContact } from './PropertyContact';

jest.mock('@/analytics/useAnalytics', () => {
  const dispatch = jest.fn();
  return { dispatchEvent: dispatch, useAnalytics: () => ({ dispatchEvent: dispatch }) };
});
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/clipboard/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));
jest.mock('@/platform/links/links', () => ({ openUrl: jest.fn(async () => undefined) }));

const hotel = {
  hotelName: 'Pier House',
  phone: '407-5550142',
  hotelAddressLine: '5 Pier Road',
  hotelCity: 'Orlando',
  hotelState: 'Florida',
  hotelPostalCode: '32801',
  hotelCountryCode: 'US',
  latitude: '28.5',
  longitude: '-81.3',
};
const address = '5 Pier Road, Orlando, Florida 32801';

const show = (props?: Partial<ComponentProps<typeof PropertyContact>>) =>
  renderComponent(
    <NavigationContainer>
      <PropertyContact {...hotel} shouldShowTextButton {...props} />
    </NavigationContainer>,
  );
const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const answer = async (text: string) => {
  const buttons = jest.mocked(showAlert).mock.lastCall?.[2];
  await act(async () => buttons?.find((button) => button.text === text)?.onPress?.());
};
const getEvents = () =>
  jest.mocked(dispatchEvent).mock.calls.map(([event]) => {
    const { linkText, linkUrl } = { ...(event.xdmData?.linkClick as Record<string, string> | undefined) };
    return [linkText, linkUrl?.replace('app://property_overview/', '')];
  });

beforeEach(() => jest.clearAllMocks());

test('a press on the address opens a map; a long one may copy it instead', async () => {
  await show();
  await press('property-contact-address-container');
  expect(openUrl).toHaveBeenCalledWith(expect.stringContaining('/maps/dir/?api=1&destination=28.5%2C-81.3'));
  expect(getEvents()).toEqual([['property_address', `address: ${address}`]]);

  await fireEventAsync(screen.getByTestId('property-contact-address-container'), 'longPress');
  await answer('Copy Address');
  expect(copyText).toHaveBeenCalledWith(address);
  expect(dispatchEvent).toHaveBeenCalledTimes(1);
  await answer('Open in Maps');
  expect(dispatchEvent).toHaveBeenCalledTimes(2);
});

test.each([
  ['hotelState', '5 Pier Road, Orlando, 32801'],
  ['hotelPostalCode', '5 Pier Road, Orlando, Florida'],
  ['hotelAddressLine', 'Orlando, Florida 32801'],
])('without its %s a hotel is at "%s"', async (field, shown) => {
  await show({ [field]: undefined });
  expect(readTexts().join(', ')).toBe(shown);
  await press('property-contact-address-container');
  expect(getEvents()).toEqual([['property_address', `address: ${shown}`]]);
});

test('a call is reported, then asked about; a message opens at once; both reach the hotel from abroad', async () => {
  await show();
  await press('property-overview-screen-phone-button');
  expect(showAlert).toHaveBeenCalledWith(
    'Phone pressed',
    'Would you like to call Pier House at 407-5550142',
    expect.anything(),
  );
  expect(openUrl).not.toHaveBeenCalled();
  await answer('Yes');
  await press('property-overview-screen-text-button');
  expect(jest.mocked(openUrl).mock.calls).toEqual([['tel:+14075550142'], ['sms:+14075550142']]);
  expect(getEvents()).toEqual([
    ['phone_number', 'phone: 407-5550142'],
    ['text_number', 'sms: 407-5550142'],
  ]);
});

test('a guest whose device can neither call nor show a place is told', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(openUrl).mockRejectedValue(new Error('no application'));
  await show();
  await press('property-overview-screen-text-button');
  await press('property-contact-address-container');
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual([
    'Something went wrong',
    'Something went wrong',
  ]);
});

test('a hotel without a number cannot be called, and a screen may report presses in its own way', async () => {
  const onPhonePressAnalytics = jest.fn();
  const view = await show({ phone: '', onPhonePressAnalytics });
  await press('property-overview-screen-phone-button');
  await press('property-overview-screen-text-button');
  expect(showAlert).not.toHaveBeenCalled();
  await view.unmountAsync();
  await show({ onPhonePressAnalytics });
  await press('property-overview-screen-phone-button');
  expect(onPhonePressAnalytics).toHaveBeenCalledTimes(1);
  expect(dispatchEvent).not.toHaveBeenCalled();
});
