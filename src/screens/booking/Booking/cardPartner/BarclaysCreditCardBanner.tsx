/*
 * Fills the general card banner with the words and picture of a partner credit card. The authored
 * card comes first, and translated texts stand in where it is missing or its title or subtitle is
 * empty. The stored pre-screen outcome decides on the badge unless the parent passes a state.
 * Nothing is drawn for a member to whom the card isn't offered.
 */
import { StyleSheet } from 'react-native';

import { PartnershipBannerVariants } from '@/analytics/events/cardOfferEvents';
import { useMemberData } from '@/auth/member/useMemberData';
import { useIsCardOffered } from '@/booking/preScreen/useIsCardOffered';
import { getCreditCardFallbackImage } from '@/components/ZANDImage/getCreditCardFallbackImage';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { asText, getIn } from '@/content/records';
import type { CardOfferMapping } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';
import { selectPreScreenOutcome } from '@/store/slices/barclaysSlice';

import { CardBanner } from './CardBanner';

const TEXTS = 'book.barclaysCreditCardBanner';

interface BarclaysCreditCardBannerProps {
  /** Follows the partner's answer unless it is given. */
  state?: keyof typeof PartnershipBannerVariants;
  /** The card, if the editors have one. */
  card?: CardOfferMapping;
  onPress: () => void;
}

/** Offers a credit card of the card partner. */
export function BarclaysCreditCardBanner({ state, card, onPress }: BarclaysCreditCardBannerProps) {
  const { t } = useLocale();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  // No outcome yet and an outcome that isn't qualified both give false, so the badge waits for a
  // plain true.
  const isApproved = useAppSelector(selectPreScreenOutcome)?.qualified === true;
  // The hook runs inside the condition, but on each render and after the other hooks. A new hook
  // has to go above this return, or the number of hooks would change between renders.
  if (!useIsCardOffered(useMemberData().memberProfile)) return null;
  // A given state wins over the approval: with UPSELL the badge stays away even if the guest is
  // qualified.
  const variant = state ?? (isApproved ? PartnershipBannerVariants.PRE_APPROVED : PartnershipBannerVariants.BAU);
  return (
    <CardBanner
      accessibilityLabel={t(`${TEXTS}.accessibilityLabel`)}
      badge={variant === PartnershipBannerVariants.PRE_APPROVED ? t(`${TEXTS}.preSelectedBadge`) : undefined}
      fallbackSource={getCreditCardFallbackImage('US')}
      frame={styles.landscape}
      onPress={onPress}
      source={resolveAssetUrl(asText(getIn(card?.cardImage, 'path')), aemEndpoint)}
      testIDs={{ badge: 'barclays-banner-pre-approved-badge' }}
      text={card?.cardSubtitleText || t(`${TEXTS}.subtitle`)}
      title={card?.cardTitleText || t(`${TEXTS}.title`)}
    />
  );
}

/**
 * The height follows from the ratio: 96 / 1.5 = 64.
 */
const styles = StyleSheet.create({ landscape: { aspectRatio: 1.5, width: 96 } });
