import { theme } from '@/components/theme/theme';

import blue from '../../../../assets/blueRewardCard.png';
import diamond from '../../../../assets/diamondRewardCard.png';
import gold from '../../../../assets/goldRewardCard.png';
import platinum from '../../../../assets/platiniumRewardCard.png';
import titanium from '../../../../assets/titaniumRewardCard.png';

const tiers = ['blue', 'gold', 'platinum', 'diamond', 'titanium'] as const;

/** The levels of the programme, the first one first. */
export type MemberTier = (typeof tiers)[number];

/** Of the profile's code, such as "G", or else of the level's name; null for neither. */
export function getTierKey(tierCode?: string | null, tierLevel?: string | null): MemberTier | null {
  const code = tierCode?.toLowerCase();
  const name = tierLevel?.toLowerCase();
  return tiers.find((tier) => tier.charAt(0) === code) ?? tiers.find((tier) => tier === name) ?? null;
}

export const getTierColor = (tierCode?: string | null, tierLevel?: string | null): string =>
  theme.color.foreground.member[getTierKey(tierCode, tierLevel) ?? 'blue'];

const cards: Readonly<Record<MemberTier, number>> = { blue, gold, platinum, diamond, titanium };

/** The small picture of the level's card. */
export const getTierCardImage = (tierCode?: string | null, tierLevel?: string | null): number =>
  cards[getTierKey(tierCode, tierLevel) ?? 'blue'];
