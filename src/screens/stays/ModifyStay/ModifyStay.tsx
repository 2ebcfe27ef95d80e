/*
 * Shows a booked stay with its dates and special rate open to change, and leads on to the rooms.
 * The stay comes in as the caller knows it and gives way to what the lookup returns. Its data are
 * put into the booking slice; the calendar and the rate sheet write the new choice to that same
 * slice, and the values shown here follow it. The footer button opens the rooms once that is
 * possible.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useProfileSpecialRateSync } from '@/booking/criteria/useProfileSpecialRateSync';
import { useLatestStay } from '@/booking/stays/useLatestStay';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { OrderSummaryCard } from '@/screens/booking/shared/orderSummary/OrderSummaryCard';
import { SpecialRatesBottomSheet } from '@/screens/search/shared/rateChoice/SpecialRatesBottomSheet';
import { useSpecialRatesSheet } from '@/screens/search/shared/rateChoice/useSpecialRatesSheet';
import type { Reservation } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import { setPricingCalendarRatePlanCode } from '@/store/slices/bookingSlice';

import { SUMMARY_OVERLAP } from '../shared/details/StayDetailsHero';
import { StaysIds } from '../shared/StaysIds';
import { HotelPicture } from './HotelPicture';
import { MemberServicesCallout } from './MemberServicesCallout';
import { ReservationEditableSection } from './ReservationEditableSection';
import { useModifyStay } from './useModifyStay';
import { useStayChoice } from './useStayChoice';

interface ModifyStayProps {
  reservation: Reservation;
  /** Else the hotel's own. */
  propertyImageUrl?: string;
}

/** The stay as it is booked, and what the rooms to choose from depend on. */
export function ModifyStay({ reservation: known, propertyImageUrl }: ModifyStayProps) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Begins with the stay that was passed in, so the page has something to show before the lookup
  // answers.
  const latest = useLatestStay(known);
  const reservation = latest.stay;
  // Writes the stay's hotel, dates and party over the earlier search, and puts that search back
  // when the guest goes back.
  useStayChoice(reservation);
  useProfileSpecialRateSync('pricingCalendar');
  const { details, card, chosenDates, chosenRate, report, openRooms } = useModifyStay(latest);
  const { bottomSheetRef, isOpen, open, close } = useSpecialRatesSheet();

  // The rate code has to be in the slice before the calendar opens, since the calendar prices its
  // days with it. A stay without one stores null, which clears the code of an earlier visit.
  const editDates = () => {
    report.editDates();
    dispatch(setPricingCalendarRatePlanCode(reservation.rooms.rateCode ?? null));
    navigation.navigate(Screens.PricingCalendar, { fromModifyReservation: true });
  };
  const editSpecialRates = () => {
    report.editSpecialRates();
    open();
  };
  // An empty image address falls through to the hotel's own picture, because || passes over ''.
  // The footer stands outside the scrolled part and so keeps its place. openRooms is undefined
  // until the rooms can be opened, which both disables the button and makes a press do nothing.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} style={styles.scrolled} tabIndex={0}>
        <HotelPicture onPress={report.heroImage} url={propertyImageUrl || details.propertyImageUrl} />
        <View style={styles.sections}>
          <OrderSummaryCard.ModifyStay {...card} />
          <ReservationEditableSection
            editTestID={StaysIds.modifyReservationDatesEdit}
            onEditPress={editDates}
            testID={StaysIds.modifyReservationDates}
            title={t('common.dates')}
            value={chosenDates}
            valueTestID={StaysIds.modifyReservationDatesValue}
          />
          <ReservationEditableSection
            editTestID={StaysIds.modifyReservationRatesEdit}
            onEditPress={editSpecialRates}
            testID={StaysIds.modifyReservationRates}
            title={t('book.specialRates.title')}
            value={chosenRate}
            valueTestID={StaysIds.modifyReservationRatesValue}
          />
          <MemberServicesCallout />
        </View>
      </ScrollView>
      <FormFooter
        accessibilityHint={t('stays.modifyStay.changeReservationAccessibilityHint')}
        accessibilityLabel={t('stays.modifyStay.changeReservationAccessibilityLabel')}
        disabled={!openRooms}
        label={t('stays.modifyStay.changeReservation')}
        onPress={() => openRooms?.()}
        testID={StaysIds.modifyStayChangeReservation}
      />
      <SpecialRatesBottomSheet mustReset={isOpen} onClose={close} ref={bottomSheetRef} />
    </View>
  );
}

const { color, spacing } = theme;

/**
 * The negative margin draws the sections up over the picture by the height of the overlap.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  scrolled: { flex: 1 },
  content: { paddingBottom: spacing.xl },
  sections: { ...formColumn, gap: spacing.base, marginTop: -SUMMARY_OVERLAP, paddingHorizontal: spacing.md },
});
