/*
 * Draws one earn option as a card and decides whether it can be pressed. The address depends on
 * whether the user is signed in, so the same option may be pressable for a member and plain for a
 * guest. The press itself is handed to the parent, which opens the partner.
 */
import { isLaunchableHttpsUrl } from '@/auth/links/linkSafety';
import { useAuthState } from '@/auth/useAuthState';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { extractHttpUrl } from '../../shared/blocks/partnerDeals';
import { RewardsOptionCard } from '../../shared/blocks/RewardsOptionCard';
import { type EarnOption, getOptionUrl } from '../content/earnOptions';

interface PurchasePointsCardProps {
  item: EarnOption;
  onLearnMorePress: (option: EarnOption) => void;
  testID: string;
}

/** Leads on only where there is a page that may open. */
export function PurchasePointsCard({ item, onLearnMorePress, testID }: PurchasePointsCardProps) {
  const { t } = useLocale();
  const { isAuthenticated } = useAuthState();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  // An undefined handler goes to card and button alike, so both lead on or neither does. The
  // parent picks and checks the address in the same way; keep the two in step, or a card may
  // invite a press that opens nothing.
  const press = isLaunchableHttpsUrl(extractHttpUrl(getOptionUrl(item, isAuthenticated)))
    ? () => onLearnMorePress(item)
    : undefined;
  return (
    <RewardsOptionCard
      ctaLabel={item.buttonCtaText || t('earnPoints.learnMore')}
      description={item.description}
      imageSource={resolveAssetUrl(item.imageDynamicPath, endpoint)}
      onCardPress={press}
      onCtaPress={press}
      testID={testID}
      title={item.title}
    />
  );
}
