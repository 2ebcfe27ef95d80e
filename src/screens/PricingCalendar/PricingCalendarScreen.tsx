/*
 * Composes the calendar with prices out of the parts it shares with the plain calendar.
 * usePricingCalendar owns the selection, the prices and the rules for pressing days; this screen
 * spreads them over header, days and footer. What each day needs travels by PricesContext, because
 * the calendar creates the days itself from dayComponent. Special rates open in a sheet above it
 * all, and the sheet's open state also holds back the tooltip for the minimum stay.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useSafeIsFocused } from '@/app/navigation/useSafeIsFocused';
import { useToday } from '@/booking/dates/useCalendarDay';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { StickyFooter } from '@/components/StickyFooter/StickyFooter';
import { theme } from '@/components/theme/theme';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';
import { Apply } from '@/screens/Calendar/shared/Apply';
import { Calendar } from '@/screens/Calendar/shared/Calendar';
import { CalendarIds } from '@/screens/Calendar/shared/CalendarIds';
import { Header } from '@/screens/Calendar/shared/Header';
import { monthSizes } from '@/screens/Calendar/shared/layout';
import type { CalendarHandle } from '@/screens/Calendar/shared/useMonthScroll';
import { Week } from '@/screens/Calendar/shared/Week';
import { SpecialRatesBottomSheet } from '@/screens/SpecialRates/shared/SpecialRatesBottomSheet';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { PricesContext } from './PricesContext';
import { PricesNotice } from './PricesNotice';
import { PricingCalendarDay } from './PricingCalendarDay';
import { SubHeader } from './SubHeader';
import { useCalendarFooterAnimation } from './useCalendarFooterAnimation';
import { useMinimumStayTooltip } from './useMinimumStayTooltip';
import { usePricingCalendar } from './usePricingCalendar';
import { usePricingCalendarEvents } from './usePricingCalendarEvents';
import { useSpecialRates } from './useSpecialRates';

/** The dates of a stay in one hotel, chosen by the price of each night. */
export function PricingCalendarScreen() {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const today = useToday();
  // Gives the footer's animation access to scrollToMonth, the one thing the calendar's handle
  // offers.
  const list = useRef<CalendarHandle>(null);
  // Shared through the context, so that a day can attach its view and the tooltip has something to
  // point at.
  const checkInRef = useRef<View>(null);
  const calendar = usePricingCalendar();
  const { availability, currencyCode, checkIn, checkOut, priceDisplayType } = calendar;
  const { bottomSheetRef, isOpen, open, close } = useSpecialRates();
  const { reportSpecialRates } = usePricingCalendarEvents();
  // An open sheet doesn't take the focus from the screen, so it has to be asked for separately.
  const isInFront = useSafeIsFocused() && !isOpen;
  // The hook must run on each render, so the condition lies in its argument: 0 nights stands for
  // no tooltip to show.
  useMinimumStayTooltip(isInFront ? calendar.minimumStay : 0, checkInRef);
  const footerStyle = useCalendarFooterAnimation(checkIn, checkOut, list);

  const openSpecialRates = () => {
    reportSpecialRates();
    open();
  };

  // The footer lies over the list instead of below it, which is why the calendar gets a
  // bottomInset: the last weeks can be scrolled clear of it. The footer stays mounted without a
  // check-out so that it can be animated, and is hidden from screen readers until then. A total
  // for the stay is passed on only for the display type CMA; otherwise the footer has just the
  // lowest price.
  return (
    <View style={styles.screen}>
      <Header endDate={checkOut} language={language} startDate={checkIn} />
      <View style={styles.content}>
        <SubHeader hideSubtitle={!calendar.hasMinimumStays} onAddSpecialRates={openSpecialRates} />
        {calendar.hasFailed && <PricesNotice onRetry={calendar.retry} />}
        <Week dayNamesShort={DateUtils.getLocalizedNames(language).dayNamesShort} />
        <PricesContext value={{ availability, currencyCode, today, t, checkInRef }}>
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
        <Animated.View aria-hidden={!checkOut} style={[styles.footer, footerStyle]}>
          <StickyFooter
            actionButton={<Apply days={calendar.nights} isPricingCalendar onPress={calendar.apply} />}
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
 * The footer is pinned to the bottom of content, not of the screen. As content hides its overflow,
 * whatever moves past its edge is cut off and can't cover the header.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  content: { flex: 1, overflow: 'hidden' },
  footer: { bottom: 0, left: 0, position: 'absolute', right: 0, zIndex: 10 },
});
