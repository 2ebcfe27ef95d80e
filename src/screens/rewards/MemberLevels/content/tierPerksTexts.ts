import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import type { ScreenCard, ScreenContainer, ScreenItem } from '@/content/types';

import { findContainer, isCard, isContainer } from '../../shared/blocks/screenItems';
import type { MemberTier } from '../../shared/memberTier';

/** What editors write of one level. */
export interface TierPerksTexts {
  title: string;
  subtitle: string;
  perks: readonly PerkTexts[];
}

export interface PerkTexts {
  iconName?: string | null;
  title: string;
  description: string;
  detailsUrl: string | null;
}

/** A title that names two levels is the first one's: "Platinum & Gold" is gold. */
const tiers: readonly MemberTier[] = ['blue', 'gold', 'platinum', 'diamond', 'titanium'];

/** Half of what editors mean may mislead a member: a document with a hole counts as none. */
function need<T>(part: T | null | undefined, name: string): T {
  if (part == null) throw new Error(`The member levels' content lacks ${name}`);
  return part;
}

const mapPerk = ({ title, description, iconName, primaryCta }: ScreenCard): PerkTexts => ({
  iconName,
  title: need(title, "a perk's title").plaintext?.trim() ?? '',
  description: cardDescriptionToPlainText(description),
  detailsUrl: primaryCta?.url ?? null,
});

function mapPerksContainer({ title, subtitle, items }: ScreenContainer): TierPerksTexts | null {
  const cards = need<ScreenItem[]>(items, "a level's perks").filter(isCard);
  const perks = cards.map(mapPerk).filter((perk) => perk.title);
  if (perks.length === 0) return null;
  return {
    title: title?.plaintext?.trim() ?? '',
    subtitle: need(subtitle, "a level's subtitle").plaintext?.trim() ?? '',
    perks,
  };
}

/** What editors write of each level, if anything. Of two texts for a level the later one counts. */
export function findTierPerksFromAccordion(items: readonly ScreenItem[]): Record<MemberTier, TierPerksTexts | null> {
  const found: Record<MemberTier, TierPerksTexts | null> = {
    blue: null,
    gold: null,
    platinum: null,
    diamond: null,
    titanium: null,
  };
  const accordion = findContainer(items, 'levelsAccordion');
  const levels = accordion ? need<ScreenItem[]>(accordion.items, 'the levels').filter(isContainer) : [];
  for (const level of levels) {
    const title = level.title?.plaintext?.toLowerCase() ?? '';
    const tier = tiers.find((name) => title.includes(name));
    if (tier) found[tier] = mapPerksContainer(level);
  }
  return found;
}
