import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

export const RewardsCardIds = {
  container: 'rewards-card-container',
  headline: 'rewards-card-headline',
  description: 'rewards-card-description',
  button: 'rewards-card-button',
} as const;

interface RewardsCardProps {
  /** What the rate earns. */
  points: number;
  variant: 'auth' | 'unauth';
  /** Subscribers have a card of their own. */
  isZandoroRewardsCorvia: boolean;
  onSignInPress?: () => void;
}

/** The points that the stay earns. Who isn't signed in is always invited to. */
export function RewardsCard({ points, variant, isZandoroRewardsCorvia, onSignInPress }: RewardsCardProps) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const isSignedIn = variant === 'auth';
  if (isZandoroRewardsCorvia || (isSignedIn && points === 0)) return null;
  const guestTexts = points === 0 ? 'unauthenticated.signInOnly' : 'unauthenticated';
  const texts = `components.rewardsCard.${isSignedIn ? 'authenticated' : guestTexts}`;
  return (
    <View style={styles.card} testID={RewardsCardIds.container}>
      <ZANDText style={styles.headline} testID={RewardsCardIds.headline}>
        {t(`${texts}.headline`, { points: formatPointsString(language, points) })}
      </ZANDText>
      <ZANDText style={styles.description} testID={RewardsCardIds.description}>
        {t(`${texts}.description`)}
      </ZANDText>
      {!isSignedIn && (
        <ZANDButton
          fullWidth={false}
          label={t('common.signIn')}
          onPress={onSignInPress}
          style={styles.button}
          testID={RewardsCardIds.button}
          variant="secondary"
        />
      )}
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.sm,
    marginHorizontal: spacing.md,
    padding: spacing.base,
  },
  headline: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  description: {
    color: color.foreground.default.secondary,
    ...typography.text.note,
    textAlign: 'center',
  },
  button: { marginTop: spacing.sm, width: 145 },
});
