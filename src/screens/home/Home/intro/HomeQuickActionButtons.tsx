import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { AccountNavigationTiles } from '@/screens/member/shared/navigationTiles/AccountNavigationTiles';
import { useProgrammeSites } from '@/screens/member/shared/useProgrammeSites';

import { createHomeUnauthActionButtonClickEvent } from '../homeEvents';
import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSection } from '../HomeSection';

/** A guest's short ways into the programme. */
export function HomeQuickActionButtons() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const { corvia } = useProgrammeSites();
  const navigation = useNavigation();

  const createTile = (id: string, name: string, open: () => unknown) => {
    const label = t(`homeScreen.quickActionButtons.buttons.${name}`);
    const press = () => {
      dispatchEvent(createHomeUnauthActionButtonClickEvent({ buttonText: label }));
      void open();
    };
    return { id, label, onPress: press, testID: `${HomeScreenIds.quickActionButtons}-${id}` };
  };
  const tiles = [
    createTile('sign-in', 'signIn', () => navigation.navigate(Screens.Tabs, { screen: Screens.Account })),
    createTile('zr-corvia', 'zrCorvia', () => openLink(corvia)),
    createTile('earn', 'earn', () => navigation.navigate(Screens.EarnPoints)),
    createTile('redeem', 'redeem', () => navigation.navigate(Screens.RedeemPoints)),
  ];
  return (
    <HomeSection>
      <AccountNavigationTiles testID={HomeScreenIds.quickActionButtons} tiles={tiles} />
    </HomeSection>
  );
}
