/*
 * Offers two ways on, to the rewards programme and to the offers, as rows for the shared menu. The
 * names double as text keys under account.exploreMore.items, so renaming one means moving its
 * text.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';

import { AccountMenu } from './AccountMenu';

/** What the programme offers. */
export function ExploreMore() {
  const { navigate } = useNavigation();
  return (
    <AccountMenu
      rows={[
        {
          name: 'zandoroRewards',
          icon: 'account',
          testID: 'explore-more-zandoro-rewards',
          open: () => navigate(Screens.ExploreZandoroRewards),
        },
        {
          name: 'myOffers',
          icon: 'tag',
          testID: 'explore-more-my-offers',
          open: () => navigate(Screens.DealsOffersScreen),
        },
      ]}
      section="exploreMore"
    />
  );
}
