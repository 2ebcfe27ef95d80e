import canadianCard from '@/assets/canada-creditcards.png';
import cards from '@/assets/creditcards.png';

/** The picture of the credit cards offered in a country. */
export function getCreditCardFallbackImage(countryCode?: string | null): number {
  return countryCode?.trim().toUpperCase() === 'CA' ? canadianCard : cards;
}
