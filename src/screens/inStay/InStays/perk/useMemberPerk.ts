/*
 * Picks the one perk to show from two sources: an offer of the experience platform, or else the
 * first perk of the member's level. The surface id in the store leads to the offer, the offer may
 * point to a content fragment, and the fragment's text is merged with the offer. The level's perk
 * stands in while that text is awaited and wherever the merge gives nothing, so the place needn't
 * stay empty meanwhile.
 */
import { useQuery } from '@tanstack/react-query';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { useMemberData } from '@/auth/member/useMemberData';
import {
  type MemberPerkContent,
  mergeMemberPerkContentFragment,
} from '@/components/journeyOffers/mergeContentFragments';
import { getContentFragmentsQuery } from '@/content/offers/contentFragmentsQuery';
import { type BaseOffer, getOffer, getOfferTitle } from '@/content/offers/journeyOffer';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { asText, getIn } from '@/content/records';
import { buildTokenDataMap } from '@/content/tokens/buildTokenDataMap';
import { findText, type Translate, useLocale } from '@/content/useLocale';
import { getTierKey, type MemberTier } from '@/screens/rewards/shared/memberTier';
import { TIER_PERKS_CONFIG, TITANIUM_PERKS_CONFIG } from '@/screens/rewards/shared/tierPerks';
import type { ReservationProperty } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';
import { selectSurfaceIdByKey } from '@/store/slices/surfaceIdSlice';

const SURFACE_KEY = 'post-booking/instay-screen/member-perk-card';
const MEMBER_PERK_COMPONENT_ID = 'content-card';
const names = { modelIdentifier: 'ajoContentCard', componentId: MEMBER_PERK_COMPONENT_ID };

/** The first that the programme's table lists for a level. */
function getLevelPerk(level: MemberTier, t: Translate): MemberPerkContent | null {
  const tiers = [...TIER_PERKS_CONFIG, TITANIUM_PERKS_CONFIG];
  // The table's tier codes go through getTierKey so that they compare with the level. A level that
  // isn't listed, or one with no perks, gives undefined here and null below.
  const perk = tiers.find(({ tierCode }) => getTierKey(tierCode) === level)?.perks[0];
  if (!perk) return null;
  const { icon, titleKey, descriptionKey, detailsUrlKey } = perk;
  return { icon, name: t(titleKey), description: t(descriptionKey), detailsUrl: findText(t, detailsUrlKey) ?? null };
}

/** The hotel alone: the address of a reservation may be the guest's own. */
const describeHotel = (property: ReservationProperty | undefined) => ({
  propertyName: property?.propertyName ?? '',
  propertyCity: property?.propertyCity ?? '',
  propertyState: property?.propertyState ?? '',
  propertyZip: property?.propertyPostalCode ?? '',
  propertyCountry: property?.propertyCountryCode ?? '',
});

/** What the experience platform has chosen for this member and this stay. */
function usePerkOffer(member: MemberProfile | undefined): BaseOffer | undefined {
  const surfaceId = useAppSelector((state) => selectSurfaceIdByKey(state, SURFACE_KEY))?.surfaceId;
  // The hook has to be called at each render, so a guest, or a surface id that isn't in the store
  // yet, is expressed as an empty list.
  const { data, refetch } = useAJO(member && surfaceId ? [surfaceId] : []);
  useRefreshAJOOnFocusInterval(refetch);
  return surfaceId ? getOffer(data[surfaceId]) : undefined;
}

/** The offer's words, which may lie on the content platform. */
function usePerkText(offer: BaseOffer | undefined, member: MemberProfile, property: ReservationProperty | undefined) {
  const contentFragmentLocation = asText(getIn(offer, 'offerDetails', 'contentFragmentLocation')) ?? '';
  // Later entries win: the fields of the hotel and of the offer replace those of the member's
  // token map wherever the names coincide.
  const placeholderData = {
    ...buildTokenDataMap(member),
    ...describeHotel(property),
    title: getOfferTitle(offer),
    eyebrow: offer?.eyebrow ?? '',
  };
  const request = { offers: [{ offerDetails: { contentFragmentLocation, ...names }, placeholderData }] };
  const language = useAppSelector(selectLanguage);
  const areClientsReady = useAppSelector(selectApiClientsReady);
  const { data, isPending } = useQuery({
    ...getContentFragmentsQuery(MEMBER_PERK_COMPONENT_ID, language, request),
    enabled: areClientsReady && contentFragmentLocation !== '',
  });
  // A disabled query without data stays pending, so isPending alone would hold back for good an
  // offer that has no fragment to wait for.
  return { text: data?.[MEMBER_PERK_COMPONENT_ID], isAwaited: contentFragmentLocation !== '' && isPending };
}

/** One perk of the member's level, or what the experience platform offers in its place. Nothing for guests. */
export function useMemberPerk(property: ReservationProperty | undefined) {
  const { t } = useLocale();
  const { memberProfile } = useMemberData();
  const { currentTier } = memberProfile;
  // Without a tier this passes undefined, so no offer is asked for; the return for guests has to
  // wait until all hooks have run.
  const offer = usePerkOffer(currentTier && memberProfile);
  const { text, isAwaited } = usePerkText(offer, memberProfile, property);
  if (!currentTier) return null;

  const memberLevel = getTierKey(null, currentTier.description) ?? 'blue';
  const levelPerk = getLevelPerk(memberLevel, t);
  // Merging before the fragment has come would see the offer without that text, so the level's
  // perk shows until then. After a failed query isPending is false, and the merge runs with the
  // offer alone.
  const offered = isAwaited ? null : mergeMemberPerkContentFragment(text, offer, levelPerk?.icon ?? 'information');
  const perk = offered ?? levelPerk;
  return perk && { memberLevel, perk };
}
