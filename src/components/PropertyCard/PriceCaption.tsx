/*
 * Adds a translated caption to a price for two display types and renders nothing for the others.
 */
import { getPriceDisplayTypeTranslation, type PriceDisplayType } from '@/booking/rates/priceDisplay';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { priceStyles } from './styles';

/** What a price includes, where that must be said. */
export function PriceCaption({ type, isAtEnd = false }: { type: PriceDisplayType; isAtEnd?: boolean }) {
  const { t } = useLocale();
  // A further type that needs a caption must be added here, or its translation is never asked for.
  if (type !== 'TPD' && type !== 'CMA') return null;
  return (
    <ZANDText style={[priceStyles.small, isAtEnd && priceStyles.toEnd]}>
      {getPriceDisplayTypeTranslation(type, t)}
    </ZANDText>
  );
}
