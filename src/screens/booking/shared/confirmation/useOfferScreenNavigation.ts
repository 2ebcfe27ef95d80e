import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';

/** The names by which editors call the screens that an offer may open. */
const offerScreens = {
  OurBrands: Screens.OurBrands,
  DealsOffers: Screens.DealsOffersScreen,
  DealsOffersScreen: Screens.DealsOffersScreen,
  EarnPoints: Screens.EarnPoints,
  RedeemPoints: Screens.RedeemPoints,
  MemberLevels: Screens.MemberLevels,
  ExploreZandoroRewards: Screens.ExploreZandoroRewards,
} as const;

const isOfferScreen = (name: string): name is keyof typeof offerScreens => Object.hasOwn(offerScreens, name);

/** Opens the screen that an offer names. Other names do nothing. */
export function useOfferScreenNavigation(): (name: string) => void {
  const navigation = useNavigation();
  return (name) => {
    if (isOfferScreen(name)) navigation.navigate(offerScreens[name]);
  };
}
