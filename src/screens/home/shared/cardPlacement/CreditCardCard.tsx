import { PromoContentCard } from '@/components/PromoContentCard/PromoContentCard';
import { getCreditCardFallbackImage } from '@/components/ZANDImage/getCreditCardFallbackImage';
import { useLocale } from '@/content/useLocale';

import type { useHomeCreditCardPlacement } from './useHomeCreditCardPlacement';

/** At the picture's width. In a lower card it would stand between two white strips. */
const PICTURE_HEIGHT = 73;

interface CreditCardCardProps {
  card: NonNullable<ReturnType<typeof useHomeCreditCardPlacement>>;
  onPress: () => void;
  testID: string;
}

/** A credit card with what editors say of it, or else the usual words. */
export function CreditCardCard({ card, onPress, testID }: CreditCardCardProps) {
  const { t } = useLocale();
  return (
    <PromoContentCard
      fallbackSource={getCreditCardFallbackImage(card.countryCode)}
      imageContentFit="contain"
      onPress={onPress}
      primaryCopy={card.title || t('account.creditCardPromoBanner.topText')}
      secondaryCopy={card.subtitle || t('account.creditCardPromoBanner.bottomText')}
      source={card.imageUrl}
      style={{ minHeight: PICTURE_HEIGHT }}
      testID={testID}
    />
  );
}
