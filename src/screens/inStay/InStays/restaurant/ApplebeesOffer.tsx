/*
 * Draws the offer a guest sees before ordering: the texts from content, a link to the terms, a
 * button to go on and a link to go back. It knows nothing of the order itself, as both ways out
 * are callbacks of the caller. Its own state is whether the terms are open. They are drawn as a
 * second dialog inside the first, so the offer stays mounted below and is there again when they
 * close.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NoticeDialog } from '@/components/overlays/NoticeDialog';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';

import { ApplebeesInterstitialIds as Ids } from './ApplebeesInterstitialIds';
import { ApplebeesTerms } from './ApplebeesTerms';
import type { ApplebeesInterstitialContent } from './useGetApplebeesInterstitial';

/**
 * The texts arrive ready to show, with the hotel's address already filled in. The callbacks take
 * no arguments, so the caller must know by itself which stay is meant.
 */
export interface ApplebeesOfferProps {
  content: ApplebeesInterstitialContent;
  onContinue: () => void;
  onGoBack: () => void;
}

/** What members get when they order, and the way on. */
export function ApplebeesOffer({ content, onContinue, onGoBack }: ApplebeesOfferProps) {
  const { t } = useLocale();
  const { top, bottom } = useSafeAreaInsets();
  const [isReadingTerms, setIsReadingTerms] = useState(false);
  // The hook gets the same onGoBack as the link below, so leaving by either one has the same
  // effect for the caller.
  const ref = useDialogBehavior(onGoBack, content.title);
  // The insets are added to the padding of the scroll content, not to the panel, so the text can
  // scroll through the whole height. With a top inset of 47 the first line starts 47 plus
  // spacing['2xl'] down.
  const room = { paddingBottom: bottom + spacing.xl, paddingTop: top + spacing['2xl'] };
  return (
    <NoticeDialog style={styles.panel} testID={Ids.applebeesInterstitial}>
      <ScrollView contentContainerStyle={[styles.content, room]} showsVerticalScrollIndicator={false}>
        <View ref={ref} style={styles.section}>
          <ZANDText accessibilityRole="header" style={styles.title} testID={Ids.applebeesInterstitialTitle}>
            {content.title}
          </ZANDText>
          <ZANDText style={[styles.text, styles.subtitle]} testID={Ids.applebeesInterstitialSubtitle}>
            {content.subtitle}
          </ZANDText>
          <ZANDText style={styles.text} testID={Ids.applebeesInterstitialBody}>
            {content.body}
          </ZANDText>
          <ZANDTextLink
            containerStyle={styles.link}
            label={t('common.termsOfUse')}
            onPress={() => setIsReadingTerms(true)}
            testID={Ids.applebeesInterstitialTermsLink}
            textColor={color.foreground.brand.linkInverted}
          />
        </View>
        <View style={styles.section}>
          <ZANDButton
            label={content.primaryCtaLabel}
            onPress={onContinue}
            style={styles.button}
            testID={Ids.applebeesInterstitialContinueButton}
            textStyle={styles.buttonLabel}
          />
          <ZANDTextLink
            containerStyle={styles.link}
            label={content.secondaryCtaLabel}
            onPress={onGoBack}
            testID={Ids.applebeesInterstitialGoBackLink}
            textColor={color.foreground.brand.linkInverted}
          />
        </View>
      </ScrollView>
      {/* On top: the phone's Back button closes them first. */}
      {isReadingTerms && <ApplebeesTerms onClose={() => setIsReadingTerms(false)} />}
    </NoticeDialog>
  );
}

/**
 * Taken from the theme below the component, which works because the component reads color and
 * spacing only when it renders, after the whole module has run.
 */
const { color, spacing, typography } = theme;

/**
 * In content, flexGrow with justifyContent centres a short offer on the screen, while a longer one
 * grows past it and scrolls. The subtitle style holds only a font, so it must follow text in the
 * style array.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: color.background.brand.primary },
  content: { flexGrow: 1, gap: spacing['2xl'], justifyContent: 'center', paddingHorizontal: spacing.xl },
  section: { alignItems: 'center', gap: spacing.base },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes['6xxl'],
    lineHeight: spacing['3xl'],
    textAlign: 'center',
  },
  text: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
    maxWidth: 480,
    textAlign: 'center',
  },
  subtitle: typography.fonts.semiBold.normal,
  link: { minHeight: 44, paddingHorizontal: spacing.base },
  button: { backgroundColor: color.background.default.lightest, maxWidth: 400 },
  buttonLabel: { color: color.foreground.brand.link },
});
