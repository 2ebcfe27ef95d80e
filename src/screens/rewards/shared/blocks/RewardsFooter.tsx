/*
 * Draws a banner with a headline and one or two buttons over a picture. The caller passes the
 * content for members and for guests, and the sign-in state picks one of them. The layers depend
 * on their order: picture, tint and dark band come first, so that the headline and buttons are
 * painted over them. The bottom inset is added to the padding, which keeps the buttons clear of
 * the system bar.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { PRIMARY_BUTTON_HEIGHT, ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/**
 * Least heights, not fixed ones: longer texts or a large bottom inset make the banner taller. They
 * are exported, so a change here can reach other layouts.
 */
export const AUTHENTICATED_MIN_HEIGHT = 175;
export const UNAUTHENTICATED_MIN_HEIGHT = 202;

export interface RewardsFooterCta {
  label: string;
  /**
   * The result is ignored, so a handler may return anything, a promise included.
   */
  onPress: () => unknown;
}

/**
 * Without a secondaryCta, a spacer as high as a button takes its place, so the first button
 * doesn't move down into the gap.
 */
export interface RewardsFooterContent {
  headline: string;
  primaryCta: RewardsFooterCta;
  secondaryCta?: RewardsFooterCta;
}

interface RewardsFooterProps {
  isAuthenticated: boolean;
  authenticatedContent: RewardsFooterContent;
  unauthenticatedContent: RewardsFooterContent;
  backgroundImageSource?: ZANDImageProps['source'];
  testID?: string;
}

/** Ends a page about the programme with its next step: one for members, another for guests. */
export function RewardsFooter({
  isAuthenticated,
  authenticatedContent,
  unauthenticatedContent,
  backgroundImageSource = staticImages.memberLevelsHero,
  testID = 'rewards-footer',
}: RewardsFooterProps) {
  const { bottom } = useSafeAreaInsets(); // the picture goes on behind the phone's own bar
  // Both contents are required even though only one is read, so the banner can switch as soon as
  // the sign-in state changes.
  const { headline, primaryCta, secondaryCta } = isAuthenticated ? authenticatedContent : unauthenticatedContent;
  return (
    <View
      style={[
        styles.banner,
        isAuthenticated ? { paddingBottom: bottom } : [styles.guest, { paddingBottom: spacing.lg + bottom }],
      ]}
      testID={testID}
    >
      <ZANDImage contentFit="cover" source={backgroundImageSource} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.tint]} />
      <LinearGradient colors={BAND} style={styles.band} />
      <ZANDText accessibilityRole="header" style={styles.headline}>
        {headline}
      </ZANDText>
      <View style={styles.buttons}>
        <ZANDButton
          accessibilityLabel={primaryCta.label}
          buttonStyle={styles.primary}
          label={primaryCta.label}
          onPress={primaryCta.onPress}
          testID={`${testID}-primary-cta`}
          textStyle={styles.primaryLabel}
        />
        {secondaryCta ? (
          <ZANDButton
            accessibilityLabel={secondaryCta.label}
            buttonStyle={styles.secondary}
            label={secondaryCta.label}
            onPress={secondaryCta.onPress}
            testID={`${testID}-secondary-cta`}
            textStyle={styles.secondaryLabel}
          />
        ) : (
          <View style={styles.spacer} />
        )}
      </View>
    </View>
  );
}

const { color, global, spacing, typography } = theme;
/**
 * Runs from fully transparent at the top to the theme's half-strength black at the bottom, which
 * is the gradient's default direction. The band covers the lower 72% of the banner, about 126
 * points of 175, and darkens what lies behind the buttons.
 */
const BAND = ['#00000000', global.black['50%']] as const;

/**
 * The guest style comes after the banner style in the array, so its minimum of 202 replaces 175.
 * The picture, tint and band are positioned absolutely, so they take no part in the height or the
 * gaps.
 */
const styles = StyleSheet.create({
  banner: {
    backgroundColor: color.background.brand.primary, // for a picture that doesn't come
    flexGrow: 1, // down to the end of a high screen
    gap: spacing.base,
    justifyContent: 'center',
    minHeight: AUTHENTICATED_MIN_HEIGHT,
    overflow: 'hidden',
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.xl,
  },
  guest: { minHeight: UNAUTHENTICATED_MIN_HEIGHT },
  tint: { backgroundColor: color.container.brand.primaryOnImage },
  band: { bottom: 0, height: '72%', left: 0, position: 'absolute', right: 0 },
  headline: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 28,
    textAlign: 'center',
  },
  buttons: { ...formColumn, maxWidth: 420 },
  primary: { backgroundColor: color.background.default.lightest },
  primaryLabel: { color: color.foreground.brand.link },
  secondary: { backgroundColor: 'transparent' },
  secondaryLabel: { color: color.foreground.brand.linkInverted },
  spacer: { height: PRIMARY_BUTTON_HEIGHT },
});
