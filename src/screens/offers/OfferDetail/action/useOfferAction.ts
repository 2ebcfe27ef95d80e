/*
 * Decides from the offer's state what the main button says and does. A link in ctaUrl comes first;
 * without one the form state chooses between signing in, registering and booking. The click is
 * reported before the deed begins. While something is under way the label gives way to a waiting
 * text, though press stays as it is.
 */
import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useCredentials } from '@/auth/useCredentials';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { createOfferDetailButtonClickEvent, createOfferDetailSignInClickEvent } from '../offerDetailEvents';
import type { OfferDetail } from '../useOfferDetailScreen';
import { useRegisterMemberPromotion } from '../useRegisterMemberPromotion';

/**
 * Indexed by form state, so a new state needs an entry here.
 */
const OFFER_DETAIL_CTA_LABEL_KEYS = {
  unauthenticated: 'offerDetail.cta.signIn',
  preRegistration: 'offerDetail.cta.register',
  bookNow: 'offerDetail.cta.bookNow',
} as const;

/** What the main button says and does. */
export function useOfferAction(
  { content, formState, ctaUrl, promotionCode, isLoading }: OfferDetail,
  headline: string,
) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { openLink, isOpening } = useOpenExternalLink();
  const { user, signIn, isSigningIn } = useCredentials();
  const { registerMemberPromotion, isRegistering, sayRefusal } = useRegisterMemberPromotion();

  // Editors name the registration. Signing in and booking are always called the same.
  const isRegistration = formState === 'preRegistration' || ctaUrl !== null;
  // A guest for whom ctaUrl is set reads the registration label, not the one for signing in,
  // because the press will open that link.
  const label =
    (isRegistration && content?.registerStepCtaLabel?.trim()) ||
    t(OFFER_DETAIL_CTA_LABEL_KEYS[isRegistration ? 'preRegistration' : formState]);

  const report = (buttonUrl: string | null) =>
    dispatchEvent(createOfferDetailButtonClickEvent({ headerText: headline, buttonText: label, buttonUrl }));

  const register = () => {
    report(content?.registerStepCtaPath?.trim() || null);
    // Without a membership number or a code there is nothing to send, so the member hears a
    // refusal instead of pressing in vain.
    const memberIdentifier = user?.membership_number;
    if (memberIdentifier && promotionCode) registerMemberPromotion({ memberIdentifier, promotionCode });
    else sayRefusal();
  };

  const press = () => {
    if (ctaUrl) {
      // isOpening isn't part of isBusy, so the button stays enabled meanwhile. This keeps a second
      // press from being reported and opening the link again.
      if (isOpening) return;
      report(ctaUrl);
      void openLink(ctaUrl);
    } else if (formState === 'unauthenticated') {
      dispatchEvent(createOfferDetailSignInClickEvent(headline, label));
      void signIn();
    } else if (formState === 'preRegistration') {
      register();
    } else {
      report(null);
      // With pop the navigator returns to the Tabs already in the stack instead of putting another
      // on top.
      navigation.navigate(Screens.Tabs, { screen: Screens.Book }, { pop: true });
    }
  };

  const isBusy = isRegistering || isSigningIn;
  if (isBusy) return { label: t('offerDetail.cta.registering'), isBusy, press };
  // Nobody knows yet whether the member has registered.
  if (isLoading) return { label: t('common.loading'), isBusy: true, press };
  return { label, isBusy, press };
}
