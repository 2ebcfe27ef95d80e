/*
 * Connects useMemberPerk, which picks the perk, to MemberPerkCard, which draws it. A press first
 * reports the event and then opens the perk's page; a perk without detailsUrl gets no press
 * handler, which turns the card into plain text.
 */
import { createInStayButtonClickEvent } from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { upperFirst } from '@/content/dates/dateFormats';
import { useLocale } from '@/content/useLocale';
import type { ReservationProperty } from '@/services/reservations/types';

import { InStayTestIds } from '../InStayTestIds';
import { MemberPerkCard } from './MemberPerkCard';
import { useMemberPerk } from './useMemberPerk';

/** Reminds members of what their level brings during the stay. */
export function MemberPerk({ property }: { property?: ReservationProperty }) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const featured = useMemberPerk(property);
  // Must stay below the hooks, which have to run in the same order at each render.
  if (!featured) return null;

  const { memberLevel, perk } = featured;
  const { name, detailsUrl } = perk;
  const levelName = upperFirst(memberLevel);
  const openDetails = (url: string) => {
    // The event's header has fixed English words, such as "Gold Member Perk", while the card's
    // label takes its ending through t.
    const headerText = `${levelName} Member Perk`;
    dispatchEvent(createInStayButtonClickEvent({ headerText, buttonText: name, buttonUrl: url }));
    void openLink(url);
  };
  return (
    <MemberPerkCard
      label={`${levelName} ${t('stays.inStays.memberPerk.label')}`}
      memberLevel={memberLevel}
      onPress={detailsUrl ? () => openDetails(detailsUrl) : undefined}
      perk={perk}
      testID={InStayTestIds.memberPerkCard}
    />
  );
}
