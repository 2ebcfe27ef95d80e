import { queryOptions, useQuery } from '@tanstack/react-query';

import { getEnrollmentPerks } from '@/content/fetchers/offers';
import { toSharedLanguage } from '@/content/localeCodes';
import type { MembershipPerk, PerkContent } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

const transformPerkItem = ({ icon, title, description }: PerkContent): MembershipPerk => ({
  image: icon?.path ?? '',
  title: title ?? '',
  description: description?.html ?? '',
});

const getPerksQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_MEMBERSHIP_PERKS_CAROUSEL, language],
    // No perks are an answer too, and none may be undefined.
    queryFn: async () => (await getEnrollmentPerks({ language: toSharedLanguage(language) })) ?? [],
    staleTime: 5 * 60_000,
    gcTime: Number.POSITIVE_INFINITY,
    select: (items) => items.map(transformPerkItem),
  });

/** What members enjoy, for guests who think about joining. */
export function useMembershipPerksCarousel() {
  const { data: perks = [] } = useQuery(getPerksQuery(useAppSelector(selectLanguage)));
  return { perks, shouldShow: perks.length > 0 };
}
