import { brandsCarouselFallbackImages, fallbackImageSources, staticImages } from '@/components/ZANDImage/staticImages';

interface BuiltInCard {
  id: string;
  /** The editors' name for it. */
  contentId: string;
  image: number;
}

/** What one section of the page is about. The app's own cards complete the editors', or stand in for them. */
export interface Topic {
  /** Where its texts stand. */
  texts: string;
  cards: readonly BuiltInCard[];
  /** The last card leads to the topic's own screen. Editors have one too, which the app's replaces. */
  more?: { contentId: string; text: string; screen: 'EarnPoints' | 'RedeemPoints' | 'OurBrands' };
  /** How swipes are reported, if at all. */
  reportName?: string;
  /** The name of the texts with the cards' own links, if it isn't "url". */
  urlText?: string;
  /** Links differ for guests and members. */
  hasMemberLinks?: boolean;
  /** Has these cards and no others. */
  isFixed?: boolean;
  /** Shows pictures alone. */
  hasNoWords?: boolean;
}

const { beach } = fallbackImageSources;

export const earnTopic: Topic = {
  texts: 'exploreZandoroRewards.earnPointsCarousel',
  cards: [
    { id: 'hotel', contentId: 'hotelVacationClubStays', image: beach },
    { id: 'creditCards', contentId: 'zandoroCreditDebitCards', image: beach },
    { id: 'rentalCars', contentId: 'rentalCars', image: beach },
    { id: 'travelBundles', contentId: 'zandoroTravelBundles', image: beach },
  ],
  more: { contentId: 'moreWaysToEarn', text: 'moreWays.title', screen: 'EarnPoints' },
  reportName: 'Earn Points',
  hasMemberLinks: true,
};

export const redeemTopic: Topic = {
  texts: 'exploreZandoroRewards.redeemPointsCarousel',
  cards: [
    { id: 'freeNights', contentId: 'freeNights', image: beach },
    { id: 'discountedNights', contentId: 'discountedNightsWithPointsCash', image: beach },
    { id: 'experiences', contentId: 'zandoroRewardsExperiences', image: beach },
    { id: 'tours', contentId: 'toursActivities', image: beach },
  ],
  more: { contentId: 'moreWaysToRedeem', text: 'moreWays.title', screen: 'RedeemPoints' },
  reportName: 'Redeem Points',
};

const { heartvaleinn, tressal, calvenly, tavrelInn, dravina } = brandsCarouselFallbackImages;

/** Editors name a brand by its code. */
export const brandsTopic: Topic = {
  texts: 'exploreZandoroRewards.ourBrands',
  cards: [
    { id: 'heartvaleinn', contentId: 'hv', image: heartvaleinn },
    { id: 'tressalExtendedStay', contentId: 'ts', image: tressal },
    { id: 'calvenly', contentId: 'cv', image: calvenly },
    { id: 'tavrelInn', contentId: 'tv', image: tavrelInn },
    { id: 'dravina', contentId: 'dv', image: dravina },
  ],
  more: { contentId: 'keep-exploring', text: 'keepExploring.title', screen: 'OurBrands' },
  hasNoWords: true,
};

export const discoverTopic: Topic = {
  texts: 'exploreZandoroRewards.discoverMore',
  cards: [
    { id: 'military', contentId: 'discoverMoreCard', image: staticImages.militaryBenefits },
    { id: 'business', contentId: 'discoverMoreZandoroRewardsBusiness', image: staticImages.rewardsBusiness },
  ],
  urlText: 'learnMoreUrl',
  isFixed: true,
};
