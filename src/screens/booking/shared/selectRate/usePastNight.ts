import { StackActions, useNavigation } from '@react-navigation/native';

import { isNightOver } from '@/booking/dates/sameDayBooking';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';

/** A page that stood open overnight still offers the night that is over. */
export function usePastNight() {
  const { t } = useLocale();
  const navigation = useNavigation();
  return {
    /** True once the guest has been told, and stands before the rooms of today. */
    refusePastNight: (checkIn: string): boolean => {
      if (!isNightOver(checkIn)) return false;
      showAlert(t('book.roomsAndRates.nightOver.title'), t('book.roomsAndRates.nightOver.message'));
      navigation.dispatch(StackActions.popTo(Screens.Rooms, undefined, { merge: true }));
      return true;
    },
  };
}
