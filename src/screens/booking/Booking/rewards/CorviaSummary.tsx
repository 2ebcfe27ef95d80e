import { StyleSheet, View } from 'react-native';

import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { CardNotice } from '@/components/Card/CardNotice';
import { theme } from '@/components/theme/theme';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty, selectSelectedRate } from '@/store/slices/bookingSlice';

import { CorviaSummaryCard } from '../../shared/corvia/CorviaSummaryCard';
import { useCorviaConditions } from './useCorviaConditions';
import { useCorviaSummaryCard } from './useCorviaSummaryCard';

interface CorviaSummaryProps {
  isSignedIn: boolean;
  /** Missing until the member's profile has come. */
  isZandoroRewardsCorvia?: boolean;
}

/** What a rate of the subscription brings, and what keeps it from being booked. */
export const CorviaSummary = (props: CorviaSummaryProps) => (
  <>
    <MemberSummary {...props} />
    <Trouble />
  </>
);

function Trouble() {
  const { t } = useLocale();
  const { trouble, retry } = useCorviaConditions();
  if (!trouble) return null;
  return (
    <View style={styles.card}>
      <CardNotice message={t(`book.booking.corviaSummaryCard.${trouble}`)} onRetry={retry} />
    </View>
  );
}

/** For members who have chosen a rate of the subscription, at hotels of the programme. */
function MemberSummary({ isSignedIn, isZandoroRewardsCorvia: isSubscriber }: CorviaSummaryProps) {
  const isParticipant = useIsZRParticipant(useAppSelector(selectSelectedProperty)?.brand);
  const isCorvia = isCorviaRate(useAppSelector(selectSelectedRate)?.ratePlanCode);
  if (!isSignedIn || isSubscriber === undefined || !isParticipant || !isCorvia) return null;
  return <Summary isSubscriber={isSubscriber} />;
}

/** A subscriber to whom the rate brings nothing sees no card. */
function Summary({ isSubscriber }: { isSubscriber: boolean }) {
  const summary = useCorviaSummaryCard();
  if (isSubscriber && !summary.savingsAmount && !summary.qualifiedPointsFormatted) return null;
  return (
    <View style={styles.card}>
      <CorviaSummaryCard {...summary} variant={isSubscriber ? 'subscriber' : 'prospect'} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: theme.spacing.md } });
