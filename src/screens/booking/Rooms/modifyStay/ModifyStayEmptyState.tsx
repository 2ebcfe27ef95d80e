import { useNavigation } from '@react-navigation/native';

import { createModifyStayLinkClickEvent, modifyStayAnalyticsUrls } from '@/analytics/events/modifyStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useCancelModifyReservation } from '@/screens/stays/shared/useCancelModifyReservation';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';

const TEXTS = 'book.roomsAndRates.emptyState.modifyStay';

/** No room is free for the new dates: the guest chooses others, or keeps the stay as it is. */
export function ModifyStayEmptyState() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const propertyName = useAppSelector(selectSelectedProperty)?.hotelName;
  const { cancelModifyReservation } = useCancelModifyReservation();
  const title = t(`${TEXTS}.title`);

  const report = (linkText: string, url: keyof typeof modifyStayAnalyticsUrls) =>
    dispatchEvent(
      createModifyStayLinkClickEvent({
        headerText: propertyName || title,
        linkText,
        linkUrl: modifyStayAnalyticsUrls[url],
        componentDescription: 'Modify Stays/No Availability',
      }),
    );
  const chooseDates = () => {
    report('Choose Different Dates', 'chooseDifferentDates');
    navigation.navigate(Screens.PricingCalendar, { fromModifyReservation: true });
  };
  const cancel = () => {
    report('Cancel Changes', 'cancelChanges');
    cancelModifyReservation();
  };
  return (
    <TroubleMessage
      description={t(`${TEXTS}.description`)}
      remedy={{
        disableDoubleTap: true,
        label: t(`${TEXTS}.chooseDifferentDates`),
        onPress: chooseDates,
        testID: RoomsAndRatesIds.modifyStayChooseDifferentDates,
        variant: 'secondary',
      }}
      testID={RoomsAndRatesIds.modifyStayEmptyState}
      title={title}
      wayOut={{
        accessibilityHint: t('stays.modifyStay.cancelChangesAccessibilityHint'),
        accessibilityLabel: t('stays.modifyStay.cancelChangesAccessibilityLabel'),
        label: t('stays.modifyStay.cancelChanges'),
        onPress: cancel,
        testID: RoomsAndRatesIds.modifyStayCancelChanges,
      }}
    />
  );
}
