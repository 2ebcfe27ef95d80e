/*
 * Finds the message for the member's card in two steps. The card's surface leads to a journey
 * offer, whose message and icon then go as placeholder values into the query for the editors'
 * content fragment. The fragment and the journey offer are merged at the end, so either may arrive
 * first or be missing.
 */
import { useQuery } from '@tanstack/react-query';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { mergeMemberCardContentFragment } from '@/components/journeyOffers/mergeContentFragments';
import { getContentFragmentsQuery } from '@/content/offers/contentFragmentsQuery';
import type { BaseOffer } from '@/content/offers/journeyOffer';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { buildTokenDataMap } from '@/content/tokens/buildTokenDataMap';
import { useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';
import { selectSurfaceIdByKey, selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

const SURFACE_KEY = 'abandon-cart/home-screen/member-card';
const modelIdentifier = 'ajoMemberCard';
const componentId = 'member-card';

/** The journey's offer, as soon as it is there. */
function useJourneyMessage(surfaceId: string | undefined) {
  // Without a surface id the list of surfaces is empty, and null is merged below instead of an
  // offer.
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], { modelIdentifier, componentId: 'memberInfoCard' });
  useRefreshAJOOnFocusInterval(refetch);
  return mergeMemberCardContentFragment(surfaceId ? data[surfaceId] : null);
}

/** What the company has to say to this member: the editors' own words, or those of the experience platform. */
export function useMemberMessage(member: MemberProfile | undefined): BaseOffer | null {
  // The surface registered under the key comes first; the one found by screen and component is
  // used when there is none.
  const surface = useAppSelector(
    (state) =>
      selectSurfaceIdByKey(state, SURFACE_KEY) ?? selectSurfaceIdByScreenComponent(state, 'home-screen', 'member-card'),
  );
  // Without a member no surface id is passed on, so no offer is asked for.
  const journeyMessage = useJourneyMessage(member && surface?.surfaceId);
  const { memberMessage = '', memberMessageIcon = '' } = journeyMessage ?? {};
  const contentFragmentLocation = surface?._path ?? '';
  const language = useAppSelector(selectLanguage);
  const areClientsReady = useAppSelector(selectApiClientsReady);

  const offerDetails = { contentFragmentLocation, modelIdentifier, componentId };
  // The message and its icon come last, so they win over member tokens of the same name.
  const placeholderData = { ...buildTokenDataMap(member), memberMessage, memberMessageIcon };
  // A fragment needs both a member to fill it in and a path to find it. Otherwise the query gets
  // an empty list of offers and stays disabled.
  const isAsked = member !== undefined && contentFragmentLocation !== '';
  const { data } = useQuery({
    ...getContentFragmentsQuery(componentId, language, { offers: isAsked ? [{ offerDetails, placeholderData }] : [] }),
    enabled: isAsked && areClientsReady,
  });
  return mergeMemberCardContentFragment(data?.[componentId], journeyMessage);
}
