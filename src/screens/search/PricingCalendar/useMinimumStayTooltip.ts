import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

import { FontWeights, generateFontStyles } from '@/components/theme/theme';
import { useTooltip } from '@/components/tooltip/useTooltip';
import { moveScreenReaderTo } from '@/platform/screenReader/moveScreenReaderTo';

/**
 * Tells the guest how long a stay that begins on the chosen day must be, until the check-out is chosen too. 0 shows
 * nothing. A screen reader returns to the check-in once it has read it.
 */
export function useMinimumStayTooltip(nights: number, checkIn: RefObject<View | null>) {
  const { showTooltip, dismissTooltip } = useTooltip();
  const show = useEffectEvent(() =>
    showTooltip(
      [
        { key: 'book.pricingCalendar.nights', params: { lengthOfStay: nights }, style: bold },
        { key: 'book.pricingCalendar.minimumStayMessage' },
      ],
      () => checkIn.current && moveScreenReaderTo(checkIn.current),
    ),
  );
  const dismiss = useEffectEvent(dismissTooltip);
  useEffect(() => {
    if (nights === 0) return;
    show();
    return () => dismiss();
  }, [nights]);
}

const bold = generateFontStyles('Montserrat', FontWeights.BOLD);
