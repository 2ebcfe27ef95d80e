import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import type { AccountContentItem, GenericCtaModel } from '@/content/accountContent';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { findFragmentById } from '@/content/useGetAccountScreenContent';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import type { NavigationTileData } from '../../shared/navigationTiles/NavigationTile';
import { createAccountHomeButtonClickDataEvent } from '../accountEvents';
import { useMemberProfileData } from '../useMemberProfileData';

interface Tile {
  id: string;
  title: string;
  screen: string;
  path?: string | null;
}

const ICONS = '/content/dam/zandoro/mobile-app-labels-and-icons/icons';

/** Shown when editors publish none. */
const builtInTiles: readonly Tile[] = [
  { id: 'redeem', title: 'Redeem', screen: 'RedeemScreen', path: `${ICONS}/redeem.svg` },
  { id: 'earn', title: 'Earn', screen: 'EarnScreen', path: `${ICONS}/earn.svg` },
  { id: 'benefits', title: 'Benefits', screen: 'BenefitsScreen', path: `${ICONS}/benefits.svg` },
  { id: 'corvia', title: 'Corvia', screen: 'CorviaScreen', path: `${ICONS}/corvia.svg` },
];

const readTile = ({ id, title, screen, image }: GenericCtaModel): Tile => ({
  id,
  title: title.plaintext ?? id,
  screen: screen ?? '',
  path: image?._path,
});

/** A member's short ways on, as editors publish them for the member's region. */
export function useAccountNavigationTiles(content: readonly AccountContentItem[]): NavigationTileData[] {
  const { dispatchEvent } = useAnalytics();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  const { firstName } = useMemberProfileData();
  const openScreen = useOpenTileScreen();
  const published = findFragmentById(content, 'accountNavigationTiles', 'GenericContainerModel')?.items ?? [];
  const tiles = published.length > 0 ? published.map(readTile) : builtInTiles;
  return tiles.map(({ id, title, screen, path }) => ({
    id,
    label: title,
    iconUri: resolveAssetUrl(path, aemEndpoint),
    testID: `account-nav-tile-${id}`,
    onPress: () => {
      dispatchEvent(createAccountHomeButtonClickDataEvent({ headerText: `Hi ${firstName}`, buttonText: title }));
      openScreen(screen);
    },
  }));
}

/** Opens what editors name; nothing for a name that this version doesn't know. */
function useOpenTileScreen() {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { openLink } = useOpenExternalLink();
  const openSubscription = () => void openLink(t('account.navigationTiles.corviaUrl'));
  const openers = new Map([
    ['CorviaScreen', openSubscription],
    ['ZRCorviaScreen', openSubscription],
    ['RedeemScreen', () => navigate(Screens.RedeemPoints)],
    ['EarnScreen', () => navigate(Screens.EarnPoints)],
    ['BenefitsScreen', () => navigate(Screens.MemberLevels)],
  ]);
  return (screen: string) => openers.get(screen)?.();
}
