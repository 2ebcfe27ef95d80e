import type { IconKey } from '@/components/icons/iconList';
import { asRecords } from '@/content/records';
import type { ScreenContainer, ScreenItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { isCard } from '../../shared/blocks/screenItems';
import { getTierKey } from '../../shared/memberTier';
import { listShownTiers } from '../../shared/tierPerks';

export interface PerksSlide {
  tierCode: string;
  title: string;
  subtitle: string;
  perks: { icon: IconKey; title: string }[];
}

export interface PerksViewer {
  /** Both are missing for guests, and until the member's profile has come. */
  activeTierCode?: string;
  activeTierLevel?: string;
}

/** Editors name the levels, but don't say what they bring. The highest level is a secret that they don't write about. */
const contentIds: Readonly<Record<string, string>> = {
  B: 'blueMemberPerkCard',
  G: 'goldMemberPerkCard',
  P: 'platinumMemberPerkCard',
  D: 'diamondMemberPerkCard',
};

/** What each level brings, and the place of the member's own one. */
export function usePerksSlides(
  block: ScreenContainer | null,
  { activeTierCode: tierCode, activeTierLevel: tierLevel }: PerksViewer,
) {
  const { t } = useLocale();
  const cards = asRecords<ScreenItem>(block?.items).filter(isCard);
  const tiers = listShownTiers({ isAuthenticated: true, tierCode, tierLevel });

  const slides = tiers.map((tier): PerksSlide => {
    const card = cards.findLast(({ id }) => id === contentIds[tier.tierCode]);
    return {
      tierCode: tier.tierCode,
      title: card?.title?.plaintext ?? t(tier.exploreCarouselTitleKey),
      subtitle: card?.subtitle?.plaintext ?? t(tier.exploreCarouselSubtitleKey),
      perks: tier.perks.map(({ icon, titleKey }) => ({ icon, title: t(titleKey) })),
    };
  });
  const ownTier = getTierKey(tierCode, tierLevel);
  const ownPlace = tiers.findIndex((tier) => getTierKey(tier.tierCode) === ownTier);
  return { slides, startIndex: Math.max(0, ownPlace) };
}
