import { StyleSheet, View } from 'react-native';

import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { theme } from '@/components/theme/theme';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty, selectSelectedRate } from '@/store/slices/bookingSlice';

import { CorviaSummaryCard } from '../../shared/corvia/CorviaSummaryCard';
import { useCorviaSummaryCard } from './useCorviaSummaryCard';

interface CorviaSummaryProps {
  isSignedIn: boolean;
  /** Missing until the member's profile has come. */
  isZandoroRewardsCorvia?: boolean;
}

/** For members who have chosen a rate of the subscription, at hotels of the programme. */
export function CorviaSummary({ isSignedIn, isZandoroRewardsCorvia: isSubscriber }: CorviaSummaryProps) {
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
