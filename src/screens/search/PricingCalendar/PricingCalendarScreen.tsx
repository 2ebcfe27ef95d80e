/*
 * Draws the screen on which a guest picks a stay by the price of its nights. One hook,
 * usePricingCalendar, supplies prices, marked dates, press handling and the apply action, and the
 * screen hands these on to the calendar, the notice and the footer. What the day cells need beyond
 * the calendar's own props travels through PricesContext. The footer lies over the months, and the
 * same two dates that fill the header also move it in and out.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { useToday } from '@/booking/dates/useCalendarDay';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { StickyFooter } from '@/components/StickyFooter/StickyFooter';
import { theme } from '@/components/theme/theme';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import { Apply } from '@/screens/search/shared/calendar/Apply';
import { Calendar } from '@/screens/search/shared/calendar/Calendar';
import { CalendarIds } from '@/screens/search/shared/calendar/CalendarIds';
import { Header } from '@/screens/search/shared/calendar/Header';
import { monthSizes } from '@/screens/search/shared/calendar/layout';
import type { CalendarHandle } from '@/screens/search/shared/calendar/useMonthScroll';
import { Week } from '@/screens/search/shared/calendar/Week';
import { SpecialRatesBottomSheet } from '@/screens/search/shared/rateChoice/SpecialRatesBottomSheet';
import { useSpecialRatesSheet } from '@/screens/search/shared/rateChoice/useSpecialRatesSheet';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { CalendarNotice } from './CalendarNotice';
import { PricesContext } from './PricesContext';
import { PricingCalendarDay } from './PricingCalendarDay';
import { SubHeader } from './SubHeader';
import { useCalendarFooterAnimation } from './useCalendarFooterAnimation';
import { useMinimumStayTooltip } from './useMinimumStayTooltip';
import { usePricingCalendar } from './usePricingCalendar';
import { usePricingCalendarEvents } from './usePricingCalendarEvents';

/** The dates of a stay in one hotel, chosen by the price of each night. */
export function PricingCalendarScreen() {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  // Shared with the day cells through the context, so that they all compare against the same day.
  const today = useToday();
  // Filled once Calendar has mounted. The screen itself never scrolls with it: the footer hook
  // does, after both dates are known.
  const list = useRef<CalendarHandle>(null);
  // One ref for two users: it goes down to the day cells in the context and straight to the
  // tooltip hook. That way Calendar, which lies between them, needs to know nothing of it.
  const checkInRef = useRef<View>(null);
  const calendar = usePricingCalendar();
  // The footer gets a total only when priceDisplayType is 'CMA'. With any other value it receives
  // undefined for the total and just the lowest price.
  const { dateAvailabilityMap, currencyCode, firstDate, lastDate, priceDisplayType } = calendar;
  const { bottomSheetRef, isOpen, open, close } = useSpecialRatesSheet();
  const { reportSpecialRates } = usePricingCalendarEvents();
  // The focus hook must stay on the left of &&. With !isOpen first, an open sheet would skip the
  // hook, and React needs the same hooks in the same order on each render.
  const isInFront = useSafeIsFocused() && !isOpen;
  // A minimum stay counts here only while nothing covers the calendar. With a minimum of 3 nights
  // the hook gets 3, and 0 as soon as the sheet opens or another screen takes the focus.
  useMinimumStayTooltip(isInFront ? calendar.minLOSActive : 0, checkInRef);
  const footerStyle = useCalendarFooterAnimation(firstDate, lastDate, list);

  const openSpecialRates = () => {
    reportSpecialRates();
    open();
  };

  return (
    <View style={styles.screen}>
      <Header endDate={lastDate} language={language} startDate={firstDate} />
      <View style={styles.content}>
        <SubHeader hideSubtitle={!calendar.hasAnyMinLOS} onAddSpecialRates={openSpecialRates} />
        <CalendarNotice
          hasFailed={calendar.hasFailed}
          isRateMissing={calendar.isRateMissing}
          onRetry={calendar.retry}
        />
        <Week dayNamesShort={DateUtils.getLocalizedNames(language).dayNamesShort} />
        <PricesContext value={{ availability: dateAvailabilityMap, currencyCode, today, t, checkInRef }}>
          <Calendar
            {...calendar.rules}
            bottomInset={FOOTER_SPACE}
            dayComponent={PricingCalendarDay}
            language={language}
            markedDates={calendar.markedDates}
            onDayPress={calendar.pressDay}
            ref={list}
            sizes={monthSizes.pricing}
            testID={CalendarIds.pricingCalendar}
          />
        </PricesContext>
        <Animated.View aria-hidden={!lastDate} style={[styles.footer, footerStyle]}>
          <StickyFooter
            actionButton={<Apply days={calendar.days} isPricingCalendar onPress={calendar.apply} />}
            currencyCode={currencyCode}
            isRateLoading={calendar.isLoading}
            price={calendar.lowestPrice}
            priceDisplayType={priceDisplayType}
            totalForStay={priceDisplayType === 'CMA' ? calendar.totalForStay : undefined}
            variant="defaultWithPrice"
          />
        </Animated.View>
        {/* Below the header: a server that doesn't answer must not keep the guest here. */}
        <FullscreenBlurLoadingOverlay
          indicatorTestID={CalendarIds.loadingIndicator}
          overlayTestID={CalendarIds.blurOverlay}
          visible={calendar.isLoading}
        />
      </View>
      <SpecialRatesBottomSheet mustReset={isOpen} onClose={close} ref={bottomSheetRef} />
    </View>
  );
}

/** The footer covers the end of the last month. */
const FOOTER_SPACE = 160;

/**
 * The footer is positioned absolutely, so it takes no height from the months; bottomInset makes up
 * for that. The hidden overflow of the content cuts off the footer while it is moved below the
 * lower edge.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  content: { flex: 1, overflow: 'hidden' },
  footer: { bottom: 0, left: 0, position: 'absolute', right: 0, zIndex: 10 },
});
