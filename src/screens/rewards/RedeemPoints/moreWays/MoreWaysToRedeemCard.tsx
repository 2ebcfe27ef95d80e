/*
 * Shows one partner's deal as a card on which the card and its button do the same thing: hand the
 * whole deal to the parent, which decides how to open it.
 */
import { useLocale } from '@/content/useLocale';

import { RewardsOptionCard } from '../../shared/blocks/RewardsOptionCard';
import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';
import { getDealLaunch } from '../partner/dealLinks';

interface MoreWaysToRedeemCardProps {
  item: RedeemDealItem;
  isAuthenticated: boolean;
  onLearnMorePress: (deal: RedeemDealItem) => void;
  testID: string;
}

/** A partner's offer. One that leads nowhere is only to be read. */
export function MoreWaysToRedeemCard({ item, isAuthenticated, onLearnMorePress, testID }: MoreWaysToRedeemCardProps) {
  const { t } = useLocale();
  // A deal with a sheet can be pressed even if it has no link that opens. Any other needs a
  // launchable link for this guest, so signing in can change the result.
  const isActionable = item.overlayRequired || getDealLaunch(item, isAuthenticated) !== undefined;
  const press = isActionable ? () => onLearnMorePress(item) : undefined;
  return (
    <RewardsOptionCard
      ctaLabel={item.ctaLabel ?? t('redeemPoints.learnMore')}
      description={item.description}
      imageSource={item.imageSource}
      onCardPress={press}
      onCtaPress={press}
      testID={testID}
      title={item.title}
    />
  );
}
