/*
 * Shows the member's stay as a small card in a section of the home page, with content and actions
 * from its hook and only the labels, variant and test id added here.
 */
import { PropertyCardSmall } from '@/components/PropertyCardSmall/PropertyCardSmall';
import { useLocale } from '@/content/useLocale';

import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSection } from '../HomeSection';
import { useHomeUpcomingStayCard } from './useHomeUpcomingStayCard';

/** The stay that is under way, or the next one. */
export function HomePropertyCard() {
  const { t } = useLocale();
  const { card, handleCardPress, handleWishlistPress, isMutating } = useHomeUpcomingStayCard();
  // Without a stay the hook returns no handlers either, so this must come before they are used.
  if (!card) return null;
  return (
    <HomeSection>
      <PropertyCardSmall
        {...card}
        onPress={handleCardPress}
        onWishlistPress={handleWishlistPress}
        sectionLabel={t('explore.upcomingStay.sectionLabel')}
        testID={HomeScreenIds.propertyCard}
        variant="upcoming"
        wishlistAccessibilityLabel={t('explore.upcomingStay.wishlistAccessibilityLabel')}
        wishlistDisabled={isMutating}
      />
    </HomeSection>
  );
}
