/*
 * Renders a modal bottom sheet that sets a card's statement credit against the price of a stay and
 * leads on to an application. Card, total and currency pass unchanged into
 * useBarclaysOfferBottomSheet, which gives back ready strings, two visibility flags and two link
 * handlers. The strings fill the headline and OfferAmounts, the flags decide which links appear,
 * and applying is left to the caller.
 */
import { type BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { OfferAmounts } from './OfferAmounts';
import { type BarclaysOfferAmounts, useBarclaysOfferBottomSheet } from './useBarclaysOfferBottomSheet';

/**
 * The inherited fields are the inputs of the calculation; those declared here only steer the sheet
 * and its button.
 */
interface BarclaysOfferBottomSheetProps extends BarclaysOfferAmounts {
  /** `present()` opens the sheet, `dismiss()` closes it. */
  ref?: Ref<BottomSheetModal>;
  /**
   * Nothing here closes the sheet after the press, so a caller that wants it gone has to call
   * `dismiss()`.
   */
  onApplyPress: () => void;
  applyDisabled?: boolean;
}

/**
 * The hook and OfferAmounts each hold this same prefix in a constant of their own, so moving the
 * texts means changing all three.
 */
const TEXTS = 'book.barclaysApplyInstantly';

/** What the card's credit would save on this stay, and the way to apply for the card. */
export function BarclaysOfferBottomSheet({
  ref,
  onApplyPress,
  applyDisabled = false,
  ...offer
}: BarclaysOfferBottomSheetProps) {
  const { t } = useLocale();
  // Added to the padding below the content, so that the button can be scrolled clear of the
  // screen's lower edge: an inset of 34 gives 34 plus `spacing.xl`.
  const { bottom } = useSafeAreaInsets();
  // `offer` is what remains of the props: `card`, `totalForStay` and `currencyCode`.
  const sheet = useBarclaysOfferBottomSheet(offer);
  // The divider between the links needs both flags, so a link that stands alone has none beside
  // it.
  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={t(`${TEXTS}.accessibilityTitle`)}
      enableContentPanningGesture
      enableDynamicSizing
      enablePanDownToClose
      headerComponent={<View style={styles.grabber} />}
      hideBlurButton
      ref={ref}
      snapPoints={NO_SNAP_POINTS}
    >
      <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.xl }]}>
        <ZANDText style={styles.headline} testID={BookingIds.barclaysOfferBottomSheetHeadline}>
          {t(`${TEXTS}.headline`, { amount: sheet.promoAmt })}
        </ZANDText>
        <OfferAmounts {...sheet} />
        <View style={styles.links}>
          {sheet.canShowOfferDetails && (
            <ZANDTextLink
              accessibilityRole="link"
              label={t(`${TEXTS}.offerDetails`)}
              onPress={sheet.handleOfferDetailsPress}
              testID={BookingIds.barclaysOfferBottomSheetOfferDetailsLink}
            />
          )}
          {sheet.canShowOfferDetails && sheet.canShowTerms && (
            <ZANDText aria-hidden style={styles.divider}>
              {t(`${TEXTS}.linksDivider`)}
            </ZANDText>
          )}
          {sheet.canShowTerms && (
            <ZANDTextLink
              accessibilityRole="link"
              label={t(`${TEXTS}.termsAndConditions`)}
              onPress={sheet.handleTermsPress}
              testID={BookingIds.barclaysOfferBottomSheetTermsLink}
            />
          )}
        </View>
        <ZANDText style={styles.hint}>{t(`${TEXTS}.helperText`)}</ZANDText>
        <ZANDButton
          disabled={applyDisabled}
          label={t(`${TEXTS}.applyButton`)}
          onPress={onApplyPress}
          testID={BookingIds.barclaysOfferBottomSheetApplyButton}
        />
      </BottomSheetScrollView>
    </ZANDBottomSheet.Modal>
  );
}

/**
 * The component above may use these constants because its body runs only at render, after the
 * module is evaluated. `styles` reads them at once, so they must stay above it.
 */
const { color, spacing, typography } = theme;
/** The sheet is as high as what it holds. */
const NO_SNAP_POINTS: string[] = [];

/**
 * The grabber's radius is half its height of 5, which makes its ends round.
 */
const styles = StyleSheet.create({
  grabber: {
    alignSelf: 'center',
    backgroundColor: color.foreground.default.quaternary,
    borderRadius: 2.5,
    height: 5,
    marginVertical: spacing.sm,
    width: 36,
  },
  content: { gap: spacing.base, paddingHorizontal: spacing.xl, paddingTop: spacing.base },
  headline: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.xl,
    lineHeight: 28,
  },
  links: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, justifyContent: 'center' },
  divider: { color: color.foreground.default.tertiary },
  hint: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
});
