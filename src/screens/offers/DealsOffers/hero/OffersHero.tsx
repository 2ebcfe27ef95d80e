import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useAuthState } from '@/auth/useAuthState';
import { useCredentials } from '@/auth/useCredentials';
import { formColumn } from '@/components/FormScreen/formColumn';
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { BUTTON_SIZE, OverlayHeader } from '@/components/overlays/OverlayHeader';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { createDealsOffersSignInClickEvent } from '../dealsOffersEvents';
import { DealsOffersIds } from '../DealsOffersIds';
import { PromotionsSummary } from './PromotionsSummary';
import { styles as texts } from './styles';

const MAX_HERO_HEIGHT = 300;
const MIN_HERO_HEIGHT = 260;

const getHeroHeight = () =>
  Math.min(MAX_HERO_HEIGHT, Math.max(MIN_HERO_HEIGHT, Dimensions.get('window').height * 0.35));

/** What a member has registered for, or why a guest should sign in. */
export function OffersHero() {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const { isAuthenticated } = useAuthState();
  const [minHeight] = useState(getHeroHeight);
  return (
    <View style={[styles.hero, { minHeight }]} testID={DealsOffersIds.offersHero}>
      <ZANDImage contentFit="cover" source={staticImages.secondaryHero} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.scrim]} />
      <OverlayHeader
        backButtonTestID={DealsOffersIds.offersHeroBackButton}
        onBackPress={goBack}
        testID={`${DealsOffersIds.offersHero}-header`}
      />
      <View
        style={[
          styles.texts,
          isAuthenticated && styles.aboveLabel,
          { paddingTop: top + BUTTON_SIZE + theme.spacing.md },
        ]}
      >
        <ZANDText accessibilityRole="header" style={styles.title}>
          {t(`dealsOffers.${isAuthenticated ? 'authenticated' : 'unauthenticated'}.title`)}
        </ZANDText>
        {isAuthenticated ? <PromotionsSummary /> : <SignInInvitation />}
      </View>
    </View>
  );
}

function SignInInvitation() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { signIn, isSigningIn } = useCredentials();
  const linkText = t('dealsOffers.unauthenticated.ctaLabel');
  const startSignIn = () => {
    const headerText = t('dealsOffers.unauthenticated.title');
    dispatchEvent(createDealsOffersSignInClickEvent({ headerText, linkText, linkUrl: 'app://tabs/book/deals-offers' }));
    void signIn();
  };
  return (
    <>
      <ZANDText style={texts.text}>{t('dealsOffers.unauthenticated.description')}</ZANDText>
      <ZANDButton
        disabled={isSigningIn}
        fullWidth={false}
        label={linkText}
        onPress={startSignIn}
        style={texts.button}
        testID={DealsOffersIds.offersHeroCtaButton}
        variant="secondary"
      />
    </>
  );
}

const { brand, color, spacing, typography } = theme;

const styles = StyleSheet.create({
  hero: { backgroundColor: color.background.brand.primary, overflow: 'hidden' },
  scrim: { backgroundColor: `${brand.zan.brand1}cf` },
  // The lower edge belongs to the carousel, which lies over it.
  texts: {
    ...formColumn,
    alignItems: 'center',
    gap: spacing.md,
    paddingBottom: spacing['5xl'],
    paddingHorizontal: spacing.xl,
  },
  /** Members read a label above the carousel. */
  aboveLabel: { paddingBottom: spacing['9xl'] },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes['2xxl'],
    lineHeight: 32,
    textAlign: 'center',
  },
});
