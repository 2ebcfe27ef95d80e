/*
 * Decides whether a Canadian card is offered and gathers the picture, words and addresses for it.
 * The country is settled first, since it decides whether a locale is handed to the offer query.
 * From the answer comes the first group with a Canadian card, and from that group the card the
 * member holds or else its first Canadian one. Everything is derived again on each render from the
 * store, the member data and the query.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { CanadaCCCardTypeCodes, getCardTypeCodes } from '@/booking/rates/cardholders';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { getLocaleRoot } from '@/content/localeCodes';
import { listCardOfferGroups } from '@/content/offers/listCardOfferGroups';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';
import { asText, getIn } from '@/content/records';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';
import { selectGuestInformation } from '@/store/slices/bookingSlice';

const CANADA = 'CA';

/** The country that the guest has entered, else the member's own, else what the language lets suppose. */
function isCanadian(guestCountry: string, memberCountry: string | undefined, language: string): boolean {
  // An empty string counts as not entered, so the member's country is used next. An entered "US"
  // ends the matter even when the language is en-ca.
  const country = guestCountry || memberCountry;
  return country ? country === CANADA : ['en-ca', 'fr-ca'].includes(language.trim().toLowerCase());
}

/** Whether the programme's Canadian credit card is offered on the booking screen, and with which words. */
export function useCanadaCCBanner() {
  const { isAuthenticated } = useAuthState();
  const { memberProfile } = useMemberData();
  const guestCountry = useAppSelector(selectGuestInformation)?.country ?? '';
  const language = useAppSelector(selectLanguage);
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  // A member without a country counts as "US", so the language decides for those who are signed
  // out and have entered nothing.
  const shouldShow = isCanadian(guestCountry, isAuthenticated ? memberProfile.country || 'US' : undefined, language);
  // Languages other than French read the English Canadian content: en-us with the country CA asks
  // for en-ca.
  const locale = getLocaleRoot(language) === 'fr' ? 'fr-ca' : 'en-ca';
  const { data, isLoading } = useGetCreditCardOfferMappings(shouldShow ? locale : undefined);

  const group = listCardOfferGroups(data).find(({ items }) => items.some(({ country }) => country === CANADA));
  const cards = group?.items.filter(({ country }) => country === CANADA) ?? [];
  const heldCode = isAuthenticated
    ? getCardTypeCodes(memberProfile.paymentCardAccounts)
        .map((code) => code.toUpperCase())
        .find((code) => CanadaCCCardTypeCodes.includes(code))
    : undefined;
  // Without the test of heldCode, a card that has no code could match a member who holds none.
  const card = cards.find(({ cardCpcCode }) => heldCode && cardCpcCode === heldCode) ?? cards[0];
  // Stays empty without a group or its address, and that keeps isVisible false even while
  // shouldShow is true.
  const applyCtaUrl = group?.externalBankCardUrl ?? '';

  return {
    shouldShow,
    isVisible: shouldShow && applyCtaUrl !== '',
    isCardholder: heldCode !== undefined,
    isLoading,
    bannerContent: {
      imageUrl: resolveAssetUrl(asText(getIn(card?.cardImage, 'path')), aemEndpoint) ?? '',
      message: card?.cardTitleText ?? '',
      secondaryCopy: card?.cardSubtitleText || card?.cardDescription || card?.cardDisclaimertext || '',
      applyCtaUrl,
      merchandisingCtaUrl: isAuthenticated ? applyCtaUrl : '',
    },
  };
}
