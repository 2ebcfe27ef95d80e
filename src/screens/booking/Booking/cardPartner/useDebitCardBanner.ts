/*
 * Finds the programme's debit card in the content and prepares its banner: whether it can show,
 * its words and picture, and a press that reports the click and then opens the application page.
 * Everything hangs on `found`, which is undefined during loading, after an error, or when the
 * title or the address is missing.
 */
import { BarclaysAnalyticsOfferTypes, createBarclaysCreditCardClickEvent } from '@/analytics/events/cardOfferEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { listCardOfferGroups } from '@/content/offers/listCardOfferGroups';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';
import { asText, getIn } from '@/content/records';
import type { CardOfferMappingsContent } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

/** The debit card with a title, and the page where it is applied for: one is nothing without the other. */
function findDebitCard(content: CardOfferMappingsContent) {
  // The first US debit card of all the groups is taken. If it has no title the result is
  // undefined; a later card isn't tried.
  const groups = listCardOfferGroups(content);
  const card = groups
    .flatMap(({ items }) => items)
    .find(({ country, isDebitCard }) => country === 'US' && isDebitCard === true);
  // The address is read from the first group, whichever group the card came from.
  const offerId = groups[0]?.debitButtonUrl;
  // Testing for truth rejects empty text as well as a missing value.
  return card?.cardTitleText && offerId ? { card, title: card.cardTitleText, offerId } : undefined;
}

/** The programme's debit card. Its offer goes by the address where it is applied for. */
export function useDebitCardBanner() {
  const { t } = useLocale();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const { data, isLoading, error } = useGetCreditCardOfferMappings();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  // Data is ignored while it loads or after an error, so `shouldShow` is false then.
  const found = isLoading || error ? undefined : findDebitCard(data);
  return {
    shouldShow: found !== undefined,
    offerId: found?.offerId,
    content: found && {
      imageUrl: resolveAssetUrl(asText(getIn(found.card.cardImage, 'path')), endpoint),
      title: found.title,
      description: found.card.cardDescription ?? '',
      badgeLabel: t('book.debitCardBanner.preSelectedBadge'),
    },
    handlePress: () => {
      // Without a card a press neither reports nor opens anything.
      if (!found) return;
      const { offerId } = found;
      dispatchEvent(createBarclaysCreditCardClickEvent(offerId, BarclaysAnalyticsOfferTypes.debitCard, offerId));
      void openLink(offerId);
    },
  };
}
