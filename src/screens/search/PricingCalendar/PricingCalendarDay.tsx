/*
 * Draws one day of the pricing calendar as a button with its number, its frames and a price or a
 * cross. Date, state and marking come in as props, the night's status and price from
 * PricesContext; together they make up the DayLook that decides container styles and frames. The
 * memo compares props only, so a day is drawn again when its own props change or when the context
 * has a new value.
 */
import { memo, useContext } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { DateUtils } from '@/content/dates/DateUtils';
import { keyGrid } from '@/platform/keyGrid/keyGrid';
import { CalendarIds } from '@/screens/search/shared/calendar/CalendarIds';
import type { DayProps } from '@/screens/search/shared/calendar/Day';

import { type DayLook, frameStyles, getContainerStyles, getDayFrames } from './dayFrames';
import { DayPrice, writeNightPrice } from './DayPrice';
import { PricesContext } from './PricesContext';

const CROSS_SIZE = 24;
const { color, typography } = theme;

/** A day with the price of its night, or a cross when the night can't be booked. */
export const PricingCalendarDay = memo(function PricingCalendarDay(props: DayProps) {
  const { date, state, marking, language, isTabStop, onPress, testID } = props;
  const { availability, currencyCode, today, t, checkInRef } = useContext(PricesContext);
  // A day that isn't in the map has no status at all, which differs from 'Unknown': when disabled,
  // it still gets the cross and is read out as unavailable. A price of 0 means that none is shown.
  const { status, price = 0 } = availability[date.dateString] ?? {};
  const look: DayLook = {
    isToday: date.dateString === today,
    isSelected: Boolean(marking),
    isStart: Boolean(marking?.startingDay),
    isEnd: Boolean(marking?.endingDay),
    isMinStay: status === 'MinStay',
    isDisabled: state === 'disabled',
  };
  const isEdge = look.isStart || look.isEnd;
  // Nights covered by the minimum stay can't be pressed, but the check-in itself can. With two
  // nights required from May 8, May 9 is locked and May 8 still answers a press.
  const isRequiredNight = Boolean(marking?.isMinLOSHighlight) && !look.isStart;
  const isPressable = !look.isDisabled && !isRequiredNight;
  const textColor = isEdge ? color.foreground.default.primaryInverted : color.foreground.default.primary;

  // The order decides. A disabled day with an unknown price is read by its date alone, as nothing
  // says that it is sold out. A minimum stay comes before the price, so such a day is read without
  // its price even where one is drawn.
  const describe = (): string => {
    const day = DateUtils.formatForAccessibility(date.dateString, language);
    if (look.isDisabled && status === 'Unknown') return day;
    if (look.isDisabled) return t('book.pricingCalendar.unavailableDateAccessibility', { formattedDate: day });
    if (look.isMinStay) return `${day}, ${t('book.pricingCalendar.minimumStayAccessibility')}`;
    return price > 0 ? `${day}, ${writeNightPrice({ price, currencyCode })}` : day;
  };

  // Only the check-in day takes the shared ref, so it leads to one view at most. A selected day
  // also changes its test id, so a lookup by id has to know whether the day is selected.
  return (
    <Pressable
      {...keyGrid.getCellProps({ isTabStop, isSelected: look.isSelected })}
      accessibilityLabel={describe()}
      accessibilityRole="button"
      accessibilityState={{ selected: look.isSelected, disabled: !isPressable }}
      disabled={!isPressable}
      onPress={() => onPress(date.dateString)}
      ref={look.isStart ? checkInRef : undefined}
      style={[styles.day, getContainerStyles(look)]}
      testID={look.isSelected ? `${testID}-selected` : testID}
    >
      {state === 'today' && !look.isSelected && !look.isMinStay && <View style={frameStyles.today} />}
      {getDayFrames(look).map((frame) => (
        <View key={frame} style={frameStyles[frame]} testID={CalendarIds[frame]} />
      ))}
      <Text
        allowFontScaling={false}
        style={[styles.number, { color: textColor }, look.isDisabled && !look.isSelected && styles.disabled]}
      >
        {date.day}
      </Text>
      {look.isDisabled && status !== 'Unknown' && (
        <View testID={CalendarIds.pricingCalendarDayDisabledIcon}>
          <ZANDIcons
            height={CROSS_SIZE}
            icon="closeAlt"
            stroke={look.isSelected ? textColor : color.foreground.default.disabled}
            width={CROSS_SIZE}
          />
        </View>
      )}
      {!look.isDisabled && price > 0 && (
        <DayPrice
          color={look.isSelected ? textColor : color.foreground.default.secondary}
          currencyCode={currencyCode}
          price={price}
        />
      )}
    </Pressable>
  );
});

/**
 * The disabled colour comes after the inline one in the list and so replaces it, except on a
 * selected day, which keeps the colour chosen for it.
 */
const styles = StyleSheet.create({
  day: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  number: { ...typography.fonts.regular.normal, fontSize: typography.fontSizes.base, lineHeight: 16 },
  disabled: { color: color.foreground.default.disabled },
});
