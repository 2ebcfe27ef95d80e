import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { GenericCardModel } from '@/content/accountContent';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { HeroBackground } from '../hero/HeroBackground';

const TEXTS = 'account.unauthenticated';
const LEAST_HEIGHT = 310;

export const UnauthenticatedHeroIds = {
  container: 'unauth-hero-container',
  backgroundImage: 'unauth-hero-background-image',
  headline: 'unauth-hero-headline',
  subtext: 'unauth-hero-subtext',
  signInButton: 'unauth-hero-sign-in-button',
  joinButton: 'unauth-hero-join-button',
} as const;

interface UnauthenticatedHeroProps {
  /** What editors write here. */
  card?: GenericCardModel;
  isSignInDisabled: boolean;
  onSignInPress: () => void;
  onJoinPress: () => void;
}

/** Invites guests into the programme. */
export function UnauthenticatedHero({ card, isSignInDisabled, onSignInPress, onJoinPress }: UnauthenticatedHeroProps) {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  return (
    <View
      style={[styles.hero, { minHeight: LEAST_HEIGHT + top, paddingTop: top + theme.spacing.xl }]}
      testID={UnauthenticatedHeroIds.container}
    >
      <HeroBackground
        source={resolveAssetUrl(card?.image?._path, aemEndpoint)}
        testID={UnauthenticatedHeroIds.backgroundImage}
      />
      <View style={styles.texts}>
        <ZANDText
          accessibilityRole="header"
          style={[styles.text, styles.headline]}
          testID={UnauthenticatedHeroIds.headline}
        >
          {card?.title.plaintext ?? t(`${TEXTS}.headline`)}
        </ZANDText>
        <ZANDText style={styles.text} testID={UnauthenticatedHeroIds.subtext}>
          {card?.subtitle.plaintext ?? t(`${TEXTS}.subtext`)}
        </ZANDText>
      </View>
      <View style={styles.buttons}>
        <ZANDButton
          disabled={isSignInDisabled}
          label={card?.primaryCta?.title.plaintext ?? t(`${TEXTS}.signInButton`)}
          onPress={onSignInPress}
          style={!isSignInDisabled && styles.signIn}
          testID={UnauthenticatedHeroIds.signInButton}
          textStyle={!isSignInDisabled && styles.signInLabel}
        />
        <ZANDButton
          buttonStyle={styles.join}
          label={card?.secondaryCta?.title.plaintext ?? t(`${TEXTS}.joinButton`)}
          onPress={onJoinPress}
          testID={UnauthenticatedHeroIds.joinButton}
          textStyle={styles.joinLabel}
        />
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  hero: {
    backgroundColor: color.background.brand.primary,
    gap: spacing['2xl'],
    justifyContent: 'space-between',
    overflow: 'hidden',
    paddingBottom: spacing.base,
    paddingHorizontal: spacing.xl,
  },
  texts: { ...formColumn, gap: spacing.md },
  text: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.lg,
    lineHeight: 24,
    textAlign: 'center',
  },
  headline: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes['2xxl'], lineHeight: 32 },
  buttons: { ...formColumn, gap: spacing.xs, maxWidth: 420 },
  signIn: { backgroundColor: color.background.default.lightest },
  signInLabel: { color: color.foreground.brand.primary },
  join: { backgroundColor: 'transparent' },
  joinLabel: { color: color.foreground.brand.linkInverted, fontSize: typography.fontSizes.lg },
});
