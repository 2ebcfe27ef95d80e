/*
 * Decides which credit card, if any, the home page offers, and returns its picture, texts and
 * application address. The country is settled first; it and the language then select the content,
 * in which the mapping functions look for a card and its address. Members who already hold one of
 * that country's cards get null, as does everyone while no card or address is found.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useCredentials } from '@/auth/useCredentials';
import { getCardTypeCodes } from '@/booking/rates/cardholders';
import { useFeatureFlag } from '@/content/appConfig/useFeatureFlag';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { getLocaleRoot } from '@/content/localeCodes';
import { useCardOffersIn } from '@/content/offers/useGetCreditCardOfferMappings';
import { asText, getIn } from '@/content/records';
import { useDeviceCountry } from '@/services/places/useDeviceCountry';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import {
  extractCreditCardCpcCodesForCountry,
  getApplicationUrl,
  normalizeCountryCode,
  resolveHomeCreditCardMapping,
} from './cardMappings';

/** A member's own country, empty until it is known. Guests count as Americans unless they are in Canada. */
function useCardCountry(isAuthenticated: boolean, memberCountry?: string): string {
  // A hook can't be skipped for members, so it is called for everyone and told by its argument
  // whether the device's country is wanted.
  const { deviceCountry } = useDeviceCountry(!isAuthenticated);
  // An unknown country stays empty here and finds no card, so a Canadian member doesn't see the
  // American offer while the profile loads.
  if (isAuthenticated) return normalizeCountryCode(memberCountry);
  return normalizeCountryCode(deviceCountry) === 'CA' ? 'CA' : 'US';
}

/** The company's credit card of the country, unless the member has one already. */
export function useHomeCreditCardPlacement() {
  const { isAuthenticated } = useCredentials();
  const { memberProfile } = useMemberData();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  const country = useCardCountry(isAuthenticated, memberProfile.country);
  const isCanadian = country === 'CA';
  const language = useAppSelector(selectLanguage);
  // For Canada any language but French leads to English: a guest there who reads German gets
  // en-ca.
  const canadianLocale = getLocaleRoot(language) === 'fr' ? 'fr-ca' : 'en-ca';
  const data = useCardOffersIn(isCanadian ? canadianLocale : language, isCanadian ? canadianLocale : undefined);
  const isOfferedInCanada = useFeatureFlag('showCanadaCoBrandCCOffers');

  const found = resolveHomeCreditCardMapping(data, country);
  // Null without a card and empty when its application is closed; the check below treats both as
  // nothing to offer.
  const url = found && getApplicationUrl(found.container, country);
  const offeredCodes = extractCreditCardCpcCodesForCountry(data, country);
  // The offered codes were put in upper case when collected, so the member's codes need the same
  // before they are compared. One match is enough, even if it is another card than the one found.
  const isCardholder =
    isAuthenticated &&
    getCardTypeCodes(memberProfile.paymentCardAccounts).some((code) => offeredCodes.has(code.toUpperCase()));
  if (!found || !url || isCardholder || (isCanadian && !isOfferedInCanada)) return null;

  const { cardImage, cardTitleText, cardSubtitleText } = found.mapping;
  return {
    countryCode: country,
    imageUrl: resolveAssetUrl(asText(getIn(cardImage, 'path')), aemEndpoint),
    title: cardTitleText,
    subtitle: cardSubtitleText,
    url,
  };
}
