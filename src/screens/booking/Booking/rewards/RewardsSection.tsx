import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZRParticipationNotice } from '@/components/ZRParticipationNotice/ZRParticipationNotice';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectSelectedProperty, selectSelectedRate } from '@/store/slices/bookingSlice';

import { useBookingAnalytics } from '../events/useBookingAnalytics';
import { RewardsCard } from './RewardsCard';

interface RewardsSectionProps {
  isSignedIn: boolean;
  /** Missing until the member's profile has come. */
  isZandoroRewardsCorvia?: boolean;
  signIn: () => void;
}

/** What the stay earns. */
export function RewardsSection({ isSignedIn, isZandoroRewardsCorvia, signIn }: RewardsSectionProps) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { dispatchSignInClick } = useBookingAnalytics();
  const { brand = '' } = useAppSelector(selectSelectedProperty) ?? {};
  const { qualifiedPoints: points = 0 } = useAppSelector(selectSelectedRate) ?? {};
  if (!useIsZRParticipant(brand)) return null;
  const headline = t('components.rewardsCard.unauthenticated.headline', {
    points: formatPointsString(language, points),
  });
  return (
    <RewardsCard
      isZandoroRewardsCorvia={isZandoroRewardsCorvia ?? false}
      onSignInPress={() => {
        dispatchSignInClick(headline);
        signIn();
      }}
      points={points}
      variant={isSignedIn ? 'auth' : 'unauth'}
    />
  );
}

/** Says at the end that the stay earns nothing, where that is so. */
export function NonParticipationNotice() {
  const { brand = '' } = useAppSelector(selectSelectedProperty) ?? {};
  if (useIsZRParticipant(brand)) return null;
  return (
    <View style={styles.notice} testID={BookingIds.nonParticipationNotice}>
      <ZRParticipationNotice brandCode={brand} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { paddingHorizontal: theme.spacing.md } });
