/*
 * Draws a promotional banner with a picture, a title, a body text, a text link and a button, and
 * opens an outside address from each of the last two. Each piece comes from the editors' card
 * where it has one, and from the app's translations where it doesn't, so a null card still gives a
 * full banner. The presses are built by a hook below, which takes just the card's address, reports
 * the press and then opens the link.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { formColumn } from '@/components/FormScreen/formColumn';
import { CorviaIcon } from '@/components/icons/CorviaIcon';
import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { toPlainText } from '@/content/markup/toPlainText';
import type { ScreenCard } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { ExploreIds } from '../ExploreIds';
import {
  ABOUT_ZR_LINK_HEADER_EXCLUSIONS,
  createAboutZrButtonClickDataEvent,
  createAboutZrLinkClickDataEvent,
} from '../exploreZandoroRewardsEvents';
import { WhiteButton } from '../WhiteButton';

/**
 * A prefix for translation keys, completed at each use: with ".title" it gives
 * "exploreZandoroRewards.corviaPromo.title".
 */
const texts = 'exploreZandoroRewards.corviaPromo';
const testID = ExploreIds.exploreZrCorviaPromoBanner;

/** Offers the paid subscription, also to those who have it. */
export function ZandoroRewardsCorviaPromoBanner({ card }: { card: ScreenCard | null }) {
  const { t } = useLocale();
  // The hook gets the address alone, not the card, so the editors' title and button label can't
  // slip into the events.
  const { openTerms, learnMore } = useCorviaLinks(card?.primaryCta?.url);
  const html = card?.description?.html;
  // Order matters here: the picture and the overlay are laid absolutely and come first, so the
  // icon, words and buttons are painted over them.
  return (
    <View style={styles.banner} testID={testID}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={staticImages.zandoroRewardsCorviaPromoBg}
        source={card?.image?._dynamicUrl}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, styles.overlay]} />
      <CorviaIcon height={40} width={40} />
      <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
        {card?.title?.plaintext ?? t(`${texts}.title`)}
      </ZANDText>
      <ZANDText style={styles.text}>{html ? toPlainText(html) : t(`${texts}.body`)}</ZANDText>
      <ZANDTextLink
        accessibilityRole="link"
        containerStyle={styles.link}
        label={t(`${texts}.subscriptionTermsLink`)}
        onPress={openTerms}
        testID={`${testID}-subscription-terms`}
        textColor={color.foreground.brand.linkInverted}
      />
      <WhiteButton
        label={card?.primaryCta?.title?.plaintext ?? t(`${texts}.learnMore`)}
        onPress={learnMore}
        testID={`${testID}-learn-more`}
      />
    </View>
  );
}

/** Reported in the app's own words, whatever editors have written there. */
function useCorviaLinks(givenUrl?: string | null) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();

  const openTerms = () => {
    const linkText = t(`${texts}.subscriptionTermsLink`);
    // The address is a translation too, so it can differ by language. No card can replace it.
    const linkUrl = t(`${texts}.subscriptionTermsUrl`);
    // The header reported here is a fixed constant, not the banner's title as in learnMore.
    dispatchEvent(createAboutZrLinkClickDataEvent({ headerText: ABOUT_ZR_LINK_HEADER_EXCLUSIONS, linkText, linkUrl }));
    void openLink(linkUrl);
  };
  const learnMore = () => {
    const [headerText, buttonText] = [t(`${texts}.title`), t(`${texts}.learnMore`)];
    // With || an empty address from the editors falls back as well, where ?? would keep it and
    // open nothing useful.
    const buttonUrl = givenUrl || t(`${texts}.learnMoreUrl`);
    dispatchEvent(createAboutZrButtonClickDataEvent({ headerText, buttonText, buttonUrl }));
    void openLink(buttonUrl);
  };
  return { openTerms, learnMore };
}

/**
 * Must stand above the styles, which read it while the module loads. The components above may use
 * it too, as they run later.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: color.container.brand.primary, // for a picture that doesn't come
    gap: spacing.md,
    overflow: 'hidden',
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing['3xl'],
  },
  overlay: { backgroundColor: color.container.brand.primaryOnImage },
  text: {
    ...formColumn,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
  title: { ...typography.fonts.light.normal, fontSize: typography.fontSizes['4xxl'], lineHeight: 34 },
  link: { minHeight: 44 },
});
