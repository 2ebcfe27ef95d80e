import { createPropertyOverviewLinkClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { getHotelNumber } from '@/booking/property/getHotelNumber';
import { useOpenPlace } from '@/booking/property/useOpenPlace';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { copyText } from '@/platform/clipboard/clipboard';

export interface PropertyContactOptions {
  hotelName: string;
  phone: string;
  hotelAddressLine: string;
  hotelCity: string;
  hotelState: string;
  hotelPostalCode: string;
  hotelCountryCode: string;
  latitude: number | string;
  longitude: number | string;
  /** Take the place of the events that the buttons send. */
  onPhonePressAnalytics?: () => void;
  onTextPressAnalytics?: () => void;
}

/** What the address and the buttons do. Each press is reported before the guest is asked. */
export function usePropertyContact({ hotelName, phone, latitude, longitude, ...hotel }: PropertyContactOptions) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const { openMap } = useOpenPlace();
  const { showErrorToast } = useToast();
  // Not every country has states or postal codes.
  const region = [hotel.hotelState, hotel.hotelPostalCode].filter(Boolean).join(' ');
  const cityLine = [hotel.hotelCity, region].filter(Boolean).join(', ');
  const fullAddress = [hotel.hotelAddressLine, cityLine].filter(Boolean).join(', ');

  const report = (target: string, linkText: string, component: string) =>
    dispatchEvent(createPropertyOverviewLinkClickDataEvent(null, target, linkText, component));

  const openAddress = () => {
    report(`address: ${fullAddress}`, 'property_address', 'Property Address Number');
    void openMap({ lat: latitude, lng: longitude, label: hotelName });
  };
  const openNumber = async (scheme: 'tel' | 'sms') =>
    openLink(`${scheme}:${await getHotelNumber(phone, hotel.hotelCountryCode)}`);
  const copyAddress = () => copyText(fullAddress).catch(() => showErrorToast(t('common.errorMessage')));

  return {
    cityLine,
    openAddress,
    askAboutAddress: () =>
      showAlert(
        t('book.propertyOverview.addressPressed'),
        t('book.propertyOverview.addressPressedPrompt'),
        [
          { text: t('book.propertyOverview.openInMaps'), onPress: openAddress },
          { text: t('book.propertyOverview.copyAddress'), onPress: () => void copyAddress() },
        ],
        { cancelable: true },
      ),
    askToCall: () => {
      if (hotel.onPhonePressAnalytics) hotel.onPhonePressAnalytics();
      else report(`phone: ${phone}`, 'phone_number', 'Phone Number');
      showAlert(
        t('book.propertyOverview.phonePressed'),
        t('book.propertyOverview.phonePressedPrompt', { hotelName, phone }),
        [
          { text: t('common.yes'), onPress: () => void openNumber('tel') },
          { text: t('common.no'), style: 'cancel' },
        ],
      );
    },
    sendText: () => {
      if (hotel.onTextPressAnalytics) hotel.onTextPressAnalytics();
      else report(`sms: ${phone}`, 'text_number', 'Text Number');
      void openNumber('sms');
    },
  };
}
