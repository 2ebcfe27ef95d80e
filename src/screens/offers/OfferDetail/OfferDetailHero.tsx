/*
 * Draws the top of the offer page in layers: the picture fills a box of fixed height, a scrim lies
 * over it, and the header with its two buttons comes last and so stays on top. The share button
 * needs nothing from the offer, since its message is a translation that takes no values.
 */
import { StyleSheet, View } from 'react-native';

import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { OverlayHeader } from '@/components/overlays/OverlayHeader';
import { theme } from '@/components/theme/theme';
import { useToast } from '@/components/toast/useToast';
import { ZANDBlurButton } from '@/components/ZANDBlurButton/ZANDBlurButton';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { resolveOffersDealsDamUri } from '@/content/contentServiceWrapper';
import { useLocale } from '@/content/useLocale';
import type { OfferDetailContent } from '@/navigation/offerParams';
import { share } from '@/platform/share/share';

import enrollmentHero from '../../../../assets/images/enrollment-hero.png';
import { OfferDetailIds } from './OfferDetailIds';

/**
 * The offer screen pulls its card up over the lower edge, so part of this height is covered.
 */
const HEIGHT = 356;

/** The offer's picture, with the way back and the share button over it. */
export function OfferDetailHero({ content }: { content: OfferDetailContent | undefined }) {
  const goBack = useGoBack();
  // The long picture is preferred. A path of spaces counts as none and gives way to the short one.
  const path = content?.longImagePath?.trim() || content?.shortImagePath;
  return (
    <View style={styles.hero}>
      <ZANDImage
        contentFit="cover"
        fallbackSource={enrollmentHero}
        source={resolveOffersDealsDamUri(path)}
        style={StyleSheet.absoluteFill}
        testID={OfferDetailIds.offerDetailHeroImage}
      />
      <View style={[StyleSheet.absoluteFill, styles.scrim]} />
      <OverlayHeader
        backButtonTestID={OfferDetailIds.offerDetailBackButton}
        blurTint="light"
        onBackPress={goBack}
        rightContent={<ShareButton />}
        testID={OfferDetailIds.offerDetailHeader}
      />
    </View>
  );
}

function ShareButton() {
  const { t } = useLocale();
  const { showSuccessToast } = useToast();
  const shareOffer = async () => {
    // A rejected share is treated like a dismissed one, so it shows nothing and leaves no
    // unhandled rejection behind.
    const outcome = await share({ message: t('offerDetail.share.message') }).catch(() => 'dismissed' as const);
    // The other outcomes end without a word from the app.
    if (outcome === 'copied') showSuccessToast(t('common.copied'));
  };
  return (
    <ZANDBlurButton
      accessibilityLabel={t('common.share')}
      icon="share"
      iconHeight={18}
      iconStroke={theme.color.background.default.lightest}
      iconWidth={18}
      onPress={() => void shareOffer()}
      style={styles.share}
      testID={OfferDetailIds.offerDetailActionButton}
    />
  );
}

/**
 * The share entry has a relative position without offsets, which leaves the button where the
 * header's layout puts it.
 */
const styles = StyleSheet.create({
  hero: { height: HEIGHT, width: '100%' },
  scrim: { backgroundColor: theme.color.container.default.strongHovered },
  share: { left: 0, position: 'relative', top: 0 },
});
