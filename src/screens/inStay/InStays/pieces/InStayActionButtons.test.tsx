import { fireEventAsync, screen } from '@testing-library/react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { openUrl } from '@/platform/links/links';
import { mapUtils } from '@/platform/maps/mapUtils';

import { renderComponent } from '../../../../../jest/renderComponent';
import { InStayActionButtons } from './InStayActionButtons';

jest.mock('@/platform/links/links', () => ({ openUrl: jest.fn(async () => undefined) }));
const openMap = jest.spyOn(mapUtils, 'openMapWithFallback').mockResolvedValue(true);
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();

beforeEach(() => {
  sendEvent.mockClear();
  jest.spyOn(console, 'info').mockImplementation();
});

const press = (name: string) => fireEventAsync.press(screen.getByRole('button', { name }));

test.each([
  ['407-5550100', 'US', 'tel:+14075550100'],
  ['030 5550100', 'DE', 'tel:+49305550100'],
  ['407-5550100', undefined, 'tel:407-5550100'],
])('a guest calls the hotel at %s in %s, and finds the way to it', async (phone, countryCode, dialed) => {
  await renderComponent(
    <InStayActionButtons countryCode={countryCode} hotelName="Pier" latitude="40.7" longitude="-74.0" phone={phone} />,
  );
  await press('Call property');
  expect(openUrl).toHaveBeenLastCalledWith(dialed);
  await press('Get directions to property');
  expect(openMap).toHaveBeenCalledWith({ lat: '40.7', lng: '-74.0', label: 'Pier' });
  const sent = sendEvent.mock.calls.flatMap(([data]) => (data.buttonClick ?? []) as Record<string, unknown>[]);
  expect(sent).toMatchObject([
    { headerText: 'Pier', buttonUrl: 'tel:' },
    { headerText: 'Pier', buttonUrl: 'app://in-stay/directions' },
  ]);
});

test.each([
  [{}, false],
  [{ latitude: '', longitude: '-74.0' }, false],
  [{ latitude: '40.7', longitude: 'west' }, false],
  [{ latitude: 40.7, longitude: -74 }, true],
])(
  'a hotel at %j can be found: %s; one without a number can’t be called, without chat not written to',
  async (place, isFound) => {
    await renderComponent(<InStayActionButtons {...place} showSMSButton={false} />);
    const way = screen.getByRole('button', { name: 'Get directions to property' });
    expect(way.props.accessibilityState).toMatchObject({ disabled: !isFound });
    expect(screen.getByRole('button', { name: 'Call property' })).toBeDisabled();
    expect(screen.queryByRole('button', { name: 'Message property' })).toBeNull();
  },
);
