import { StyleSheet } from 'react-native';

import { PartnershipBannerVariants } from '@/analytics/events/cardOfferEvents';
import { useMemberData } from '@/auth/member/useMemberData';
import { getCreditCardFallbackImage } from '@/components/ZANDImage/getCreditCardFallbackImage';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { getLocaleRoot } from '@/content/localeCodes';
import { asText, getIn } from '@/content/records';
import type { CardOfferMapping } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';
import { selectPreScreenOutcome } from '@/store/slices/barclaysSlice';
import { selectGuestInformation } from '@/store/slices/bookingSlice';

import { CardBanner } from './CardBanner';
import { isBarclaysFlagEnabled } from './isBarclaysFlagEnabled';

const FLAG = 'booking:barclays-credit-card-banner';
const TEXTS = 'book.barclaysCreditCardBanner';

/** The card is for people who live in the United States. Of a guest the app's language alone is known. */
function useCanHaveCard(isAuthenticated: boolean): boolean {
  const language = useAppSelector(selectLanguage);
  const guestCountry = useAppSelector(selectGuestInformation)?.country;
  const { firstAddress } = useMemberData().memberProfile;
  return isAuthenticated ? (guestCountry || firstAddress?.countryCode) === 'US' : getLocaleRoot(language) === 'en';
}

interface BarclaysCreditCardBannerProps {
  isAuthenticated: boolean;
  /** Follows the partner's answer unless it is given. */
  state?: keyof typeof PartnershipBannerVariants;
  /** The card, if the editors have one. */
  card?: CardOfferMapping;
  onPress: () => void;
}

/** Offers a credit card of the card partner. */
export function BarclaysCreditCardBanner({ isAuthenticated, state, card, onPress }: BarclaysCreditCardBannerProps) {
  const { t } = useLocale();
  const { ABTest } = useAppConfig();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  const isApproved = useAppSelector(selectPreScreenOutcome)?.qualified === true;
  const canHaveCard = useCanHaveCard(isAuthenticated);
  if (!canHaveCard || !isBarclaysFlagEnabled(getIn(ABTest, FLAG))) return null;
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

const styles = StyleSheet.create({ landscape: { aspectRatio: 1.5, width: 96 } });
