import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getPaymentOnlyInjectedScript } from '@/booking/payment/paymentOnlyScript';
import { useChooseCard } from '@/booking/payment/useChooseCard';
import { useWalletUrl } from '@/booking/payment/useWalletUrl';
import { readWalletCard, type WalletMessage } from '@/booking/payment/walletMessages';
import { WalletPage } from '@/screens/booking/shared/payment/WalletPage';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { selectPaymentMethodDisplay } from '@/store/slices/bookingSlice';

const PAGE_LIMIT_MS = 30_000;
/** How long the token may take, and a page that has loaded to name the card, before the guest may choose another. */
const CARD_LIMIT_MS = 5000;

const script = getPaymentOnlyInjectedScript();

const openPage = (address: string | undefined) => ({ address, hasLoaded: false, isSettled: false, isClosed: false });

/**
 * Finds the member's own card by opening the wallet unseen. It only ever fills a gap: once there is a payment method,
 * chosen or found, the wallet isn't asked.
 */
export function useSavedPaymentOnBooking(isSignedIn: boolean, isInstantHold = false) {
  const store = useAppStore();
  const chooseCard = useChooseCard();
  const isMissing = !useAppSelector(selectPaymentMethodDisplay);
  const isWanted = isSignedIn && !isInstantHold && isMissing;
  const address = useWalletUrl({ enabled: isWanted });
  const [page, setPage] = useState(() => openPage(address));
  // Whoever was let choose while there was no address goes on choosing when it comes.
  if (page.address !== address)
    setPage({ ...openPage(address), isSettled: page.address === undefined && page.isSettled });
  const { hasLoaded, isSettled, isClosed } = page;
  const change = (news: Partial<typeof page>) => setPage((shown) => ({ ...shown, ...news }));

  useEffect(() => {
    const timer = setTimeout(() => setPage({ ...openPage(address), isSettled: true, isClosed: true }), PAGE_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [address]);

  useEffect(() => {
    if (address !== undefined && !hasLoaded) return undefined;
    const timer = setTimeout(() => setPage((shown) => ({ ...shown, isSettled: true })), CARD_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [address, hasLoaded]);

  const handleMessage = (message: WalletMessage | undefined) => {
    if (!message || message.type === 'checkoutReady') change({ isSettled: true });
    if (message?.type !== 'paymentMethod') return;
    const card = readWalletCard(message.payload);
    // The guest may be choosing on the payment screen at this moment, over a booking that rests.
    if (card && !selectPaymentMethodDisplay(store.getState())) chooseCard(card);
    change({ isClosed: true });
  };

  return {
    savedPaymentLoading: isWanted && address !== '' && !isSettled,
    HiddenWalletWebView:
      address && !isClosed ? (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.unseen}>
          <WalletPage
            address={address}
            isUnseen
            key={address}
            onFailure={() => change({ isSettled: true, isClosed: true })}
            onLoadEnd={() => change({ hasLoaded: true })}
            onMessage={handleMessage}
            script={script}
          />
        </View>
      ) : null,
  };
}

const styles = StyleSheet.create({
  unseen: { height: 1, left: -9999, opacity: 0, pointerEvents: 'none', position: 'absolute', top: 0, width: 1 },
});
