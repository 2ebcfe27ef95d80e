import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

import { CanadaCCBanner } from './canadaCard/CanadaCCBanner';
import { useCanadaCCBanner } from './canadaCard/useCanadaCCBanner';
import { CardPartnerOffer } from './cardPartner/CardPartnerOffer';

/** One payment card on offer: the Canadian one to Canadians, else one of the card partner's. */
export function CardOffers({ isSignedIn }: { isSignedIn: boolean }) {
  const { isVisible, shouldShow, isLoading } = useCanadaCCBanner();
  if (isVisible) return <CanadaCCBanner />;
  if (!shouldShow || !isLoading) return <CardPartnerOffer isAuthenticated={isSignedIn} />;
  // Its place is kept: a late one would lie where the guest is about to press "Payment", and lead to the bank.
  return (
    <View style={styles.place}>
      <ZANDSkeleton height={CANADA_CARD_HEIGHT} radius={theme.cornerRadius.md} width="100%" />
    </View>
  );
}

/** With as much text as editors write. */
const CANADA_CARD_HEIGHT = 74;

const styles = StyleSheet.create({ place: { marginHorizontal: theme.spacing.md } });
