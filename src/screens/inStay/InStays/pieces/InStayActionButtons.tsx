import { StyleSheet, View } from 'react-native';

import {
  createInStayButtonClickEvent,
  createInStayIconClickEvent,
  inStayAnalyticsUrls,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { getHotelNumber } from '@/booking/property/getHotelNumber';
import { useOpenPlace } from '@/booking/property/useOpenPlace';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { openUrl } from '@/platform/links/links';
import { staysAnalyticsUrls } from '@/screens/stays/shared/events/staysEvents';

import { ActionButton } from './ActionButton';

interface InStayActionButtonsProps {
  phone?: string;
  countryCode?: string;
  latitude?: string | number;
  longitude?: string | number;
  hotelName?: string;
  showSMSButton?: boolean;
  onSharePress?: () => void;
  /** Missing until the hotel can be written to. */
  onMessagePropertyPress?: () => void;
  testID?: string;
}

const isNumber = (degrees: string | number | undefined): boolean =>
  Boolean(degrees) && !Number.isNaN(Number.parseFloat(String(degrees)));

/** Ways to reach the hotel, and to tell others of it. */
export function InStayActionButtons({ hotelName = '', showSMSButton = true, ...props }: InStayActionButtonsProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openMapWithFallback } = useOpenPlace();
  const { phone = '', countryCode, latitude, longitude, testID } = props;

  const report = (buttonText: string, buttonUrl: string, icon?: string) => {
    dispatchEvent(createInStayButtonClickEvent({ headerText: hotelName || undefined, buttonText, buttonUrl }));
    if (icon) dispatchEvent(createInStayIconClickEvent(icon));
  };
  const call = () => {
    report('Call Property', staysAnalyticsUrls.callHotel);
    void getHotelNumber(phone, countryCode)
      .then((number) => openUrl(`tel:${number}`))
      .catch(() => undefined);
  };
  const write = () => {
    report('Message Property', staysAnalyticsUrls.messageHotel, 'Message');
    props.onMessagePropertyPress?.();
  };
  const showWay = () => {
    report('Get Directions', inStayAnalyticsUrls.getDirections, 'Location');
    void openMapWithFallback({ lat: latitude ?? '', lng: longitude ?? '', label: hotelName });
  };
  const share = () => {
    report('Share Stay', inStayAnalyticsUrls.shareStay, 'Share');
    props.onSharePress?.();
  };
  const describe = (name: string, label: string) => ({
    accessibilityLabel: t(`stays.inStays.actions.${label}`),
    testID: testID && `${testID}-${name}`,
  });

  return (
    <View style={styles.row} testID={testID}>
      <ActionButton
        {...describe('phone', 'callProperty')}
        disabled={!phone}
        icon={{ name: 'phone', strokeWidth: 1.1 }}
        onPress={call}
      />
      {showSMSButton && (
        <ActionButton
          {...describe('chat', 'messageProperty')}
          disabled={!props.onMessagePropertyPress}
          icon={{ name: 'chat' }}
          onPress={write}
        />
      )}
      <ActionButton
        {...describe('location', 'getDirections')}
        disabled={!isNumber(latitude) || !isNumber(longitude)}
        icon={{ name: 'locationPin', width: 16, height: 21 }}
        onPress={showWay}
      />
      <ActionButton
        {...describe('share', 'shareStay')}
        icon={{ name: 'share', width: 21, height: 21 }}
        onPress={share}
      />
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md, justifyContent: 'center', padding: spacing.md },
});
