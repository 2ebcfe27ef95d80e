/*
 * Stacks the notices above the rooms: a special rate that can't be had, a brand outside the
 * programme, and the hotel's fee. The selected hotel in the store gives the brand, while the rate
 * and the fee come in as props.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZRParticipationNotice } from '@/components/ZRParticipationNotice/ZRParticipationNotice';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useLocale } from '@/content/useLocale';
import { SearchNotice } from '@/screens/search/shared/notice/SearchNotice';
import { useSpecialRateLabel } from '@/screens/search/shared/rateChoice/useSpecialRateLabel';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';
import type { OfferedStay } from '@/store/types/selection';

import { PropertyFeeBanner } from './PropertyFeeBanner';

interface HotelNoticesProps {
  resortFee?: string;
  /** The search for a special rate that the hotel doesn't have. */
  missingRate?: OfferedStay;
}

/** What the guest should know of the hotel before choosing a room. */
export function HotelNotices({ resortFee, missingRate }: HotelNoticesProps) {
  const brand = useAppSelector(selectSelectedProperty)?.brand ?? '';
  const isZRParticipant = useIsZRParticipant(brand);
  // With nothing to tell, the whole block goes, since an empty one would still take up its bottom
  // padding. A hotel that doesn't participate has a notice at any time, so it never ends here.
  if (isZRParticipant && !resortFee && !missingRate) return null;
  return (
    <View style={styles.notices}>
      {missingRate && <MissingRate {...missingRate} />}
      {!isZRParticipant && <ZRParticipationNotice brandCode={brand} tone="subtle" />}
      <PropertyFeeBanner message={resortFee} />
    </View>
  );
}

/**
 * A component of its own, so that useSpecialRateLabel is called only when there is a search to
 * describe. The search is spread into its props, which is why they have the type OfferedStay.
 */
function MissingRate(search: OfferedStay) {
  const { t } = useLocale();
  const rate = useSpecialRateLabel(search);
  return (
    <View style={styles.missingRate}>
      <SearchNotice message={t('book.pricingCalendar.rateMissing', { rate })} />
    </View>
  );
}

/**
 * The gap separates only the notices that are drawn; PropertyFeeBanner returns null without a text
 * and adds none. The negative margin lets the rate notice reach beyond the sides of the others.
 */
const styles = StyleSheet.create({
  notices: { gap: theme.spacing.md, paddingBottom: theme.spacing.md },
  missingRate: { marginHorizontal: -theme.spacing.sm }, // as wide as the rooms
});
