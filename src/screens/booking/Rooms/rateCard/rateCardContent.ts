import type { ReactNode } from 'react';

/** What a rate card shows. */
export interface RateCardContent {
  /** In a frame of the brand's colour. */
  highlighted: boolean;
  /** Small, above the rate's name and above its price. */
  eyebrowLeft?: string;
  eyebrowRight?: string;
  label: string;
  /** All that the card says, in one sentence. */
  accessibilityLabel: string;
  /** Under the rate's name. */
  supportingText: ReactNode;
  priceValue: ReactNode;
  priceSubtitle: ReactNode;
}

/** Only US dollars have their sign. */
export const getSign = (currencyCode: string): string => (currencyCode === 'USD' ? '$' : '');

export const joinSpoken = (parts: readonly (string | undefined)[]): string => parts.filter(Boolean).join(', ');
