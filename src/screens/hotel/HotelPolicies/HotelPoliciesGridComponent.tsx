import { StyleSheet, View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { DateUtils } from '@/content/dates/DateUtils';

import { PolicySection, policyText } from './PolicySection';

interface HotelPoliciesGridComponentProps {
  title: string;
  hotelPoliciesLabels: { checkIn: string; checkOut: string };
  /** "1500". */
  checkInTime: string;
  checkOutTime: string;
  testID: string;
}

/** Nothing for a time that can't be read. */
function writeTime(text: string): string {
  if (!/^\d{4}$/.test(text)) return '';
  const time = DateUtils.fromFormat(text, 'HHmm');
  return Number.isNaN(time.getTime()) ? '' : DateUtils.formatTime(time);
}

export const HotelPoliciesGridComponent = ({
  hotelPoliciesLabels: { checkIn, checkOut },
  checkInTime,
  checkOutTime,
  ...section
}: HotelPoliciesGridComponentProps) => (
  <PolicySection {...section}>
    <HotelPoliciesGridRow checkInTime={writeTime(checkInTime)} rowTitle={checkIn} />
    <HotelPoliciesGridRow checkInTime={writeTime(checkOutTime)} rowTitle={checkOut} />
  </PolicySection>
);

/** The time may be that of leaving, too. */
const HotelPoliciesGridRow = ({ rowTitle, checkInTime }: { rowTitle: string; checkInTime: string }) => (
  <View accessible style={styles.row}>
    <ZANDText style={[policyText, styles.label]}>{rowTitle}</ZANDText>
    <ZANDText style={[policyText, styles.value]}>{checkInTime}</ZANDText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { width: '35%' },
  value: { width: '52%' },
});
