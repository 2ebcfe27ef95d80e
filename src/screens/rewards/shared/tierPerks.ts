import type { IconKey } from '@/components/icons/iconList';

import { getTierKey, type MemberTier } from './memberTier';

export interface TierPerk {
  icon: IconKey;
  titleKey: string;
  descriptionKey: string;
  /** Of an address. A language may lack it. */
  detailsUrlKey: string;
}

/** What a level brings, as keys of texts. */
export interface TierPerks {
  titleKey: string;
  subtitleKey: string;
  exploreCarouselTitleKey: string;
  exploreCarouselSubtitleKey: string;
  perks: readonly TierPerk[];
  tierCode: string;
}

function describeTier(tier: MemberTier, perks: readonly (readonly [name: string, icon: IconKey])[]): TierPerks {
  const texts = `memberLevels.perks.tiers.${tier}`;
  const carouselTexts = `exploreZandoroRewards.memberPerksCarousel.tiers.${tier}`;
  return {
    titleKey: `${texts}.title`,
    subtitleKey: `${texts}.subtitle`,
    exploreCarouselTitleKey: `${carouselTexts}.title`,
    exploreCarouselSubtitleKey: `${carouselTexts}.subtitle`,
    perks: perks.map(([name, icon]) => ({
      icon,
      titleKey: `${texts}.items.${name}.title`,
      descriptionKey: `${texts}.items.${name}.description`,
      detailsUrlKey: `${texts}.items.${name}.detailsUrl`,
    })),
    tierCode: tier.charAt(0).toUpperCase(),
  };
}

export const TIER_PERKS_CONFIG: readonly TierPerks[] = [
  describeTier('blue', [
    ['memberSavings', 'dollarSign'],
    ['earnPoints', 'calendar'],
    ['freeNights', 'bed'],
    ['rolloverNights', 'refresh'],
    ['freeWifi', 'wifi'],
  ]),
  describeTier('gold', [
    ['dedicatedMemberServices', 'headset'],
    ['preferredRoomChoice', 'bed'],
    ['acceleratedEarnings', 'threeArrows'],
    ['lateCheckout', 'clockOutline'],
  ]),
  describeTier('platinum', [
    ['earlyCheckIn', 'checkIn'],
    ['caesarsStatusMatch', 'dollarSign'],
    ['carRentalUpgrades', 'car'],
  ]),
  describeTier('diamond', [
    ['suiteUpgrades', 'roomUpgrade'],
    ['welcomeAmenity', 'dollarSign'],
    ['giveGold', 'redeemMoneyHand'],
  ]),
];

export const TITANIUM_PERKS_CONFIG: TierPerks = describeTier('titanium', [
  ['bonusPoints', 'bagEarnPoints'],
  ['avisPresidentsClub', 'car'],
]);

interface Viewer {
  isAuthenticated: boolean;
  tierCode?: string | null;
  tierLevel?: string | null;
}

/** The levels that a guest or member is shown. Only members who have reached the highest one learn of it. */
export const listShownTiers = ({ isAuthenticated, tierCode, tierLevel }: Viewer): readonly TierPerks[] =>
  isAuthenticated && getTierKey(tierCode, tierLevel) === 'titanium'
    ? [...TIER_PERKS_CONFIG, TITANIUM_PERKS_CONFIG]
    : TIER_PERKS_CONFIG;
