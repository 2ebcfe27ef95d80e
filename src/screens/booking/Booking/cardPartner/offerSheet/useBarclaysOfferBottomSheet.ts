/*
 * Turns a card, a stay's total and its currency into what the offer sheet shows. One credit figure
 * feeds the promoted amount, the remaining cost and the analytics headline, so the three agree.
 * The press handlers report a link first and then open it: the details as HTML on the app's web
 * view screen, the terms as an external link.
 */
import { useNavigation } from '@react-navigation/native';

import { createBookingLinkClickEvent } from '@/analytics/events/bookingEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { sanitizeWebViewHtml } from '@/components/richText/sanitizeHtml';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { asFilledText, asText, getIn } from '@/content/records';
import type { CardOfferMapping } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

const TEXTS = 'book.barclaysApplyInstantly';

export interface BarclaysOfferAmounts {
  card: CardOfferMapping | undefined;
  totalForStay: number;
  currencyCode?: string;
}

/**
 * Number.isFinite doesn't convert, so only a real number counts: 200 stays 200, while undefined,
 * NaN and the text "200" give 0.
 */
const getCredit = (card: CardOfferMapping | undefined): number =>
  Number.isFinite(card?.cardStatementcreditamount) ? Number(card?.cardStatementcreditamount) : 0;

/** What the card's credit makes of the stay's price, and where its small print is. */
export function useBarclaysOfferBottomSheet({ card, totalForStay, currencyCode }: BarclaysOfferAmounts) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const credit = getCredit(card);
  const offerDetails = sanitizeWebViewHtml(asText(getIn(card?.offerDetails, 'html')) ?? '');
  const termsLink = asFilledText(card?.termsAndConditionsLink);

  // `name` is also the last part of a text key, so the event carries the same translated words
  // that label the link.
  const reportLink = (name: 'offerDetails' | 'termsAndConditions', linkUrl: string) =>
    dispatchEvent(
      createBookingLinkClickEvent({
        headerText: t(`${TEXTS}.headline`, { amount: credit }),
        linkText: t(`${TEXTS}.${name}`),
        linkUrl,
        componentDescription: 'Booking Page Partnership Banner',
      }),
    );

  // The remaining cost stops at zero: a stay of 500 with a credit of 200 leaves 300, a stay of 150
  // leaves 0.
  return {
    promoAmt: String(credit),
    totalReservationCostFormatted: formatBookingCurrency(totalForStay, currencyCode),
    /** The credit is in US dollars: it can't be taken off another currency. */
    costAfterStatementFormatted:
      currencyCode === 'USD' ? formatBookingCurrency(Math.max(totalForStay - credit, 0), currencyCode) : '',
    canShowOfferDetails: offerDetails !== '',
    canShowTerms: termsLink !== undefined,
    handleOfferDetailsPress: () => {
      if (!offerDetails) return;
      // The details have no web address of their own, so a fixed app address is reported for them.
      reportLink('offerDetails', 'app://booking/barclays-offer-details');
      navigation.navigate(Screens.WebView, { html: offerDetails, title: t(`${TEXTS}.offerDetails`) });
    },
    handleTermsPress: () => {
      if (!termsLink) return;
      reportLink('termsAndConditions', termsLink);
      void openLink(termsLink);
    },
  };
}
