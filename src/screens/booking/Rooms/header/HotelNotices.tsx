import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZRParticipationNotice } from '@/components/ZRParticipationNotice/ZRParticipationNotice';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';

import { PropertyFeeBanner } from './PropertyFeeBanner';

/** What the guest should know of the hotel before choosing a room. */
export function HotelNotices({ resortFee }: { resortFee?: string }) {
  const brand = useAppSelector(selectSelectedProperty)?.brand ?? '';
  const isZRParticipant = useIsZRParticipant(brand);
  if (isZRParticipant && !resortFee) return null;
  return (
    <View style={styles.notices}>
      {!isZRParticipant && <ZRParticipationNotice brandCode={brand} tone="subtle" />}
      <PropertyFeeBanner message={resortFee} />
    </View>
  );
}

const styles = StyleSheet.create({ notices: { gap: theme.spacing.md, paddingBottom: theme.spacing.md } });
