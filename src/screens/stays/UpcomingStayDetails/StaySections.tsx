/*
 * Puts together the lower part of the page: contact, map, features, perks, actions, notices and
 * the rows for details. It takes the whole result of the screen's hook and hands each section just
 * the piece it needs, so the sections share one live state and one press function. The place of
 * the offer is settled on the first render and kept.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpenPlace } from '@/booking/property/useOpenPlace';
import { CardNotice } from '@/components/Card/CardNotice';
import { useContentCard } from '@/components/journeyOffers/useContentCard';
import { HotelMapPreview } from '@/components/PropertyMapPreview/HotelMapPreview';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { StayContact } from '../shared/details/StayContact';
import type { StayDetailsData } from '../shared/details/useStayDetails';
import { ExclusiveFeatures } from './ExclusiveFeatures';
import { MemberPerkAlert } from './MemberPerkAlert';
import { ReservationActions } from './ReservationActions';
import { ReservationRows } from './ReservationRows';
import { StayContentCard } from './StayContentCard';
import type { useUpcomingStayDetailsScreen } from './useUpcomingStayDetailsScreen';

/**
 * Tied to the hook's result, because the parent spreads that result in whole.
 */
type StaySectionsProps = ReturnType<typeof useUpcomingStayDetailsScreen>;

/** All that stands below the summary of a stay. */
export function StaySections({ details, live, isInstantHold, press, ...screen }: StaySectionsProps) {
  const { t } = useLocale();
  // The state below takes its start value from the first render only. An offer known by then stays
  // above the actions; one that arrives on a later render finds false and goes to the end.
  const offer = useContentCard('stay-detail');
  // One that comes later stands at the end: it must not push aside what the guest is about to press.
  const [isOfferInTime] = useState(offer !== null);
  // Used in one of two places, never in both; null leaves both empty.
  const card = offer && <StayContentCard offer={offer} />;
  return (
    <>
      <StayContact stay={details} stayType="upcoming" />
      <View style={styles.sections}>
        <StayMapPreview stay={details} />
        <ExclusiveFeatures features={screen.exclusiveFeatures} />
        {screen.memberLevel && <MemberPerkAlert memberLevel={screen.memberLevel} />}
        {isOfferInTime && card}
        <ReservationActions isInstantHold={isInstantHold} live={live} press={press} />
        {live.hasFailed && <CardNotice message={t('stays.upcomingStayDetails.lookupFailed')} onRetry={live.retry} />}
        {live.isCanceled && <CardNotice message={t('stays.cancellationConfirmation.headline')} />}
      </View>
      <ReservationRows live={live} press={press} />
      {!isOfferInTime && card && <View style={styles.sections}>{card}</View>}
    </>
  );
}

/** Leads to the device's own map. */
function StayMapPreview({ stay }: { stay: StayDetailsData }) {
  const { openMapWithFallback } = useOpenPlace();
  const { propertyLatitude: lat, propertyLongitude: lng, propertyName: label } = stay;
  // The map link gets the coordinates as the stay holds them, while the preview needs them as
  // numbers.
  const open = () => void openMapWithFallback({ lat, lng, label });
  return <HotelMapPreview latitude={Number(lat)} longitude={Number(lng)} onPress={open} />;
}

const { spacing } = theme;

const styles = StyleSheet.create({ sections: { gap: spacing.xl, padding: spacing.base } });
