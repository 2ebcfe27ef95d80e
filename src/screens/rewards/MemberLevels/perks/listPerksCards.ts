/*
 * Builds the perk cards of the levels from two sources: the built-in list, which fixes the levels
 * and their order, and the editors' texts, which replace the wording of a level when there are
 * any. The perks of an edited level replace the built-in ones as a whole, and gaps in them are
 * filled by place.
 */
import { type IconKey, iconList } from '@/components/icons/iconList';
import type { Translate } from '@/content/useLocale';

import { getTierKey } from '../../shared/memberTier';
import type { TierPerks } from '../../shared/tierPerks';
import type { MemberLevelsContent } from '../content/memberLevelsContent';
import type { TierPerksTexts } from '../content/tierPerksTexts';

export interface PerkItem {
  icon: IconKey;
  title: string;
  description: string;
  /**
   * Not checked here; Perk decides whether it is good enough for a link.
   */
  detailsUrl?: string;
}

export interface PerksCard {
  title: string;
  subtitle: string;
  tierCode: string;
  testID: string;
  items: readonly PerkItem[];
}

/**
 * Asks for an own key, so that a name every object inherits, such as "toString", does not pass for
 * an icon.
 */
const isIcon = (name?: string | null): name is IconKey => name != null && Object.hasOwn(iconList, name);

/** The perks as editors write them. What they leave out comes from the built-in perk in the same place. */
const fillPerks = (t: Translate, edited: TierPerksTexts, builtIn: TierPerks['perks']): PerkItem[] =>
  edited.perks.map(({ iconName, title, description, detailsUrl }, place) => {
    // Undefined when editors wrote more perks than are built in. The icon then comes from the
    // first built-in perk and the description stays empty. A missing address is not borrowed in
    // either case.
    const standIn = builtIn[place];
    return {
      icon: isIcon(iconName) ? iconName : ((standIn ?? builtIn[0])?.icon ?? 'information'),
      title,
      description: description || (standIn ? t(standIn.descriptionKey) : ''),
      detailsUrl: detailsUrl ?? undefined,
    };
  });

const translatePerks = (t: Translate, perks: TierPerks['perks']): PerkItem[] =>
  perks.map(({ icon, titleKey, descriptionKey, detailsUrlKey }) => ({
    icon,
    title: t(titleKey),
    description: t(descriptionKey),
    detailsUrl: t(detailsUrlKey),
  }));

/** One card for each level. */
export const listPerksCards = (
  t: Translate,
  tiers: readonly TierPerks[],
  edited: MemberLevelsContent['tierPerksCards'],
): PerksCard[] =>
  tiers.map(({ tierCode, titleKey, subtitleKey, perks }) => {
    // Without a key for the code, or with null for that level, texts is empty and the card is
    // wholly built in.
    const tier = getTierKey(tierCode);
    const texts = tier && edited?.[tier];
    return {
      title: texts?.title || t(titleKey),
      subtitle: texts?.subtitle || t(subtitleKey),
      tierCode,
      testID: `perks-card-${tierCode}`,
      items: texts ? fillPerks(t, texts, perks) : translatePerks(t, perks),
    };
  });
