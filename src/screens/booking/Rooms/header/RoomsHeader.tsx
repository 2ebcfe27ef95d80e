import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { isValid } from 'date-fns/isValid';

import { createRoomsAndRatesLinkClickEvent } from '@/analytics/events/roomsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { GlobalHeader } from '@/components/GlobalHeader/GlobalHeader';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import { screenOptions } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import {
  beginRoomsSearchEdit,
  selectEndDate,
  selectSelectedProperty,
  selectStartDate,
} from '@/store/slices/bookingSlice';

/** Empty unless both days can be written. */
function writeDates(days: string[], language: string): string {
  const dates = days.map((day) => DateUtils.parseDate(day));
  const format = getDateFormatForLocale(language);
  return dates.every(isValid) ? dates.map((date) => DateUtils.formatDate(date, format, language)).join(' - ') : '';
}

/** Names the hotel and the dates, and leads to the form where the search is changed. */
export function RoomsHeader() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const isChangingStay = useRoute<RouteProp<RouteParams, typeof Screens.Rooms>>().params?.fromModifyStay;
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  const { handleSafePress } = useSafePressHandler();
  const language = useAppSelector(selectLanguage);
  const hotelName = useAppSelector(selectSelectedProperty)?.hotelName ?? '';
  const dates = writeDates([useAppSelector(selectStartDate), useAppSelector(selectEndDate)], language);

  const editSearch = () => {
    const linkText = t('book.roomsAndRates.editDates');
    const linkUrl = 'app://rooms_and_rates/rooms';
    dispatchEvent(createRoomsAndRatesLinkClickEvent({ headerText: hotelName, linkText, linkUrl }));
    dispatch(beginRoomsSearchEdit({ propertyDestinationDescription: hotelName }));
    navigation.navigate(Screens.SearchWidget, { isEditMode: true, isChangingStay });
  };
  return (
    <GlobalHeader
      options={screenOptions({
        title: hotelName,
        subtitle: dates,
        headerLeftPreset: 'back',
        headerRightPreset: 'editButton',
        headerRightAction: () => void handleSafePress(editSearch),
      })}
    />
  );
}
