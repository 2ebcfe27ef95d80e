/*
 * Holds the text of the special requests locally for immediate typing and passes each accepted
 * change on to the guest information in the store with a delay.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppSelector } from '@/store/hooks';
import { selectGuestInformation } from '@/store/slices/bookingSlice';

import { useBookingAnalytics } from './events/useBookingAnalytics';
import { flushGuestFields, storeGuestFieldSoon } from './guest/pendingGuestFields';

const MAX_LENGTH = 250;
/**
 * Counted by line breaks: seven of them make eight lines and pass, an eighth makes nine and is
 * refused.
 */
const MAX_LINES = 8;

/** What the guest would like to find at the hotel. */
export function SpecialRequests() {
  const { t } = useLocale();
  const { dispatchFormFillField } = useBookingAnalytics();
  const stored = useAppSelector(selectGuestInformation)?.specialRequests ?? '';
  // The store gives the starting text alone; later changes of it don't reach the field while it is
  // mounted.
  const [value, setValue] = useState(stored);
  const isReported = useRef(false);
  // The effect returns flushGuestFields as its cleanup, so it runs on unmount and a change still
  // waiting to be stored isn't left behind.
  useEffect(() => flushGuestFields, []);

  const change = (text: string) => {
    // Refusing leaves value as it was, and the controlled input goes back to it.
    if (text.split('\n').length > MAX_LINES) return;
    setValue(text);
    storeGuestFieldSoon('specialRequests', text);
    // Blank text is stored but doesn't count as filling in the field; the first text with a
    // visible character is reported, once per mount.
    if (isReported.current || !text.trim()) return;
    isReported.current = true;
    dispatchFormFillField('Special Request');
  };
  const placeholder = t('book.roomsAndRates.specialRequests.placeholder');
  return (
    <ZANDTextInput
      accessibilityLabel={placeholder}
      containerStyle={styles.field}
      hasOutline={false}
      maxLength={MAX_LENGTH}
      multiline
      onChangeText={change}
      placeholder={placeholder}
      testID={BookingIds.specialRequestsTextField}
      value={value}
    />
  );
}

const styles = StyleSheet.create({ field: { marginBottom: theme.spacing.base } });
