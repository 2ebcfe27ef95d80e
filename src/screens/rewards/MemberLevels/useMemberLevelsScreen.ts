/*
 * Gathers what the member levels page needs: its content, two pictures ready to show, the perk
 * cards and a function that starts signing in. The levels to show depend on whether someone is
 * signed in and on the member's own level, and the editors' texts are then laid over those levels.
 */
import { useParsedMemberData } from '@/auth/member/useMemberData';
import { useAuthState } from '@/auth/useAuthState';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { useStartSignIn } from '../shared/blocks/useStartSignIn';
import { listShownTiers } from '../shared/tierPerks';
import { useGetMemberLevelsContent } from './content/useGetMemberLevelsContent';
import { createMemberLevelsSignInClickEvent } from './memberLevelsEvents';
import { listPerksCards } from './perks/listPerksCards';

export function useMemberLevelsScreen() {
  const { t } = useLocale();
  const { isAuthenticated } = useAuthState();
  const { currentTier, currentTierLevel: tierLevel } = useParsedMemberData(useAppSelector(selectLanguage)).data;
  const { data: content } = useGetMemberLevelsContent();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);

  // A text is a path from the editors and is resolved against the content host of the current
  // environment. A number is a picture bundled with the app and passes unchanged.
  const getPicture = (picture: string | number) =>
    typeof picture === 'string' ? resolveAssetUrl(picture, aemEndpoint) : picture;
  const tiers = listShownTiers({ isAuthenticated, tierCode: currentTier?.tierCode, tierLevel });
  return {
    startSignIn: useStartSignIn(createMemberLevelsSignInClickEvent),
    content,
    heroImage: getPicture(content.heroImage),
    statusMatchImage: getPicture(content.statusMatch.image),
    perksCards: listPerksCards(t, tiers, content.tierPerksCards),
  };
}
